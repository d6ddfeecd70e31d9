using Arena.Game.Combat.Messages;

namespace Arena.Game.UI.Windows.CombatMessages;

public sealed class CombatMessageViewModel : ComponentViewModelBase
{
    /// <summary>Look, value, where it starts, and which way the hit went.</summary>
    [CommandBinding(nameof(CombatMessageView.Setup))]
    public INotifyCommand<MessageViewSettings, int, Vector3, Vector3> Setup { get; } =
        new NotifyCommand<MessageViewSettings, int, Vector3, Vector3>();

    [CommandBinding(nameof(CombatMessageView.StartMovement))]
    public IActionCommand Move { get; } = new ActionCommand();
}
