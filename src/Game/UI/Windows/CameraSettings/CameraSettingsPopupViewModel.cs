/*
 * Holds the heights and radii of three camera orbits between the mediator and the popup's view.
 * The mediator fills them from the camera's configuration on enabling, and the bindings carry them
 * to the sliders. On hiding, the view writes the values back and executes UpdateSettings, which
 * makes the mediator store them.
 */
namespace Arena.Game.UI.Windows.CameraSettings;

public sealed class CameraSettingsPopupViewModel : PopupViewModelBase
{
    /// <summary>Executed by the view after it has written the sliders back.</summary>
    public IActionCommand UpdateSettings { get; } = new ActionCommand();

    /// <summary>
    /// Makes the mediator store the orbits as the model holds them at that moment, and then
    /// navigate back.
    /// </summary>
    public IActionCommand Back { get; } = new ActionCommand();

    /// <summary>For the key that closes the pause as well.</summary>
    public IActionCommand PressClose { get; } = new ActionCommand();

    /// <summary>
    /// Zero is only the value before the first load, not a usable orbit height.
    /// </summary>
    [DataBinding(nameof(CameraSettingsPopupView.TopOrbitHeight))]
    public IReactiveProperty<float> TopOrbitHeight { get; } = new ReactiveProperty<float>(0);

    [DataBinding(nameof(CameraSettingsPopupView.MiddleOrbitHeight))]
    public IReactiveProperty<float> MiddleOrbitHeight { get; } = new ReactiveProperty<float>(0);

    [DataBinding(nameof(CameraSettingsPopupView.BottomOrbitHeight))]
    public IReactiveProperty<float> BottomOrbitHeight { get; } = new ReactiveProperty<float>(0);

    /// <summary>
    /// Paired with the top height: the mediator reads and writes each orbit as height first, then
    /// radius.
    /// </summary>
    [DataBinding(nameof(CameraSettingsPopupView.TopOrbitRadius))]
    public IReactiveProperty<float> TopOrbitRadius { get; } = new ReactiveProperty<float>(0);

    [DataBinding(nameof(CameraSettingsPopupView.MiddleOrbitRadius))]
    public IReactiveProperty<float> MiddleOrbitRadius { get; } = new ReactiveProperty<float>(0);

    [DataBinding(nameof(CameraSettingsPopupView.BottomOrbitRadius))]
    public IReactiveProperty<float> BottomOrbitRadius { get; } = new ReactiveProperty<float>(0);
}
