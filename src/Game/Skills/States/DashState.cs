using Arena.Game.Skills.Motion;

namespace Arena.Game.Skills.States;

/// <summary>A dash that ends in front of its target.</summary>
public sealed class DashConfig : AuthoredAsset
{
    /// <summary>The dash takes as long as this.</summary>
    public AnimatorTriggerInfo JumpAnimation { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>Share of the way over share of the time.</summary>
    public Curve JumpCurve { get; set; } = Curve.Linear((0, 0), (1, 1));

    /// <summary>Left free between the bodies.</summary>
    public float JumpToTargetOffset { get; set; }

    public bool PlayDamageAnimation { get; set; } = true;
    public AnimatorTriggerInfo DamageAnimation { get; set; } = AnimatorTriggerInfo.None;
    public DamageObject Damage { get; set; } = new();
}

/// <summary>Follows the target wherever it goes meanwhile.</summary>
public sealed class DashState(IUnit unit) : AnimationState(unit), IPayloadState<DashConfig, DamageObject, IUnit>
{
    private DashConfig _config = null!;
    private DamageObject _damage = null!;
    private IUnit _target = null!;
    private Vector3 _start;
    private ScopeHold _noRootMotion;

    public void Enter(DashConfig config, DamageObject dashDamage, IUnit target)
    {
        (_config, _damage, _target) = (config, dashDamage, target);
        _start = Unit.Body.Position;
        _noRootMotion = Scope.SuspendRootMotion(Unit);
        Listen();
    }

    public override IEnumerator Play()
    {
        var duration = Unit.Animator.SetTrigger(_config.JumpAnimation);
        yield return Unit.World.StartLerp(duration, share => Unit.Body.Transform.Position = DashPosition(share));
        Unit.Body.ForceMoveTo(DashPosition(1));
        _noRootMotion.Release();
        if (_config.PlayDamageAnimation) yield return Play(_config.DamageAnimation);
    }

    protected override void OnEvent(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT) Unit.CombatManager.SendDamage(_damage, [_target]);
    }

    private Vector3 DashPosition(float share)
    {
        var gap = _target.Body.Radius + Unit.Body.Radius + _config.JumpToTargetOffset;
        var end = _target.Body.Position - UnitUtils.DirectionTo(Unit, _target, gap);
        end = Walls.Confine(Unit.World, _start, end, Unit.Body.Radius);
        return Vector3.Lerp(_start, end, Math.Clamp(_config.JumpCurve.At(share), 0, 1));
    }
}
