using Arena.Engine.Interface;
using Arena.Engine.Interface.Controls;

namespace Arena.Engine.Tests.Interface;

public class ExitFadeTests
{
    private readonly InterfaceFixture _stage = new();

    [Fact]
    public void A_hidden_popup_is_seen_for_a_moment_but_takes_no_clicks()
    {
        var popup = _stage.Put("popup", 0, 0, 400, 400);
        popup.Add<ExitFade>();
        var button = _stage.Put("button", 100, 100, 100, 100, popup);
        var face = button.Add<Image>();
        var clicks = 0;
        button.Add<Button>().Clicked += () => clicks++;
        var hiddenPart = _stage.Put("hidden", 0, 0, 10, 10, popup);
        hiddenPart.Add<Image>();
        hiddenPart.SetActive(false);
        _stage.Test.Step(2);

        popup.SetActive(false);
        _stage.Click(150, 150);
        var shown = Assert.Single(_stage.World.Interface.Shown.Graphics.ToArray());
        Assert.Same(face, shown.Graphic);
        Assert.InRange(shown.Alpha, 0.1f, 0.999f);
        Assert.Equal(0, clicks);

        _stage.Test.Step(10);
        Assert.True(_stage.World.Interface.Shown.Graphics.IsEmpty);
    }
}
