namespace Arena.Game.Skills.Graphs.Nodes.Attacks;

/// <summary>Changes the damage itself, and adds an attribute that it has once more.</summary>
[NodeInfo("Utility/Damage/AddAttribute", "Добавляет к атаке аттрибут")]
public sealed class AddDamageAttributeTaskNode : TwoSideSkillNode
{
    public DamageSharedVariable Damage = new();
    public DamageAttributeSharedVariable DamageAttribute = new();

    protected override void OnEnter()
    {
        if (DamageAttribute.Value != default) Damage.Value?.Data.Attributes.Add(DamageAttribute.Value);
    }
}
