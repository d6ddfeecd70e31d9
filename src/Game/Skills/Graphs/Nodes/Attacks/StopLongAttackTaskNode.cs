/*
 * Stops the hit check that StartLongAttackTaskNode began on the attack component found through the
 * unit's object.
 */
using Arena.Game.Combat.Targets;

namespace Arena.Game.Skills.Graphs.Nodes.Attacks;

[NodeInfo("Unit/Attacks/LongAttack/Stop", "Остановить длинную атаку")]
public sealed class StopLongAttackTaskNode : TwoSideSkillNode
{
    public UnitSharedVariable Unit = new();

    /// <summary>
    /// The search includes inactive objects, so an attack that was deactivated after its start is
    /// still found.
    /// </summary>
    protected override void OnEnter() =>
        Unit.Required.Body.Transform.Object.GetInChildren<AbstractLongAttack>(includeInactive: true)?.StopCheckHit();
}
