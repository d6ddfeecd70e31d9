/*
 * Keeps a unit's health and attack power as reactive values that others can only read, next to its
 * attributes and level. The Init methods set the starting values; after that, the Receive methods
 * stop at a limit and the Spend methods at 0.
 */
namespace Arena.Game.Units;

public sealed class UnitState(IUnitSettings settings, IUnitLevelStatsProvider levelStats, PlayerAttackPower playerAttackPower) : IUnitState
{
    private const int AttackPowerLimit = 100;

    private readonly ReactiveProperty<int> _health = new(0);
    private readonly ReactiveProperty<int> _healthLimit = new(0);
    private readonly ReactiveProperty<int> _attackPower = new(0);

    public IUnitAttributesState Attributes { get; } = new UnitAttributesState(settings.CalculatedConditions);
    public IReadOnlyReactiveProperty<int> Health => _health;
    public IReadOnlyReactiveProperty<int> HealthLimit => _healthLimit;
    public IReadOnlyReactiveProperty<int> AttackPower => _attackPower;
    /// <summary>
    /// The cast keeps the fraction: 30 of 120 gives 0.25. A limit of 0, as before InitHealthLimit,
    /// gives 0 instead of a division by zero.
    /// </summary>
    public float HealthNormalized => _healthLimit.Value > 0 ? (float)_health.Value / _healthLimit.Value : 0;
    public int Level => levelStats.GetLevel();
    public bool DisableInput { get; set; }

    public void InitHealthLimit(int maxHp)
    {
        // Health goes first, so whoever reacts to the new limit already reads full health.
        _health.Value = maxHp;
        _healthLimit.Value = maxHp;
    }

    public void InitAttackPower(int power) => _attackPower.Value = power;
    /// <summary>
    /// Added as long, so that a huge heal cannot overflow before it is cut to the limit: 90 + 25
    /// with a limit of 100 gives 100.
    /// </summary>
    public void ReceiveHealth(int health) => _health.Value = (int)Math.Min((long)_health.Value + health, _healthLimit.Value);
    public void SpendHealth(int health) => _health.Value = Math.Max(_health.Value - health, 0);
    public void ReceiveAttackPower(int attackPower) => SetAttackPower(Math.Min(_attackPower.Value + attackPower, AttackPowerLimit));
    public void SpendAttackPower(int attackPower) => SetAttackPower(Math.Max(_attackPower.Value - attackPower, 0));

    /// <summary>
    /// Takes a value that is already clamped and passes it on to the injected PlayerAttackPower as
    /// well.
    /// </summary>
    private void SetAttackPower(int power)
    {
        _attackPower.Value = power;
        playerAttackPower.Value = power;
    }
}
