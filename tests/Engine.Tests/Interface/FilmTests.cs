using Arena.Engine.Interface.Films;

namespace Arena.Engine.Tests.Interface;

public class FilmTests
{
    private readonly InterfaceFixture _stage = new();
    private readonly List<SceneObject> _stages = [];
    private readonly PictureTarget _target = new(64, 36);

    [Fact]
    public void A_film_is_ready_after_its_first_frame_and_begins_again_at_its_end()
    {
        var clip = new VideoClip("kick", new("stage", root =>
        {
            _stages.Add(root);
            root.Add<Camera>();
        }), Length: 0.1f);
        var player = _stage.Put("film", 0, 0, 64, 36)
            .Add<VideoPlayer>(made => (made.Clip, made.Target, made.PlaysOnEnable) = (clip, _target, false));
        var ready = 0;
        player.FrameReady += () => ready++;
        player.SendsFrameReadyEvents = true;

        player.StepForward();
        Assert.Equal(0, ready);
        _stage.Test.Step(3);
        Assert.Equal(1, ready);
        Assert.Same(_target, _stages.Single().Require<Camera>().Target);

        player.SendsFrameReadyEvents = false;
        player.IsLooping = true;
        player.Play();
        _stage.Test.Step(10);
        Assert.Equal(2, _stages.Count);
        Assert.Equal([false, true], _stages.Select(stage => stage.IsAlive()));

        player.Object.SetActive(false);
        Assert.False(_stages[1].IsAlive());
        Assert.Equal(1, ready);

        player.Prepare();
        player.Object.Destroy();
        _stage.Test.Step();
        Assert.False(_stages[2].IsAlive());
    }
}
