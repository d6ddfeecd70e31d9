/*
 * Tests the two popups that cover the screen: the fade and the loading picture with its bar.
 * AddFade and AddLoading put a view on the shared popup object and bind it to a new view model.
 * The tests then run the model's commands, step frames and check the view and the callbacks. A
 * newer command replaces the one still running, whose callback is then dropped.
 */
using Arena.Engine.Interface;
using Arena.Engine.Interface.Clips;
using Arena.Engine.Interface.Controls;

namespace Arena.Game.Tests.UI;

public class CoverTests
{
    private readonly World _world = new();
    private readonly SceneObject _popup;

    public CoverTests() => _popup = InterfaceCanvas.Create(_world).Object.Put("popup", Place.Fill());

    [Fact]
    public void A_fade_that_is_called_back_opens_again()
    {
        var heard = new List<string>();
        var fade = AddFade();
        fade.Show.Execute(() => heard.Add("covered"));
        // The clip takes 30 frames, so the fade is called back after a third of it and "covered"
        // must never be heard.
        _world.Loop.StepFrames(10);
        // The fade has to go on while the game's clock is paused.
        _world.Clock.IsPaused = true;
        fade.Hide.Execute(() => heard.Add("free"));
        _world.Loop.StepFrames(40);
        Assert.Equal(["free"], heard);
        Assert.False(_popup.IsActive);

        // The popup is already hidden, so the answer comes at once, before the next Show could
        // replace it.
        fade.Hide.Execute(() => heard.Add("still free"));
        fade.Show.Execute(() => heard.Add("never told"));
        // Replaces the Show above within the same frame; only the later callback is told.
        fade.Show.Execute(() => heard.Add("covered"));
        _world.Loop.StepFrames(40);
        // Nothing is left to play, so the callback comes without another frame.
        fade.Show.Execute(() => heard.Add("still covered"));
        Assert.Equal(["free", "still free", "covered", "still covered"], heard);
        Assert.True(_popup.IsActive);
    }

    /// <summary>
    /// The splash keeps 16 to 9 and grows until both sides are covered. A width of 2560 needs a
    /// height of 1440, more than the 1080 there are. For the square picture the height of 1920
    /// decides, and the width becomes 1920 * 16 / 9 = 3413.3.
    /// </summary>
    [Theory]
    [InlineData(2560, 1080, 2560, 1440)]
    [InlineData(1920, 1080, 1920, 1080)]
    [InlineData(1080, 1080, 3413.3f, 1920)]
    public void The_splash_covers_every_screen(float width, float height, float expectedWidth, float expectedHeight)
    {
        _world.Drawing.PictureSize = new(width, height);
        // One frame lets the canvas take over the new picture size before the view measures it.
        _world.Loop.StepFrames(1);
        var (_, view) = AddLoading();
        view.Show(null);
        Assert.Equal(expectedWidth, view.Splash.Rectangle.Width, 1f);
        Assert.Equal(expectedHeight, view.Splash.Rectangle.Height, 1f);
    }

    [Fact]
    public void A_new_step_of_the_bar_replaces_the_one_before()
    {
        var told = 0;
        var (loading, view) = AddLoading();
        loading.LoadingStepComplete.AddListener(() => told++);
        loading.UpdateProgress.Execute(0.5f, 0, 10);
        _world.Loop.StepFrames(20);
        Assert.Equal(0.5f, view.ProgressBar.Value);
        // The second step takes the place of the first, so the bar ends at 0.9 and just one
        // completion is reported for the two.
        loading.UpdateProgress.Execute(0.9f, 0, 0);
        _world.Loop.StepFrames(20);
        Assert.Equal((0.9f, 1), (view.ProgressBar.Value, told));
    }

    private FadePopupViewModel AddFade()
    {
        var clip = new InterfaceClip("fade", 0.5f);
        // The popup starts hidden, so the fade itself has to activate it.
        _popup.SetActive(false);
        var view = new FadePopupView { Animator = _popup.Add<StateAnimator>().Add(new("Show", clip)), ShowClip = clip };
        _popup.Add(view);
        var fade = new FadePopupViewModel();
        view.Bind(fade);
        return fade;
    }

    private (LoadingPopupViewModel Model, LoadingPopupView View) AddLoading()
    {
        var view = new LoadingPopupView
        {
            LogoRoot = _popup.Put("logoRoot", Place.Fill()).Rectangle(),
            Splash = _popup.Put("splash", Place.Center(16, 9)).Add<Image>(),
            Logo = _popup.Put("logo", Place.Fill()).Add<Image>(),
            AdditionalLogo = _popup.Put("more", Place.Fill()).Add<Image>(),
            ProgressBar = _popup.Put("bar", Place.Fill()).Add<Slider>(),
        };
        _popup.Add(view);
        var loading = new LoadingPopupViewModel();
        view.Bind(loading);
        return (loading, view);
    }
}
