using Arena.Game.Units.Movement.States;

namespace Arena.Game.Units.Movement;

/// <summary>Records what a unit is asked to do and hands it to a state machine, which moves the body.</summary>
public abstract class AbstractUniversalMovement : UnitComponent, IUnitMovement
{
    /// <summary>The speed at which the animator's movement speed reaches 1.</summary>
    private const float MaxSpeed = 5;

    private const float SpeedScale = DevelopmentSettings.DefaultUnitsSpeed + 1;

    private readonly Collider[] _ground = new Collider[MovementUtility.MaxGroundCollisions];
    private ILayersConfig _layersConfig = null!;
    private IDevelopmentSettings _developmentSettings = null!;
    private Vector2 _inputDirection;
    private Vector2 _lookDirection;
    private float _speed;
    private long _straightenedIn = -1;

    public IUnitMovementSettings Settings { get; private set; } = null!;
    public bool DisableRootMotion { get; set; }
    public bool IsOnGround => !Unit.State.Attributes.Has(UnitAttributesUtility.InAir);

    /// <summary>While false, the body's stored fall speed is left as it is.</summary>
    public bool Gravity { get; set; } = true;

    protected IMovementStateMachine MovementStateMachine { get; private set; } = null!;

    /// <summary>The player's setting speeds up his hero alone. 1 is the usual speed.</summary>
    private float Pace => Unit.Team == UnitType.Player ? (_developmentSettings.UnitsSpeed + 1) / SpeedScale : 1;

    public void Construct(ILayersConfig layersConfig, IDevelopmentSettings developmentSettings)
    {
        _layersConfig = layersConfig;
        _developmentSettings = developmentSettings;
        MovementStateMachine = CreateStateMachine();
    }

    public void SetSettings(MovementStats settings) => Settings = new UnitMovementSettings(settings, _layersConfig);

    public void Move(Vector2 moveDirection, bool isRun)
    {
        if (!CanTakeRequest()) return;
        moveDirection = moveDirection.NormalizedOrZero();
        if (moveDirection.IsZero() && _speed >= 0)
        {
            TrySlowStop();
            return;
        }

        var step = Settings.Stats.RotateAcceleration * World.Clock.DeltaTime;
        var facing = Rotations.Towards(Unit.Body.Transform.Rotation, Rotations.Look(moveDirection.OnGround()), step).Forward().ToGround();
        Request(facing, facing, isRun);
    }

    public void MoveAndLook(Vector2 moveDirection, Vector2 lookDirection, bool isRun)
    {
        if (!CanTakeRequest()) return;
        moveDirection = moveDirection.NormalizedOrZero();
        if ((moveDirection.IsZero() || lookDirection.IsZero()) && _speed >= 0) TrySlowStop();
        else Request(moveDirection, lookDirection, isRun);
    }

    public bool TrySlowStop()
    {
        if (_speed <= 0)
        {
            if (Unit.Body.Velocity.LengthSquared() > 0) StopMove();
            return true;
        }

        Unit.Animator.HandleAction("move");
        _speed = MathUtilities.MoveTowards(_speed, 0, Settings.Stats.MovementSpeedFading * World.Clock.DeltaTime);
        ShowSpeed(Unit.Animator.MovementSpeed < 0 ? -1 : 1);
        ResetLook();
        return false;
    }

    public void StopMove()
    {
        if (IsOnGround) Unit.Body.Velocity = Vector3.Zero;
        _inputDirection = _lookDirection = Vector2.Zero;
        _speed = 0;
        MovementUtility.RemoveMovingAttribute(Unit.State);
        if (Unit.Animator is not { IsExist: true } animator) return;
        animator.MovementSpeed = 0;
        animator.MovementDirection = Vector2.Zero;
        animator.TurnSpeed = 0;
        ResetLook();
    }

