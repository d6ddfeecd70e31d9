using Arena.Game.Cameras;

namespace Arena.Game.UI.Windows.CameraSettings;

/// <summary>Loads the camera's orbits into the popup, and stores and applies what the player made of them.</summary>
public sealed class CameraSettingsPopupViewMediator(
    IUINavigator uiNavigator, IThirdPersonCameraConfig cameraConfig, ICameraManager cameraManager)
    : WindowMediator<CameraSettingsPopupViewModel>
{
    protected override void OnInitialize()
    {
        On(ViewModel.Back, Back);

        // The view reports its sliders while it hides, when this mediator is disabled already.
        ViewModel.UpdateSettings.Subscribe(UpdateSettings).AddTo(Lifetime);
    }

    protected override void OnEnable()
    {
        Show();
        (ViewModel.TopOrbitHeight.Value, ViewModel.TopOrbitRadius.Value) = cameraConfig.TopOrbit;
        (ViewModel.MiddleOrbitHeight.Value, ViewModel.MiddleOrbitRadius.Value) = cameraConfig.MiddleOrbit;
        (ViewModel.BottomOrbitHeight.Value, ViewModel.BottomOrbitRadius.Value) = cameraConfig.BottomOrbit;
    }

    private void UpdateSettings()
    {
        cameraConfig.TopOrbit = new(ViewModel.TopOrbitHeight.Value, ViewModel.TopOrbitRadius.Value);
        cameraConfig.MiddleOrbit = new(ViewModel.MiddleOrbitHeight.Value, ViewModel.MiddleOrbitRadius.Value);
        cameraConfig.BottomOrbit = new(ViewModel.BottomOrbitHeight.Value, ViewModel.BottomOrbitRadius.Value);
        cameraManager.PlayerCamera.SetConfig(cameraConfig);
    }

    private void Back()
    {
        UpdateSettings();
        uiNavigator.Back();
    }
}
