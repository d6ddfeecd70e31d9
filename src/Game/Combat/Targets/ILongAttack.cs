namespace Arena.Game.Combat.Targets;

/// <summary>A blow that lasts: whoever comes into its way is hit once.</summary>
public interface ILongAttack
{
    event Action<IReadOnlyList<IUnit>>? DamageSending;

    void StartCheckHit(DamageObject? damage);
    void StopCheckHit();
    void Attack(IUnit unit);
}
