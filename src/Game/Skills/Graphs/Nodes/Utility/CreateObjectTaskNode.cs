/*
 * Creates a scene object on entry and hands its transform to later nodes.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Utility;

[NodeInfo("Utility/CreateObject", "Создает пустой объект на сцене", Name = "Create Object")]
public sealed class CreateObjectTaskNode : TwoSideSkillNode
{
    public StringSharedVariable ObjectName = new();
    [Shared] public TransformSharedVariable ObjectParent = new();
    [Shared] public TransformSharedVariable ObjectOutput = new();

    protected override void OnEnter()
    {
        var created = new SceneObject(World, ObjectName.Value ?? "");
        // A missing or dead parent is passed over, and the object is still created without one.
        if (ObjectParent.Value is { } parent && parent.IsAlive()) created.SetParent(parent.Object);
        // Activated only after the parent is set.
        created.SetActive(true);
        ObjectOutput.Value = created.Transform;
    }
}
