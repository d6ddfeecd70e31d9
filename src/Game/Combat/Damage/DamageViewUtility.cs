namespace Arena.Game.Combat.Damage;

/// <summary>Keeps the unit's last hit, for whoever wants to look at it while developing.</summary>
public sealed class DamageViewUtility : UnitComponent
{
    public DamageObject? LastAttack { get; private set; }

    public void SetAttack(DamageObject lastAttack) => LastAttack = lastAttack;
}
