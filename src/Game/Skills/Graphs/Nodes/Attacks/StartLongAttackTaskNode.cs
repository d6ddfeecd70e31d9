using Arena.Game.Combat.Targets;

namespace Arena.Game.Skills.Graphs.Nodes.Attacks;

/// <summary>The attack stays armed until a stop node, in the interrupt chain too.</summary>
[NodeInfo("Unit/Attacks/LongAttack/Start", "Начать длинную атаку (например атака юнитов при беге)")]
public sealed class StartLongAttackTaskNode : TwoSideSkillNode
{
    public UnitSharedVariable Unit = new();
    public DamageSharedVariable Damage = new();

    protected override void OnEnter() =>
        Unit.Required.Body.Transform.Object.GetInChildren<AbstractLongAttack>()?.StartCheckHit(Launcher.ConstructDamage(Damage.Required));
}