    public void LookAtTarget(Vector3 target, bool ignoreState)
    {
        if ((!Unit.CanMove && !ignoreState) || !this.IsAlive()) return;
        Unit.Body.Forward = (target - Unit.Body.Position).Flat().NormalizedOrZero();
        if (Unit.Animator is not { IsExist: true } animator) return;
        animator.SkinTransform.LocalRotation = Quaternion.Identity;
        _straightenedIn = World.Clock.Frame;
    }

    public void ResetLook()
    {
        if (!this.IsAlive() || Unit.Animator is not { IsExist: true } animator) return;
        var skin = animator.SkinTransform;
        if (skin.LocalRotation.IsIdentity) return;
        Unit.Body.Forward = skin.Forward;
        skin.LocalRotation = Quaternion.Identity;
    }

    public void OnFixedUpdate(bool updateGroundState)
    {
        if (!Object.IsActive || Unit.Animator is not { IsExist: true }) return;
        if (updateGroundState) UpdateGroundState();
        MovementStateMachine.Move(_inputDirection * Pace, _lookDirection, _speed);
        if (Gravity) Fall();
    }

    public void OnLateUpdate()
    {
        // The clip may have turned the skin since LookAtTarget.
        if (_straightenedIn == World.Clock.Frame) Unit.Animator.SkinTransform.LocalRotation = Quaternion.Identity;
        if (DisableRootMotion || Unit.State.Attributes.Has(UnitAttributesUtility.Moving)) return;
        var isBaseAttack = Unit.Team == UnitType.Player && Unit.State.Attributes.Has(UnitAttributesUtility.UsingBaseAttack);
        if (!isBaseAttack) Unit.Animator.ApplyRootMotion = true;
        MovementUtility.ApplyRootMotion(Unit.Animator, Unit.Body);
    }

    protected abstract IMovementStateMachine CreateStateMachine();

    /// <summary>A unit that may not move stops, unless a reaction or a skill moves it.</summary>
    private bool CanTakeRequest()
    {
        if (Unit.CanMove) return true;
        var combat = Unit.CombatManager;
        if (!combat.ReactionManager.HasActive && !combat.ActiveSkills.HasActive) StopMove();
        return false;
    }

    private void Request(Vector2 moveDirection, Vector2 lookDirection, bool isRun)
    {
        Unit.Animator.HandleAction("move");
        _inputDirection = moveDirection;
        _lookDirection = lookDirection;
        var stats = Settings.Stats;
        var target = SpeedScale * (isRun ? stats.RunSpeed : stats.WalkSpeed);
        var change = _speed < target ? stats.MovementSpeedAcceleration : stats.MovementSpeedFading;
        _speed = MathUtilities.MoveTowards(_speed, target, change * World.Clock.DeltaTime);
        ShowSpeed(1);
        ResetLook();
    }

    private void ShowSpeed(float direction)
    {
        var animator = Unit.Animator;
        animator.MovementSpeedCorrector = _speed / (SpeedScale * (_speed > 2 * SpeedScale ? 5 : 2));
        animator.MovementSpeed = Math.Clamp(_speed / MaxSpeed, 0, 1) * direction;
    }

    private void UpdateGroundState()
    {
        if (MovementUtility.IsCollidedWithGround(Unit.Body, Settings.WalkableLayer, Unit.CanMove, _ground)
            || MovementUtility.IsCarriedByEdge(Unit.Body, Settings.WalkableLayer, _ground))
            Unit.State.Attributes.TryRemove(UnitAttributesUtility.InAir);
        else
            Unit.State.Attributes.TryApply(UnitAttributesUtility.InAir);
    }

    /// <summary>The body remembers how fast it falls. Standing, this presses it to the ground.</summary>
    private void Fall()
    {
        var body = Unit.Body;
        var velocity = body.Velocity;
        velocity.Y = MathUtilities.MoveTowards(velocity.Y, body.CalculatedGravity, -World.Physics.Gravity.Y * World.Clock.DeltaTime);
        body.Velocity = velocity;
    }
}
