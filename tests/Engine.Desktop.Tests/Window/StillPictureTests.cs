using Arena.Engine.Input;

namespace Arena.Engine.Desktop.Tests.Window;

public class StillPictureTests
{
    private readonly World _world = new();
    private readonly ScriptedInput _input = new();
    private readonly StillPicture _picture;

    public StillPictureTests()
    {
        _world.Input.Device = _input;
        _picture = new(_world);
    }

    [Fact]
    public void Only_a_pause_that_nobody_touches_is_drawn_less_often()
    {
        Assert.Equal(120, PicturesIn(seconds: 2));
        _world.Clock.IsPaused = true;
        Assert.Equal(60, PicturesIn(seconds: 1));
        PicturesIn(seconds: 1);
        Assert.InRange(PicturesIn(seconds: 2), 7, 9);

        _input.PointerPosition = new(1, 0);
        Assert.Equal(1, PicturesIn(seconds: 1 / 60f));
        Assert.Equal(60, PicturesIn(seconds: 1));
        PicturesIn(seconds: 1);

        _input.Hold(Key.Escape);
        Assert.Equal(1, PicturesIn(seconds: 1 / 60f));
        _world.Clock.IsPaused = false;
        Assert.Equal(120, PicturesIn(seconds: 2));
    }

    private int PicturesIn(float seconds)
    {
        var pictures = 0;
        for (var frame = 0; frame < MathF.Round(seconds * 60); frame++)
        {
            _world.Loop.StepFrames(1);
            if (_picture.MustBeDrawn()) pictures++;
        }

        return pictures;
    }
}
