using Arena.Game.Combat.Messages;

namespace Arena.Game.UI.Windows.ComboMeter;

/// <summary>Passes the hits of the fight on to the combo meter.</summary>
public sealed class ComboMeterPopupViewMediator(IComboMeterInfoProvider comboProvider, IGameFeaturesConfiguration features)
    : WindowMediator<ComboMeterPopupViewModel>
{
    protected override void OnEnable()
    {
        Show();
        if (!features.IsComboMeterFeatureEnabled) return;
        comboProvider.EnemyHit += ViewModel.EnemyHit.Execute;
        comboProvider.LevelComplete += ViewModel.LevelComplete.Execute;
        comboProvider.PlayerDamageReceived += ViewModel.PlayerDamageReceived.Execute;
    }

    protected override void OnDisable()
    {
        comboProvider.EnemyHit -= ViewModel.EnemyHit.Execute;
        comboProvider.LevelComplete -= ViewModel.LevelComplete.Execute;
        comboProvider.PlayerDamageReceived -= ViewModel.PlayerDamageReceived.Execute;
    }
}
