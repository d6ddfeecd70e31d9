/*
 * Has the sender's combat manager try a damage that the launcher constructs, and stores the
 * receivers that it returns.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Attacks;

[NodeInfo("Unit/Attacks/CheckForHit", "Атакует противников вокруг", Name = "CheckHit")]
public sealed class CheckForHitTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Sender = new();
    [Shared] public DamageSharedVariable Damage = new();
    [Shared] public UnitListSharedVariable? OutputDamageReceivers;

    protected override void OnEnter()
    {
        var receivers = Sender.Required.CombatManager.TrySendDamage(Launcher.ConstructDamage(Damage.Required));
        // The damage has been tried by now; without an output variable only the list is not made.
        OutputDamageReceivers?.Value = [.. receivers];
    }
}
