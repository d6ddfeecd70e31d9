namespace Arena.Game.UI.Windows.SettingsPopup;

public sealed class SettingsPopupViewModel : PopupViewModelBase
{
    public SettingsToggleViewModel SoundsToggle { get; } = new();
    public SettingsToggleViewModel MusicToggle { get; } = new();
    public SettingsToggleViewModel VibroToggle { get; } = new();
    public SliderViewModel MoveSpeedScale { get; } = new();
    public SliderViewModel CameraSensitivityScale { get; } = new();
    public SelectLanguagePanelViewModel LanguageSelector { get; } = new();

    [DataBinding(nameof(SettingsPopupView.Version))]
    public IReactiveProperty<string> Version { get; } = new ReactiveProperty<string>("");

    /// <summary>Without an address there is no button for it.</summary>
    [DataBinding(nameof(SettingsPopupView.HasPrivacyPolicy))]
    public IReactiveProperty<bool> HasPrivacyPolicy { get; } = new ReactiveProperty<bool>(false);

    public IActionCommand RestorePurchases { get; } = new ActionCommand();
    public IActionCommand ShowPrivacyPolicy { get; } = new ActionCommand();
    public IActionCommand ShowCameraSettings { get; } = new ActionCommand();
    public IActionCommand Back { get; } = new ActionCommand();

    /// <summary>For the key that closes the pause as well.</summary>
    public IActionCommand PressClose { get; } = new ActionCommand();
}
