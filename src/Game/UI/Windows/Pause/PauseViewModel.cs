namespace Arena.Game.UI.Windows.Pause;

public sealed class PauseViewModel : PopupViewModelBase
{
    public IActionCommand BackToLobby { get; } = new ActionCommand();
    public IActionCommand OpenSettings { get; } = new ActionCommand();
    public IActionCommand Back { get; } = new ActionCommand();

    /// <summary>For the key that closes what it has opened.</summary>
    public IActionCommand PressClose { get; } = new ActionCommand();
}
