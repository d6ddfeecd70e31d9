/*
 * Collects the living enemies that overlap a sphere and sends them one damage, or reports a miss
 * when there are none.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Attacks;

/// <summary>Hits every enemy of the sender whose body reaches into the sphere, all alike.</summary>
[NodeInfo("Unit/Attacks/SplashDamage", "Атакует противников в области", Name = "CheckHit")]
public sealed class SplashDamageTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Sender = new();
    [Shared] public DamageSharedVariable Damage = new();
    [Shared] public FloatSharedVariable Radius = new();
    public Vector3SharedVariable ExplosionPoint = new();

    protected override void OnEnter()
    {
        var combat = Sender.Required.CombatManager;
        var damage = Launcher.ConstructDamage(Damage.Required);
        // The filter runs to its end here, before any damage is sent, so what the hits change
        // can't alter the choice of targets.
        IUnit[] targets = [.. combat.EnemyAround.Where(IsInside)];
        combat.SendDamage(damage, targets);
        if (targets.Length == 0) combat.TellMissed(damage, ExplosionPoint.Value);
    }

    /// <summary>
    /// Measures to the edge of the body, not its centre: with Radius 3, a unit 3.4 away whose body
    /// radius is 0.5 gives 2.9 and is hit.
    /// </summary>
    private bool IsInside(IUnit unit) =>
        unit.IsAlive() && Vector3.Distance(unit.Body.Position, ExplosionPoint.Value) - unit.Body.Radius <= Radius.Value;
}
