/*
 * Passes three events of the fight from the model's commands to the combo meter; the view holds no
 * state of its own.
 */
namespace Arena.Game.UI.Views.Combo;

public sealed class ComboMeterPopupViewModel : PopupViewModelBase
{
    /// <summary>
    /// This string names the view's method, not the property here, so the two have to be renamed
    /// together.
    /// </summary>
    [CommandBinding("OnEnemyHit")]
    public IActionCommand EnemyHit { get; } = new ActionCommand();

    [CommandBinding("OnPlayerDamageReceived")]
    public IActionCommand PlayerDamageReceived { get; } = new ActionCommand();

    [CommandBinding("OnLevelComplete")]
    public IActionCommand LevelComplete { get; } = new ActionCommand();
}

public sealed class ComboMeterPopupView : PopupViewBase<ComboMeterPopupViewModel>
{
    public ComboMeterView ComboMeterView { get; set; } = null!;

    public void OnEnemyHit() => ComboMeterView.OnEnemyHit();
    public void OnPlayerDamageReceived() => ComboMeterView.OnPlayerDamageReceived();
    public void OnLevelComplete() => ComboMeterView.OnLevelComplete();
}
