using Arena.Game.Combat.Messages;
using Arena.Game.UI.Views.Combo;

namespace Arena.Game.UI.Mediators;

/// <summary>Lets the combo meter hear the fight.</summary>
public sealed class ComboMeterPopupViewMediator(
    IWindowModelsFactory windowModelsFactory, IComboMeterInfoProvider comboProvider, IGameFeaturesConfiguration gameFeaturesConfiguration)
    : IViewMediator, INeedInitialize
{
    private ComboMeterPopupViewModel _comboViewModel = null!;

    public void Initialize()
    {
        _comboViewModel = windowModelsFactory.Build<ComboMeterPopupViewModel>(asSingle: true);
        _comboViewModel.TryShow.AddListener(_ => Enable());
        _comboViewModel.Hide.AddListener(_ => Disable());
    }

    public void Enable()
    {
        Disable();
        _comboViewModel.Show.Execute(null);
        if (!gameFeaturesConfiguration.IsComboMeterFeatureEnabled) return;
        comboProvider.EnemyHit += _comboViewModel.EnemyHit.Execute;
        comboProvider.LevelComplete += _comboViewModel.LevelComplete.Execute;
        comboProvider.PlayerDamageReceived += _comboViewModel.PlayerDamageReceived.Execute;
    }

    public void Disable()
    {
        comboProvider.EnemyHit -= _comboViewModel.EnemyHit.Execute;
        comboProvider.LevelComplete -= _comboViewModel.LevelComplete.Execute;
        comboProvider.PlayerDamageReceived -= _comboViewModel.PlayerDamageReceived.Execute;
    }
}
