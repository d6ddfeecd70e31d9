namespace Arena.Game.Skills.Heroes.Throwables;

/// <summary>Hurts the thrower's enemies round the place where it breaks.</summary>
public sealed class GrenadeContainer : AbstractThrowableContainer
{
    public DamageObject Damage { get; set; } = new();

    protected override void BreakContainer(Vector3 position)
    {
        base.BreakContainer(position);
        if (Receiver.IsAlive()) Receiver.CombatManager.TrySendDamage(Damage, position);
    }
}
