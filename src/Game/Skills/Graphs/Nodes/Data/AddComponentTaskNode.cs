/*
 * Makes sure that an object has a component of a registered type, chosen by name, and stores that
 * component.
 */
using Arena.Game.Skills.Graphs.Members;

namespace Arena.Game.Skills.Graphs.Nodes.Data;

[NodeInfo("Utility/Components/Add", "Добавляет компонент на объект")]
public sealed class AddComponentTaskNode : TwoSideSkillNode
{
    [Shared] public TransformSharedVariable ObjectTransform = new();

    /// <summary>The full name of a component in <see cref="GraphRegistry"/>.</summary>
    public StringSharedVariable ComponentName = new();
    [Shared] public ComponentSharedVariable OutputComponent = new();

    protected override void OnEnter()
    {
        if (GraphRegistry.FindComponent(ComponentName.Value) is not { } type)
        {
            // The output keeps its earlier value, and the run goes on.
            World.Logger.Error("Attempt add empty component");
            return;
        }
        var owner = ObjectTransform.Required.Object;
        // A component of this type or a derived one is reused, so entering the node again adds no
        // second one.
        var component = owner.Components.FirstOrDefault(type.IsInstanceOfType);
        // CreateInstance needs a public parameterless constructor, which each component type
        // listed in GraphRegistry must therefore have.
        if (component is null) owner.Add(component = (Component)Activator.CreateInstance(type)!);
        OutputComponent.Value = component;
    }
}
