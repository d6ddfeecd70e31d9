namespace Arena.Game.UI.Windows.Respawn;

public sealed class RespawnViewModel : PopupViewModelBase
{
    public IActionCommand Respawn { get; } = new ActionCommand();

    /// <summary>Revives the hero for an advertisement.</summary>
    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    /// <summary>Leaves for the lobby, where the level can be begun anew.</summary>
    public IActionCommand Retry { get; } = new ActionCommand();
}
