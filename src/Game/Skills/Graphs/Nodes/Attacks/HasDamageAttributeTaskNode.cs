/*
 * Answers whether a damage has a chosen attribute, as the condition of a branching node.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Attacks;

[NodeInfo("Logic/HasDamageAttribute", "Проверяет есть ли у данной атаки выбранный аттрибут")]
public sealed class HasDamageAttributeTaskNode : ConditionTaskNode
{
    [Shared] public DamageSharedVariable? Damage;
    [Shared] public DamageAttributeSharedVariable? Attribute;

    /// <summary>
    /// An unassigned variable or an absent damage counts as false and raises no error.
    /// </summary>
    public override bool ConditionResult() => Damage?.Value is { } damage && Attribute is not null && damage.HasAttributes(Attribute.Value);
}
