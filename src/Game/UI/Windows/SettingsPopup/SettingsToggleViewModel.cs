namespace Arena.Game.UI.Windows.SettingsPopup;

public sealed class SettingsToggleViewModel : ComponentViewModelBase
{
    [DataBinding(nameof(SettingsToggleView.IsEnable))]
    public IReactiveProperty<bool> IsEnable { get; } = new ReactiveProperty<bool>(false);

    public IActionCommand Click { get; } = new ActionCommand();
}
