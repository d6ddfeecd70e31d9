namespace Arena.Game.UI.Windows.ComboMeter;

public sealed class ComboMeterPopupViewModel : PopupViewModelBase
{
    [CommandBinding(nameof(ComboMeterPopupView.OnEnemyHit))]
    public IActionCommand EnemyHit { get; } = new ActionCommand();

    [CommandBinding(nameof(ComboMeterPopupView.OnPlayerDamageReceived))]
    public IActionCommand PlayerDamageReceived { get; } = new ActionCommand();

    [CommandBinding(nameof(ComboMeterPopupView.OnLevelComplete))]
    public IActionCommand LevelComplete { get; } = new ActionCommand();
}
