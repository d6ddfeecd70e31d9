/*
 * Checks how rectangles on a canvas turn anchors, margins and the parent's area into places. The
 * tests put objects on the fixture's canvas, change something above them and read CanvasArea,
 * AnchoredPosition or Position straight away, without a step between. The window test does take a
 * Step, so that the canvas can follow the new picture size.
 */
using Arena.Engine.Interface;

namespace Arena.Engine.Tests.Interface;

public class RectangleTests
{
    private readonly InterfaceFixture _stage = new();

    [Theory]
    [InlineData(1280, 720, 1920, 1080)]
    [InlineData(2560, 1080, 2560, 1080)]
    [InlineData(1024, 768, 1920, 1440)]
    [InlineData(600, 1200, 1920, 3840)]
    public void The_canvas_grows_with_the_window_but_never_below_its_reference(
        float width, float height, float expectedWidth, float expectedHeight)
    {
        // The smaller of width / 1920 and height / 1080 gives the scale: 1024 x 768 has 0.533 and
        // 0.711, so the canvas is 1920 wide and 768 / 0.533 = 1440 high.
        _stage.World.Drawing.PictureSize = new(width, height);
        _stage.Test.Step();
        Assert.Equal(expectedWidth, _stage.Canvas.Size.X, 1);
        Assert.Equal(expectedHeight, _stage.Canvas.Size.Y, 1);
        Assert.Equal(_stage.Canvas.Size, _stage.Canvas.Rectangle.SizeDelta);
        Assert.Equal(Vector2.Zero, _stage.Canvas.Rectangle.CanvasArea.Min);
        // Canvas heights count upwards and screen heights downwards, so the upper right corner
        // lands at screen height 0.
        Assert.Equal(new(width, 0), _stage.Canvas.ToScreen(_stage.Canvas.Size));
    }

    [Fact]
    public void Places_are_right_at_once_after_a_change_above()
    {
        var panel = _stage.Put("panel", 100, 100, 400, 200);
        var corner = panel.Put("corner", Place.UpperRight(10, 20, 50, 50));
        var filling = panel.Put("filling", Place.Fill(10, 20, 30, 40)).Put("inner", Place.Center(10, 10));
        // The panel ends at 500, 300, which gives 500 - 10 - 50 = 440 and 300 - 20 - 50 = 230.
        Assert.Equal(new Area(440, 230, 50, 50), corner.Rectangle().CanvasArea);

        panel.Rectangle().Width = 600;
        Assert.Equal(new Area(640, 230, 50, 50), corner.Rectangle().CanvasArea);
        Assert.Equal(new(-10, -20), corner.Rectangle().AnchoredPosition);
        // The margins run left, upper, right, lower: the filling spans 110 to 670 and 140 to 280,
        // with its middle at 390, 210.
        Assert.Equal(new Vector3(390, 210, 0), filling.Transform.Position);

        corner.Rectangle().AnchorMin = corner.Rectangle().AnchorMax = Vector2.Zero;
        Assert.Equal(new(-10, -20), corner.Rectangle().AnchoredPosition);
        // Moving the anchors kept the offset; setting the position recomputes it from the panel's
        // lower left corner at 100, 100.
        corner.Transform.Position = new(700, 300, 0);
        Assert.Equal(new(600, 200), corner.Rectangle().AnchoredPosition);
    }

    [Fact]
    public void A_built_template_finds_its_place_when_it_gets_its_parent()
    {
        var template = new Template("window", root => root.Put(Place.UpperRight(30, 40, 100, 60)).Put("child", Place.Fill()));
        var window = template.Build(_stage.World, _stage.Canvas.Object);
        Assert.Equal(new Area(1790, 980, 100, 60), window.Rectangle().CanvasArea);
        Assert.Equal(new Area(1790, 980, 100, 60), window.FindChild("child")!.Rectangle().CanvasArea);

        var other = _stage.Put("other", 500, 500, 200, 200);
        window.SetParent(other);
        Assert.Equal(new Area(1790, 980, 100, 60), window.Rectangle().CanvasArea);
        // Without keepWorldPlace the offset survives instead of the place, now counted from the
        // canvas's upper right corner.
        window.SetParent(_stage.Canvas.Object, keepWorldPlace: false);
        Assert.Equal(window.Rectangle().AnchoredPosition + new Vector2(1920, 1080),
            new Vector2(window.Transform.Position.X, window.Transform.Position.Y));
    }
}
