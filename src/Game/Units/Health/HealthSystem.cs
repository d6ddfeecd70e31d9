namespace Arena.Game.Units.Health;

/// <summary>The health of a unit, as those use it who hurt or heal it.</summary>
public sealed class HealthSystem : UnitComponent
{
    private const float NoLimit = 2147483648;

    public float CurrentHp => Unit.State.Health.Value;
    public IReadOnlyReactiveProperty<int> ReactiveHealth => Unit.State.Health;
    public float MaxHp => Unit.State.HealthLimit.Value > 0 ? Unit.State.HealthLimit.Value : NoLimit;

    /// <summary>0 to 1, and 0 without a limit.</summary>
    public float Normalize => Unit.State.HealthLimit.Value > 0 ? CurrentHp / Unit.State.HealthLimit.Value : 0;

    public void Init(int maxHp) => Unit.State.InitHealthLimit(maxHp);

    /// <summary>Returns how much was really lost.</summary>
    public int Subtract(int damage)
    {
        var before = Unit.State.Health.Value;
        Unit.State.SpendHealth(Math.Min(damage, before));
        return before - Unit.State.Health.Value;
    }

    /// <summary>Whole points only, up to the limit.</summary>
    public void Receive(float amount) => Unit.State.ReceiveHealth((int)amount);

    public void Receive(float amount, RestoreHealthMethod method)
    {
        Unit.Animator.ShowRestoreHealthEffect(method);
        Receive(amount);
    }
}
