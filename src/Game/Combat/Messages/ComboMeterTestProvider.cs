using Arena.Engine.Interface.Pointer;

namespace Arena.Game.Combat.Messages;

/// <summary>For trying the combo meter without a battle: a click on its object counts as a hit.</summary>
public sealed class ComboMeterTestProvider : Component, IComboMeterInfoProvider, IPointerClick
{
    public event Action? EnemyHit;
    public event Action? PlayerDamageReceived;
    public event Action? LevelComplete;

    public void OnEnemyHit() => EnemyHit?.Invoke();
    public void OnPlayerDamageReceived() => PlayerDamageReceived?.Invoke();
    public void OnLevelComplete() => LevelComplete?.Invoke();

    public void OnPointerClick(PointerEvent pointer) => OnEnemyHit();
}
