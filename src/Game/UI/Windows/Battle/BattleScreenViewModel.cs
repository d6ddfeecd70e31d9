namespace Arena.Game.UI.Windows.Battle;

public sealed class BattleScreenViewModel : ScreenViewModelBase
{
    /// <summary>Of the level, 0 to 1.</summary>
    [DataBinding(nameof(BattleScreenView.LevelProgress))]
    public IReactiveProperty<float> LevelProgress { get; } = new ReactiveProperty<float>(0);

    [DataBinding(nameof(BattleScreenView.LevelNumber))]
    public IReactiveProperty<int> LevelNumber { get; } = new ReactiveProperty<int>(0);

    /// <summary>A boss waits at the end of the level.</summary>
    [DataBinding(nameof(BattleScreenView.IsBoss))]
    public IReactiveProperty<bool> IsBoss { get; } = new ReactiveProperty<bool>(false);

    public PlayerHealthBarViewModel PlayerHealthBar { get; } = new();
    /// <summary>Only while the battle runs: the screen also stays over a beaten hero and during the fade.</summary>
    public bool CanPause { get; set; }

    public IActionCommand OpenPause { get; } = new ActionCommand();
}
