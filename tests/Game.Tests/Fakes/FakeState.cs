/*
 * Keeps a unit's health and attack power in reactive properties, with enough arithmetic for combat
 * code to run against it. Both start at zero, so a unit has no health until InitHealthLimit is
 * called.
 */
using Arena.Engine.Reactive;

namespace Arena.Game.Tests.Fakes;

public sealed class FakeState : IUnitState
{
    private readonly ReactiveProperty<int> _health = new(0);
    private readonly ReactiveProperty<int> _healthLimit = new(0);
    private readonly ReactiveProperty<int> _attackPower = new(0);

    public IUnitAttributesState Attributes { get; } = new FakeAttributes();
    public IReadOnlyReactiveProperty<int> Health => _health;
    public IReadOnlyReactiveProperty<int> HealthLimit => _healthLimit;
    public IReadOnlyReactiveProperty<int> AttackPower => _attackPower;
    /// <summary>
    /// A limit of 0 gives 0 instead of a division by zero; 30 of 100 gives 0.3.
    /// </summary>
    public float HealthNormalized => _healthLimit.Value > 0 ? (float)_health.Value / _healthLimit.Value : 0;
    public int Level { get; set; } = 1;
    public bool DisableInput { get; set; }

    /// <summary>
    /// The limit is assigned first, then health, so a listener to health already sees the new
    /// limit.
    /// </summary>
    public void InitHealthLimit(int maxHp) => _health.Value = _healthLimit.Value = maxHp;
    public void InitAttackPower(int power) => _attackPower.Value = power;
    /// <summary>
    /// Healing stops at the limit: 90 plus 20 with a limit of 100 gives 100.
    /// </summary>
    public void ReceiveHealth(int health) => _health.Value = Math.Min(_health.Value + health, _healthLimit.Value);
    public void SpendHealth(int health) => _health.Value = Math.Max(_health.Value - health, 0);
    public void ReceiveAttackPower(int attackPower) => _attackPower.Value = Math.Min(_attackPower.Value + attackPower, 100);
    public void SpendAttackPower(int attackPower) => _attackPower.Value = Math.Max(_attackPower.Value - attackPower, 0);
}
