/*
 * Dashes to a target along a curve and may then play a blow. Enter fixes the start and suspends
 * root motion, and Play moves the body for the length of the jump clip.
 */
namespace Arena.Game.Skills.States;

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
        // Works out the end once more, from where the target stands now.
        Unit.Body.ForceMoveTo(DashPosition(1));
        // Released before the blow, so that its clip can move the unit by root motion again.
        _noRootMotion.Release();
        if (_config.PlayDamageAnimation) yield return Play(_config.DamageAnimation);
    }

    protected override void OnEvent(string eventName)
    {
        // Listening lasts from Enter until the state is left, so a hit event in either clip sends
        // the damage.
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT) Unit.CombatManager.SendDamage(_damage, [_target]);
    }

    private Vector3 DashPosition(float share) => _config.PositionAt(share, _start, Unit, _target);
}
