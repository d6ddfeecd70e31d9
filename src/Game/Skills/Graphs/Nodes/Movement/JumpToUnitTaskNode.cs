/*
 * Flies a unit to its target along two curves, one for progress towards the end point and one for
 * height. OnEnter sets the start, then Fly is called over Duration with the share of time passed,
 * aims anew at the target and places the unit.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Movement;

[NodeInfo("Unit/JumpToUnit", "Перемещение к цели")]
public sealed class JumpToUnitTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    [Shared] public UnitSharedVariable Target = new();
    public AnimationTriggerSharedVariable MoveAnimation = AnimatorTriggerInfo.None;
    public FloatSharedVariable Duration = new();
    public CurveSharedVariable HorizontalAxisCurve = new();
    public CurveSharedVariable VerticalAxisCurve = new();
    public FloatSharedVariable VerticalOffset = new();

    /// <summary>The jump ends short of the target by its length, or beyond it when its x is negative.</summary>
    public Vector3SharedVariable TargetPositionOffset = new();

    private Vector3 _start;
    /// <summary>
    /// The last known landing point: it stays put once the target is gone, and equals the start if
    /// there was no live target at all.
    /// </summary>
    private Vector3 _end;
    /// <summary>
    /// Sums the animation's vertical steps since entry, so it must be reset before each flight.
    /// </summary>
    private float _rootMotionHeight;

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        Unit.Required.Animator.SetTrigger(MoveAnimation.Required);
        yield return World.StartLerp(Duration.Value, Fly);
    }

    protected override void OnEnter()
    {
        _start = _end = Unit.Required.Body.Transform.Position;
        _rootMotionHeight = 0;
    }

    private void Fly(float share)
    {
        var (unit, offset) = (Unit.Required, TargetPositionOffset.Value);
        // With offset (3, 0, 4) the end lies 5 short of the target along the unit's facing; with
        // (-3, 0, 4) it lies 5 beyond.
        if (Target.Value is { } target && target.IsAlive())
            _end = target.Body.Position - (offset.X >= 0 ? 1 : -1) * offset.Length() * unit.Body.Forward;
        _rootMotionHeight += unit.Animator.DeltaPosition.Y;
        // With an offset of 2, a curve value of 0.5 and 0.1 of root motion the height is 1.1.
        var height = VerticalOffset.Value * Math.Clamp(VerticalAxisCurve.Required.At(share), 0, 1) + _rootMotionHeight;
        unit.Body.ForceMoveTo(Vector3.Lerp(_start, _end, Math.Clamp(HorizontalAxisCurve.Required.At(share), 0, 1))
            + Vector3.UnitY * height);
    }
}
