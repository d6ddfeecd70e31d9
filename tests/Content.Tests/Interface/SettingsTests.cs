using Arena.Engine.Interface;
using Arena.Game.Cameras;
using Arena.Game.Foundation.Localization;
using Arena.Game.Foundation.Presentation;
using Arena.Game.Foundation.Settings;
using Arena.Game.Foundation.Sounds;
using Arena.Game.UI.Navigation;

namespace Arena.Content.Tests.Interface;

public class SettingsTests
{
    private readonly WindowStage _stage = new(
        ArenaGame.CreateWorld(seed: 1, new MemoryLogger()), new(typeof(SettingsTests).Assembly, new(LanguageCode.Icelandic)), level: 1);

    public SettingsTests()
    {
        _stage.World.Clock.IsPaused = true;
        _stage.Resolve<IUINavigator>().Show<MainScreenViewModel>();
        _stage.Resolve<IUINavigator>().Show<SettingsPopupViewModel>(asSingle: true);
        _stage.Step(0.5f);
    }

    private SettingsPopupView Settings => _stage.View<SettingsPopupView>();

    [Fact]
    public void A_switch_turns_off_only_its_own_setting_and_slides_over_in_a_pause()
    {
        var toggle = Settings.MusicToggleView;
        Assert.Equal(toggle.OnState.LocalPosition, toggle.ToggleIcon.Transform.LocalPosition);
        toggle.Triggers!.OnPointerDown(null!);
        Assert.Equal((false, true), (_stage.Resolve<IMusicManager>().Enabled, _stage.Resolve<ISoundsManager>().Enabled));

        _stage.Step(0.25f);
        Assert.Equal(0, toggle.ToggleIcon.Transform.LocalPosition.X, 5f);
        _stage.Step(0.3f);
        Assert.Equal(toggle.OffState.LocalPosition, toggle.ToggleIcon.Transform.LocalPosition);

        Settings.SoundsToggleView.Triggers!.OnPointerDown(null!);
        Assert.Equal((false, true), (_stage.Resolve<ISoundsManager>().Enabled, _stage.Resolve<Vibrate>().Vibro));
        Settings.VibroToggleView.Triggers!.OnPointerDown(null!);
        Assert.False(_stage.Resolve<Vibrate>().Vibro);
    }

    [Fact]
    public void A_language_is_spoken_at_once_and_only_its_button_is_marked()
    {
        var buttons = new List<SetLanguageButtonView>();
        Settings.Object.GetAll(buttons);

        // The system speaks Icelandic, which the game does not.
        Assert.Equal(LanguageCode.English, buttons.Single(button => button.SelectedMark.IsActive).Language);
        buttons.Single(button => button.Language == LanguageCode.Russian).SelectButton.Click();
        Assert.Equal(LanguageCode.Russian, buttons.Single(button => button.SelectedMark.IsActive).Language);
        Assert.Equal("НАСТРОЙКИ", Settings.Object.FindChild("panel/title")!.Require<Label>().Text);
        Assert.Equal("ХВАТИТ!", _stage.World.Drawing.Wording["ENOUGH!"]);
    }

    [Fact]
    public void Sliders_count_only_while_the_popup_is_shown()
    {
        Settings.UnitSpeed.Slider.Value = 0.8f;
        Settings.BackBtn.Click();
        Settings.UnitSpeed.Slider.Value = 0.1f;
        Assert.Equal(0.8f, _stage.Resolve<IDevelopmentSettings>().UnitsSpeed);
    }

    [Fact]
    public void Buttons_that_would_do_nothing_are_not_shown() =>
        Assert.False(Settings.ShowPrivacyPolicyBtn.Object.IsActive || Settings.RestorePurchasesBtn.Object.IsActive);

    [Fact]
    public void A_mere_look_at_the_camera_settings_changes_no_orbit()
    {
        var camera = _stage.Resolve<IThirdPersonCameraConfig>();
        var authored = (camera.TopOrbit, camera.MiddleOrbit, camera.BottomOrbit);
        Settings.ShowCameraSettings.Click();
        _stage.View<CameraSettingsPopupView>().BackButton.Click();
        Assert.Equal(authored, (camera.TopOrbit, camera.MiddleOrbit, camera.BottomOrbit));
    }

    [Fact]
    public void The_camera_keeps_what_its_sliders_say_when_the_popup_closes()
    {
        var camera = _stage.Resolve<IThirdPersonCameraConfig>();
        var (top, middle, bottom) = (camera.TopOrbit, camera.MiddleOrbit, camera.BottomOrbit);
        Settings.ShowCameraSettings.Click();
        var view = _stage.View<CameraSettingsPopupView>();
        (view.Mid.SliderRadius.Value, view.Mid.SliderHeight.Value) = (3.25f, 1.75f);
        Assert.Equal("3.25", view.Mid.RadiusLabel.Text);

        view.BackButton.Click();
        middle = middle with { Radius = 3.25f, Height = 1.75f };
        Assert.Equal((top, middle, bottom), (camera.TopOrbit, camera.MiddleOrbit, camera.BottomOrbit));
        Assert.True(Settings.Object.IsActive);
    }
}
