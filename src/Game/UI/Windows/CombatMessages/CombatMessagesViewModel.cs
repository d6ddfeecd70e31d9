namespace Arena.Game.UI.Windows.CombatMessages;

public sealed class CombatMessagesViewModel : PopupViewModelBase
{
    [CommandBinding(nameof(CombatMessagesView.CreateComponent))]
    public INotifyCommand<CombatMessageViewModel> CreateMessage { get; } = new NotifyCommand<CombatMessageViewModel>();
}
