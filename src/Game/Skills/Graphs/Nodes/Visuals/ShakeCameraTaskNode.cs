/*
 * Shakes the camera through a unit's animator on entry, with the strength taken from a variable.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Visuals;

[NodeInfo("Effects/ShakeCamera", "Запускает шейк камеры")]
public sealed class ShakeCameraTaskNode : TwoSideSkillNode
{
    public UnitSharedVariable Unit = new();
    public FloatSharedVariable ShakeFactor = new();

    protected override void OnEnter() => Unit.Required.Animator.CamShake(ShakeFactor.Value);
}
