using Arena.Game.Skills.Search;

namespace Arena.Game.Skills.States;

public sealed class SlideToPositionState(IUnit unit) : BaseSkillState(unit), IPayloadState<ITargetPositionProvider, float>
{
    private ITargetPositionProvider _target = null!;
    private float _duration;

    public void Enter(ITargetPositionProvider targetPositionProvider, float duration)
    {
        _target = targetPositionProvider;
        _duration = duration;
    }

    public override IEnumerator Play()
    {
        var start = Unit.Body.Position;
        Scope.SuspendRootMotion(Unit);
        return Unit.World.StartLerp(_duration, share => Unit.Body.ForceMoveTo(Vector3.Lerp(start, _target.Position, share)));
    }
}
