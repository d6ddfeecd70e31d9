namespace Arena.Game.UI.Windows.LevelStrip;

public sealed class LevelPackProgressPopupViewModel : PopupViewModelBase
{
    public LevelPackProgressViewModel Progress { get; } = new();

    /// <summary>Skips the exit animation of the next hide, which clears it.</summary>
    public IReactiveProperty<bool> InstantHide { get; } = new ReactiveProperty<bool>(false);
}
