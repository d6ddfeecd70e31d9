using Arena.Engine.Cameras;

namespace Arena.Game.Cameras;

/// <summary>
/// Follows a unit and lets the player look around. While it turns by itself the player's turning is ignored.
/// </summary>
[UpdateOrder(-10)]
public sealed class ThirdPersonCamera : Component, IThirdPersonCamera, IRigUpdate
{
    private const float LookTime = 0.2f;

    /// <summary>Of a figure in metres.</summary>
    private const float AverageHeight = 1.8f;

    private static readonly Vector2 LockedAimZone = new(0.6f, 0.4f), UnlockedAimZone = new(0.06f);

    private CoroutineContainer? _rotateCoroutine;
    private IUnit? _unitTarget;
    private float? _fieldOfView;
    private bool _enableInput = true;

    public required OrbitCamera FreeLook { get; init; }

    /// <summary>Bearing, and height from 0 to 1, after a reset.</summary>
    public Vector2 BaseRotation { get; set; } = new(0, 0.5f);

    /// <summary>The middle part of the picture in which a target need not be turned to, as shares of its width and height.</summary>
    public Vector2 DeadZone { get; set; } = new(0.6f);

    /// <summary>Degrees by which the view may miss a target.</summary>
    public float FrameAngle { get; set; } = 20;

    public Vector2 AxisRotations
    {
        get => FreeLook.Axes;
        set => FreeLook.Axes = value;
    }

    public Vector2 AxisRotationsInput
    {
        get => FreeLook.AxesInput;
        set
        {
            if (_enableInput) FreeLook.AxesInput = value;
        }
    }

    public Vector2 Forward => Transform.Forward.ToGround().NormalizedOrZero();

    public bool EnabledInput
    {
        get => _enableInput;
        set
        {
            AxisRotationsInput = Vector2.Zero;
            _enableInput = value;
        }
    }

    public void SetFOV(float fov) => _fieldOfView = fov;

    public void Reset()
    {
        // A pause may have caught the view in the middle of a turn, which would go on in the next battle.
        _rotateCoroutine?.Stop();
        EnabledInput = true;
        AxisRotations = BaseRotation;
    }

    public void SetFollowTarget(IUnit unit)
    {
        _unitTarget = unit;
        FreeLook.Follow = unit.Body.Transform;
        FreeLook.ExtraHeight = MathF.Max(0, (unit.Animator.SelectedSkin?.Figure.Proportions.Scale ?? 1) - 1) * AverageHeight;
    }

    public void SetTargets(IReadOnlyList<IUnit> units)
    {
        FreeLook.Targets.Clear();
        foreach (var unit in units) FreeLook.Targets.Add((unit.Body.Transform, 1));
    }

    public void SetConfig(IThirdPersonCameraConfig config)
    {
        var orbits = config.Orbits;
        (FreeLook.Top, FreeLook.Middle, FreeLook.Bottom) = (orbits[0], orbits[1], orbits[2]);
    }

    /// <summary>Looks at this alone.</summary>
    public void AddTargetTransform(Transform target)
    {
        FreeLook.Targets.Clear();
        FreeLook.Targets.Add((target, 1));
    }

    /// <summary>The compass bearing, clockwise from the world's forward axis, from 0 to 360.</summary>
    public static float Angle360(Vector3 to) => Get360Angle(Angles.BearingOf(to));

    public static float Get360Angle(float angle) => angle < 0 ? angle + 360 : angle;

    public static float ConvertAngleTo180Format(float angle) => Get360Angle(MathF.Abs(angle) > 360 ? angle % 360 : angle);

    public void SetLookDirection(Vector3 direction) =>
        RotateToAngle(LookTime, AxisRotations, AxisRotations with { X = Angle360(direction) });

    /// <summary>Moves both axes, the bearing along the shorter arc. Replaces a rotation that is running.</summary>
    public void RotateToAngle(float duration, Vector2 from, Vector2 to)
    {
        _rotateCoroutine ??= new(World);
        _rotateCoroutine.Start(RotateCamera(duration, from, to with { X = from.X + Angles.Difference(from.X, to.X) }));
    }

    public void MoveTargetToFrame(Vector3 target, Vector3 directionToTarget, float duration)
    {
        if (directionToTarget.Flat().NormalizedOrZero() == Vector3.Zero || IsTargetOnScreen(target)) return;
        var aside = Angles.Difference(Angles.BearingOf(Transform.Forward), Angles.BearingOf(directionToTarget));
        if (MathF.Abs(aside) <= FrameAngle) return;
        RotateToAngle(duration, AxisRotations, AxisRotations + new Vector2(aside - MathF.CopySign(FrameAngle, aside), 0));
    }

    /// <summary>Looks at something else for some scaled seconds.</summary>
    public IEnumerator LockInFrame(Transform target, float duration)
    {
        var before = FreeLook.Targets.ToArray();
        AddTargetTransform(target);
        FreeLook.AimDeadZone = LockedAimZone;
        yield return Wait.Seconds(duration);
        FreeLook.Targets.Clear();
        FreeLook.Targets.AddRange(before);
        FreeLook.AimDeadZone = UnlockedAimZone;
    }

    public void UpdateRig(float unscaledDeltaTime)
    {
        FreeLook.Opponent = FindOpponent();
        Zoom();
    }

    /// <summary>Whom the followed unit strikes. Time stands still for both while the game is paused.</summary>
    private Transform? FindOpponent()
    {
        if (!_enableInput || World.Clock.DeltaTime == 0 || !_unitTarget.IsAlive()) return null;
        var target = _unitTarget.CombatManager.ActiveSkills.ActiveSkill?.Target as UnitSkillTarget;
        return target is { HasTarget: true } && !target.Unit.IsDyingOrDead() ? target.Target : null;
    }

    /// <summary>The zoom of a blow makes the view wider or narrower, as if the camera had moved.</summary>
    private void Zoom()
    {
        _fieldOfView ??= FreeLook.FieldOfView;
        var zoom = World.Drawing.MainCamera?.Object.Get<CameraFollow>()?.Zoom ?? 0;
        var distance = FreeLook.Middle.Radius;
        var seen = MathF.Tan(_fieldOfView.Value / 2 * Angles.ToRadians) * MathF.Max(0.2f, (distance + zoom) / distance);
        FreeLook.FieldOfView = 2 * MathF.Atan(seen) * Angles.ToDegrees;
    }

    private bool IsTargetOnScreen(Vector3 target)
    {
        if (World.Drawing.MainCamera is not { } camera) return false;

        // Where a shake has put the picture must not decide whether the view turns: it goes a random way.
        var shake = camera.Object.Parent is { } rig ? camera.Transform.Position - rig.Transform.Position : Vector3.Zero;
        return camera.InCameraView(target + shake, DeadZone.X, DeadZone.Y);
    }

    private IEnumerator RotateCamera(float duration, Vector2 from, Vector2 to)
    {
        EnabledInput = false;
        for (var time = 0f; time < duration; time += World.Clock.DeltaTime)
        {
            AxisRotations = Vector2.Lerp(from, to, time / duration);
            yield return null;
        }

        EnabledInput = true;
    }
}
