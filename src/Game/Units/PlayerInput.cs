using Arena.Game.Cameras;
using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Signals;

namespace Arena.Game.Units;

/// <summary>A hero means to act where the stick points.</summary>
public sealed class PlayerInput : UnitComponent, IUnitInput
{
    private ISignalObservable _signals = null!;
    private ICameraManager _cameraManager = null!;
    private Vector2 _lastInput;

    public Vector3 Direction => _lastInput.IsZero() ? Unit.Body.Forward : _lastInput.OnGround();

    public void Construct(ISignalObservable signals, ICameraManager cameraManager) => (_signals, _cameraManager) = (signals, cameraManager);

    protected override void OnEnabled() => _signals.Subscribe<DirectionInputSignal>(Steer);
    protected override void OnDisabled() => _signals.Unsubscribe<DirectionInputSignal>(Steer);

    private void Steer(DirectionInputSignal stick)
    {
        if (Unit.IsActive && !Unit.State.DisableInput)
            _lastInput = CameraUtility.ConvertToCameraDirection(stick.Direction, _cameraManager.PlayerCamera.Forward);
    }
}

public sealed class EnemyInput : UnitComponent, IUnitInput
{
    public Vector3 Direction => Unit.Body.Forward;
}
