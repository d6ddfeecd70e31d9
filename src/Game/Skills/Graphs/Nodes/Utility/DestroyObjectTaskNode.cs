/*
 * Destroys the object behind a transform variable; an empty variable does nothing, and the
 * variable is not cleared.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Utility;

[NodeInfo("Utility/DeleteObject", "Уничтожает объект", Name = "Destroy Object")]
public sealed class DestroyObjectTaskNode : TwoSideSkillNode
{
    [Shared] public TransformSharedVariable ObjectForDelete = new();

    protected override void OnEnter() => ObjectForDelete.Value?.Object.Destroy();
}
