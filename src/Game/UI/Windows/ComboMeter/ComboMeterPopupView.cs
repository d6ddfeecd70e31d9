namespace Arena.Game.UI.Windows.ComboMeter;

public sealed class ComboMeterPopupView : PopupViewBase<ComboMeterPopupViewModel>
{
    public required ComboMeterView ComboMeterView { get; init; }

    public void OnEnemyHit() => ComboMeterView.OnEnemyHit();
    public void OnPlayerDamageReceived() => ComboMeterView.OnPlayerDamageReceived();
    public void OnLevelComplete() => ComboMeterView.OnLevelComplete();
}
