namespace Arena.Game.Skills.Graphs.Nodes.UnitChanges;

/// <summary>Acts outside the skill's scope, like the other nodes of this folder: the graph's interrupt chain has to undo it.</summary>
[NodeInfo("Unit/Set/Attribute", "Меняет attribute у юнита на указанный", Name = "Set Attribute", Color = NodeColors.Set)]
public sealed class SetUnitAttributeTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    public UnitAttributeSharedVariable AttributeSharedVariable = new();
    public bool AddAttribute;
    public bool TrySet;

    protected override void OnEnter()
    {
        var (attributes, attribute) = (Unit.Required.State.Attributes, AttributeSharedVariable.Value);
        if (AddAttribute && TrySet) attributes.TryApply(attribute);
        else if (AddAttribute) attributes.Apply(attribute);
        else if (TrySet) attributes.TryRemove(attribute);
        else attributes.Remove(attribute);
    }
}
