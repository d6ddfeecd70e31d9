/*
 * Sends a damage that the launcher constructs from one unit to one chosen receiver.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Attacks;

[NodeInfo("Unit/Attacks/SendDamage", "Атакует выбранного юнита", Name = "SendDamage")]
public sealed class SendDamageTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Sender = new();
    [Shared] public UnitSharedVariable Receiver = new();
    [Shared] public DamageSharedVariable Damage = new();

    protected override void OnEnter()
    {
        // A missing or dead receiver is passed over without an error, and then no damage is
        // constructed.
        if (Receiver.Value is { } receiver && receiver.IsAlive())
            Sender.Required.CombatManager.SendDamage(Launcher.ConstructDamage(Damage.Required), [receiver]);
    }
}
