namespace Arena.Game.Combat.Messages;

/// <summary>The moments that the combo meter lives on.</summary>
public interface IComboMeterInfoProvider
{
    event Action? EnemyHit;
    event Action? PlayerDamageReceived;
    event Action? LevelComplete;

    void OnEnemyHit();
    void OnPlayerDamageReceived();
    void OnLevelComplete();
}
