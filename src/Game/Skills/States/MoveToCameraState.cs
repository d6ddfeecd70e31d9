using Arena.Game.Cameras;

namespace Arena.Game.Skills.States;

/// <param name="ViewOffset">How far outside the view is still near enough, in metres.</param>
/// <param name="Run">Otherwise the unit walks.</param>
public readonly record struct MoveToCameraSettings(float ViewOffset, bool Run);

/// <summary>Brings a unit back into a view from the side.</summary>
public sealed class MoveToCameraState(IUnit unit) : IExitableState, IPayloadState<CameraFollow, MoveToCameraSettings>
{
    private CameraFollow _followCamera = null!;
    private MoveToCameraSettings _settings;

    public void Enter(CameraFollow followCamera, MoveToCameraSettings moveToCameraSettings)
    {
        _followCamera = followCamera;
        _settings = moveToCameraSettings;
    }

    public IEnumerator Play()
    {
        for (var way = WayToView; way != 0; way = WayToView)
        {
            unit.Movement.Move(new(way, 0), _settings.Run);
            yield return null;
        }
    }

    public void Exit()
    {
        unit.Movement.StopMove();
        UnitUtils.RestoreLayer(unit);
    }

    public void Interrupt() => unit.Movement.StopMove();

    private int WayToView
    {
        get
        {
            var (x, view) = (unit.Body.Position.X, _followCamera.AreaBounds);
            if (x < view.XMin - _settings.ViewOffset) return 1;
            return x > view.XMax + _settings.ViewOffset ? -1 : 0;
        }
    }
}
