using Arena.Game.Skills.Search;

namespace Arena.Game.Skills.States;

public sealed class SlideToPositionState(IUnit unit) : IExitableState, IPayloadState<ITargetPositionProvider, float>
{
    private ITargetPositionProvider _target = null!;
    private float _duration;

    public void Enter(ITargetPositionProvider targetPositionProvider, float duration)
    {
        _target = targetPositionProvider;
        _duration = duration;
    }

    public IEnumerator Play()
    {
        var start = unit.Body.Position;
        unit.Movement.DisableRootMotion = true;
        return unit.World.StartLerp(_duration, share => unit.Body.ForceMoveTo(Vector3.Lerp(start, _target.Position, share)));
    }

    public void Exit() => unit.Movement.DisableRootMotion = false;
    public void Interrupt() => Exit();
}
