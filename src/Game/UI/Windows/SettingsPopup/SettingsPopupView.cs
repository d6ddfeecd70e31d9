using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.SettingsPopup;

public sealed class SettingsPopupView : PopupViewBase<SettingsPopupViewModel>
{
    public required Button BackBtn { get; init; }
    public required Button RestorePurchasesBtn { get; init; }
    public required Button ShowPrivacyPolicyBtn { get; init; }
    public required Button ShowCameraSettings { get; init; }
    public required SettingsToggleView SoundsToggleView { get; init; }
    public required SettingsToggleView MusicToggleView { get; init; }
    public required SettingsToggleView VibroToggleView { get; init; }
    public required SelectLanguagePanelView LanguageSelector { get; init; }
    public required Label VersionLabel { get; init; }
    public required SliderView UnitSpeed { get; init; }
    public required SliderView CameraSpeed { get; init; }

    public string Version
    {
        set => VersionLabel.Text = value;
    }

    public bool HasPrivacyPolicy
    {
        set => ShowPrivacyPolicyBtn.Object.SetActive(value);
    }

    protected override void OnBind()
    {
        OnClick(BackBtn, Model.Back);
        Listen(Model.PressClose, BackBtn.Click);
        OnClick(RestorePurchasesBtn, Model.RestorePurchases);
        OnClick(ShowPrivacyPolicyBtn, Model.ShowPrivacyPolicy);
        OnClick(ShowCameraSettings, Model.ShowCameraSettings);
        SoundsToggleView.Bind(Model.SoundsToggle);
        MusicToggleView.Bind(Model.MusicToggle);
        VibroToggleView.Bind(Model.VibroToggle);
        LanguageSelector.Bind(Model.LanguageSelector);
        UnitSpeed.Bind(Model.MoveSpeedScale);
        CameraSpeed.Bind(Model.CameraSensitivityScale);
    }
}
