using Arena.Engine.Motion;

namespace Arena.Game.Skills.States;

/// <param name="Trigger">The jump takes as long as this animation.</param>
/// <param name="Position">Where it ends.</param>
/// <param name="HeightCurve">Eases the way up and down.</param>
/// <param name="DistanceCurve">Eases the way along x.</param>
public sealed record JumpAnimationSettings(AnimatorTriggerInfo Trigger, Vector3 Position, Curve HeightCurve, Curve DistanceCurve)
{
    /// <summary>An axis with a 1 is left to the end, when the unit steps to the position. All 0 is a full jump.</summary>
    public Vector3Int EnabledAxis { get; init; }
}

public sealed class JumpAnimation(IUnit unit) : AnimationState(unit), IPayloadState<JumpAnimationSettings>
{
    private readonly List<Tween> _tweens = [];
    private JumpAnimationSettings _settings = null!;
    private ScopeHold _noRootMotion;

    public void Enter(JumpAnimationSettings settings)
    {
        Listen();
        _settings = settings;
        _noRootMotion = Scope.SuspendRootMotion(Unit);
        Scope.OnClose(() => _tweens.ForEach(tween => tween.Kill()));
    }

    public override IEnumerator Play()
    {
        var (body, to) = (Unit.Body.Transform, _settings.Position);
        var duration = Unit.Animator.SetTrigger(_settings.Trigger);
        if (_settings.EnabledAxis.X == 0) _tweens.Add(body.MoveX(to.X, duration).Ease(_settings.DistanceCurve));
        if (_settings.EnabledAxis.Y == 0) _tweens.Add(body.MoveY(to.Y, duration).Ease(_settings.HeightCurve));
        if (_settings.EnabledAxis.Z == 0) _tweens.Add(body.MoveZ(to.Z, duration));
        yield return Wait.Seconds(duration);
        Unit.Body.ForceMoveTo(to);
        _noRootMotion.Release();
    }
}
