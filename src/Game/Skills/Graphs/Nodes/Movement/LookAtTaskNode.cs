/*
 * Turns a unit towards a target and then holds the flow for Duration.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Movement;

/// <summary>Turns only a unit that may move.</summary>
[NodeInfo("Unit/LookAt", "Поворачивает юнита в сторону цели")]
public sealed class LookAtTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    public TransformSharedVariable Target = new();
    public FloatSharedVariable Duration = new();

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        // The turn gets a point, not the transform, so a target that moves during the wait is not
        // followed.
        Unit.Required.Movement.LookAtTarget(Target.Required.Position, ignoreState: false);
        yield return Wait.Seconds(Duration.Value);
    }
}
