using Arena.Game.Skills.Search;

namespace Arena.Game.Skills.States;

public sealed class SlideToPositionState(IUnit unit) : IExitableState, IPayloadState<ITargetPositionProvider, float>
{
    private readonly SkillScope _scope = new(unit.World);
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
        _scope.SuspendRootMotion(unit);
        return unit.World.StartLerp(_duration, share => unit.Body.ForceMoveTo(Vector3.Lerp(start, _target.Position, share)));
    }

    public void Exit() => _scope.Close();
    public void Interrupt() => Exit();
}
