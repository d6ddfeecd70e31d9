namespace Arena.Game.UI.Windows.MoveResource;

public sealed class MoveResourcePopupViewModel : PopupViewModelBase
{
    /// <summary>The flight, a callback for each share that lands, and one for the end.</summary>
    [CommandBinding(nameof(MoveResourcePopupView.MoveResources))]
    public INotifyCommand<MoveResourcesConfig, Action<int>?, Action?> MoveResources { get; } =
        new NotifyCommand<MoveResourcesConfig, Action<int>?, Action?>();
}
