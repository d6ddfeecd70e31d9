using Arena.Engine.Platform;
using Arena.Game.Foundation.Localization;
using Arena.Game.Foundation.Presentation;
using Arena.Game.Progress;
using Arena.Game.Services.Links;
using Arena.Game.Services.Store;

namespace Arena.Game.UI.Windows.SettingsPopup;

/// <summary>Every change takes effect at once.</summary>
public sealed class SettingsPopupViewMediator(
    IUINavigator uiNavigator, IConfigProviderService configProviderService, IGameConfigVersionProvider gameConfigVersionProvider,
    IAppBuildInfoProvider buildInfoProvider, ApplicationVersion applicationVersion, IDevelopmentSettings developmentSettings,
    LanguageController languageController, ISoundsManager sounds, IMusicManager music, Vibrate vibrate, Purchaser purchaser,
    IPlatform platform)
    : WindowMediator<SettingsPopupViewModel>
{
    private string PrivacyUrl => configProviderService.Get<ServiceData>().PrivacyUrl;

    protected override void OnInitialize()
    {
        On(ViewModel.Back, () => uiNavigator.Back());
        On(ViewModel.MusicToggle.Click, () => Switch(() => music.Enabled = !music.Enabled));
        On(ViewModel.SoundsToggle.Click, () => Switch(() => sounds.Enabled = !sounds.Enabled));
        On(ViewModel.VibroToggle.Click, () => Switch(() => vibrate.Vibro = !vibrate.Vibro));
        On(ViewModel.RestorePurchases, purchaser.RestorePurchases);
        On(ViewModel.ShowPrivacyPolicy, () => platform.OpenUrl(PrivacyUrl));
        On(ViewModel.ShowCameraSettings, () => uiNavigator.Show<CameraSettingsPopupViewModel>(asSingle: true));
        ViewModel.HasPrivacyPolicy.Value = ServiceUtils.IsWebAddress(PrivacyUrl);
        ViewModel.Version.Value = $"Game: {applicationVersion}.{buildInfoProvider.GetBuildNumber()}"
            + $" Config: {gameConfigVersionProvider.GetVersion()} Commit: {buildInfoProvider.GetCommitHash()}";
        InitLanguages();
        InitDevelopmentSettings();
    }

    protected override void OnEnable()
    {
        // Before it is shown, so that the switches don't slide into place.
        RefreshToggles();
        Show();
        ViewModel.MoveSpeedScale.Value.Subscribe(speed => developmentSettings.UnitsSpeed = speed).AddTo(WhileShown);
        ViewModel.CameraSensitivityScale.Value.Subscribe(scale => developmentSettings.CameraSensitivity = scale).AddTo(WhileShown);
    }

    private void Switch(Action change)
    {
        change();
        RefreshToggles();
    }

    private void RefreshToggles()
    {
        ViewModel.MusicToggle.IsEnable.Value = music.Enabled;
        ViewModel.SoundsToggle.IsEnable.Value = sounds.Enabled;
        ViewModel.VibroToggle.IsEnable.Value = vibrate.Vibro;
    }

    private void InitLanguages()
    {
        var database = configProviderService.Get<LanguagePresetDatabase>();
        foreach (var preset in database.ObjectsList.Where(preset => database.Languages.HasLanguage(preset.Lang)))
            ViewModel.LanguageSelector.LanguageButtons.Add(GetLanguageButtonViewModel(preset, database.Languages));
    }

    private SetLanguageButtonViewModel GetLanguageButtonViewModel(LanguagePreset preset, LocalizedFrase names)
    {
        var button = new SetLanguageButtonViewModel();
        button.Language.Value = preset.Lang;

        // A system language that the game does not speak shows as English.
        var shown = names.HasLanguage(languageController.Language) ? languageController.Language : LanguageCode.English;
        button.IsSelected.Value = preset.Lang == shown;
        (button.LanguageLabel.Value, button.LabelFont.Value) = preset.ViewName is { } own
            ? (own.DefaultStr, own.DefaultFont)
            : (names.GetValueByLang(preset.Lang), names.GetFontByLang(preset.Lang, languageController));
        On(button.Select, ChangeLanguage);
        return button;
    }

    private void ChangeLanguage(LanguageCode language)
    {
        languageController.SetLanguage(language);
        foreach (var button in ViewModel.LanguageSelector.LanguageButtons) button.IsSelected.Value = button.Language.Value == language;
    }

    private void InitDevelopmentSettings()
    {
        ViewModel.MoveSpeedScale.Range.Value = ViewModel.CameraSensitivityScale.Range.Value = new(0, 1);
        ViewModel.MoveSpeedScale.Value.Value = developmentSettings.UnitsSpeed;
        ViewModel.CameraSensitivityScale.Value.Value = developmentSettings.CameraSensitivity;
    }
}
