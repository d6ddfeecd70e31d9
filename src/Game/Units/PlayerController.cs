using Arena.Game.Cameras;
using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Signals;
using Arena.Game.Units.Signals;

namespace Arena.Game.Units;

/// <summary>Has its unit do what the player's buttons and stick say.</summary>
public sealed class PlayerController : UnitComponent
{
    private ISignalObservable _signals = null!;
    private ICameraManager _cameraManager = null!;

    /// <summary>The unit looks where the camera looks, whichever way it goes.</summary>
    public bool AllowMoveBackward { get; set; }

    public void Construct(ISignalObservable signals, ICameraManager cameraManager) => (_signals, _cameraManager) = (signals, cameraManager);

    protected override void OnEnabled()
    {
        _signals.Subscribe<ButtonInputSignal>(Press);
        _signals.Subscribe<DirectionInputSignal>(Steer);
    }

    protected override void OnDisabled()
    {
        _signals.Unsubscribe<ButtonInputSignal>(Press);
        _signals.Unsubscribe<DirectionInputSignal>(Steer);
    }

    private void Press(ButtonInputSignal button)
    {
        if (Unit.IsActive) Unit.CombatManager.SkillTaskManager?.HandleEvent(button.ActionName, button.State);
    }

    private void Steer(DirectionInputSignal stick)
    {
        Unit.Events.Fire(new StickInputSignal(stick.Direction));
        if (!Unit.IsActive || Unit.State.DisableInput) return;
        if (stick.Direction.IsZero()) Unit.State.Attributes.TryRemove(UnitAttributesUtility.ControlledByJoystick);
        else Unit.State.Attributes.TryApply(UnitAttributesUtility.ControlledByJoystick);

        var ahead = _cameraManager.PlayerCamera.Forward;
        var direction = CameraUtility.ConvertToCameraDirection(stick.Direction, ahead);
        var isRun = Unit.Movement.Settings.Stats.RunByDefault;
        if (AllowMoveBackward) Unit.Movement.MoveAndLook(direction, ahead, isRun);
        else Unit.Movement.Move(direction, isRun);
    }
}
