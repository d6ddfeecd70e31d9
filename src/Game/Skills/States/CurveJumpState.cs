/*
 * Moves a unit through a leap with one tween per axis, all as long as the jump clip. Enter stores
 * the payload and registers the cleanup, Play starts the tweens, and closing the scope completes
 * them.
 */
using Arena.Engine.Motion;
using Arena.Game.Skills.Motion;
using Arena.Game.Skills.Search;
using Arena.Game.Units.Movement;

namespace Arena.Game.Skills.States;

/// <summary>A leap to where the target is when the unit takes off. Broken off, it ends at once where it would have ended.</summary>
public sealed class CurveJumpState(IUnit unit) : BaseSkillState(unit), IPayloadState<JumpData, ITargetPositionProvider>
{
    private readonly List<Tween> _tweens = [];
    private JumpData _jumpData = null!;
    private ITargetPositionProvider _target = null!;

    public void Enter(JumpData jumpData, ITargetPositionProvider targetPositionProvider)
    {
        _jumpData = jumpData;
        _target = targetPositionProvider;
        // The tweens don't exist yet, but the list is read only when the scope closes, by which
        // time Play has filled it.
        Scope.OnClose(() => _tweens.ForEach(tween => tween.Complete()));
    }

    public override IEnumerator Play()
    {
        var duration = Unit.Animator.SetTrigger(_jumpData.JumpTrigger);
        var (body, to) = (Unit.Body.Transform, WallClearance.Confine(Unit.World, Unit.Body.Position, _target.Position, Unit.Body.Radius));
        // Measured to the confined landing point, so a wall that shortens the leap also changes
        // its height.
        var height = _jumpData.JumpHeight * _jumpData.JumpMaxHeightFunction.At(Vector3.Distance(to, body.Position));
        _tweens.Add(body.MoveX(to.X, duration).Ease(_jumpData.JumpAceleration));
        _tweens.Add(body.MoveZ(to.Z, duration).Ease(_jumpData.JumpAceleration));
        _tweens.Add(body.MoveY(height, duration).Ease(_jumpData.JumpCurve));
        yield return Wait.Seconds(duration);
    }
}
