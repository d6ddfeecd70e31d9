/*
 * Moves a camera so that its target stays inside the dead zone of the picture, or is at least
 * pulled back hard once it leaves the larger soft zone. InitAllBounds turns both zones and the
 * visible area into world coordinates. Update compares the target with them and moves the eye by a
 * damped share of the excess, then LateUpdate measures them again for the next frame. The zone
 * settings blend between two sets as active enemies appear or vanish.
 */
namespace Arena.Game.Cameras;

/// <summary>
/// Shows a battle from the side and leans towards the enemies. Switched off, it only keeps the zoom of a blow
/// for the camera that shows the battle in its place.
/// </summary>
public sealed class CameraFollow : Component, IUpdate, ILateUpdate
{
    private IActiveEnemyProvider? _activeEnemyProvider;
    private CoroutineContainer _stabilizeRoutine = null!;
    private Routine? _setStateRoutine;
    private CameraOffsetSettings _offsets;
    private ViewArea _deadZone;
    private ViewArea _softZone;
    private float _stabilizeValue;
    /// <summary>
    /// The enemy count at the last call of NoticeEnemies, and the divisor in MeanOfEnemies.
    /// </summary>
    private int _enemyInView;
    private bool _isEnemySpawned;
    private bool _firstFrameActive = true;

    /// <summary>By how many metres the view seems to be farther away. A negative one brings it nearer.</summary>
    public float Zoom { get; set; }

    /// <summary>While set, the view does not lean towards the enemies.</summary>
    public bool ZoomToPlayer { get; set; }

    /// <summary>The part of the world that is in view.</summary>
    public ViewArea AreaBounds { get; private set; }

    /// <summary>The blended zones in use.</summary>
    public CameraFollowSettings ZoneSettings { get; private set; }

    /// <summary>
    /// Half of the uncut view, because AreaBounds has already lost the offset on both sides: a view
    /// 12 wide with an offset of 1 leaves 10, and 1 + 10 / 2 gives 6.
    /// </summary>
    public float SideOffset => CameraSideOffset + AreaBounds.Width / 2;

    public Camera? Cam { get; set; }
    public SceneObject? Target { get; set; }
    public float TargetVerticalOffset { get; set; } = 0.5f;
    public ScreenResolutionSettings Settings { get; set; } = new(new ResolutionContainer(16f / 9, new(10, -2, -6, new(-1000, 1000))));
    public CameraFollowSettings EmptyZoneSettings { get; set; } = new(0.5f, 0.5f, 0.1f, 0.1f, 0.8f, 0.8f);
    public CameraFollowSettings EnemyZoneSettings { get; set; } = new(0.5f, 0.5f, 0.2f, 0.1f, 0.8f, 0.8f);
    public float SwitchFollowStateDuration { get; set; } = 1;

    /// <summary>After a change in the number of enemies the view calms down to the factor below, in so many seconds.</summary>
    public float StabilizeHorizontalScaleDuration { get; set; } = 2;

    public float HorizontalScaleFactor { get; set; } = 0.3f;

    /// <summary>Cut off from both sides of the view.</summary>
    public float CameraSideOffset { get; set; }

    /// <summary>The level's ends. The view does not go past them.</summary>
    public float MinLeft { get; set; } = -10_000;

    public float MaxRight { get; set; } = 10_000;

    public bool FollowZAxis { get; set; }
    public Vector3 Damp { get; set; } = new(3, 2, 3);
    public Vector2 DampHard { get; set; } = new(10, 10);

    private bool IsEnemySpawned => _activeEnemyProvider is { ActiveEnemy.Count: > 0 };
    private Vector3 TargetPosition => Target.IsAlive() ? Target.Transform.Position : Vector3.Zero;
    private Vector3 MiddlePosition => TargetPosition + new Vector3(0, -_offsets.HeightOffset, _offsets.Depth + Zoom);
    /// <summary>
    /// Without FollowZAxis the eye keeps the authored depth, and Zoom does not move it.
    /// </summary>
    private float Depth => FollowZAxis ? MiddlePosition.Z : _offsets.Depth;
    /// <summary>
    /// Falls from 1 to the factor as the stabilizing value rises from 0 to 1. With a factor of 0.3,
    /// a damping of 3 ends at 0.9.
    /// </summary>
    private float HorizontalMoveScale => float.Lerp(1, HorizontalScaleFactor, Math.Clamp(_stabilizeValue, 0, 1));

    public void Construct(IActiveEnemyProvider? activeEnemyProvider = null) => _activeEnemyProvider = activeEnemyProvider;

    public void SetUnitTarget(IUnit unit)
    {
        Target = unit.Animator.GetBone(Bone.Chest)?.Object;
        ZoneSettings = ZonesOf(_isEnemySpawned);
        // Makes the next Update jump to the new target instead of gliding there from the old one.
        _firstFrameActive = true;
        if (Cam is not null) Cam.Transform.Position = Cam.Transform.Position with { Z = Depth };
        InitAllBounds();
    }

    public void Update(float deltaTime)
    {
        if (!Target.IsAlive() || Cam is null) return;
        TrySetFollowState();
        var eye = Cam.Transform;
        // The authored tilt is not used as plain degrees: -6 becomes a pitch of about 3.8. The yaw
        // of 180 turns the picture's x against the world's, which AreaOf allows for.
        eye.Rotation = Rotations.Euler(-2 * MathF.Atan(_offsets.ViewAngle / 180) * Angles.ToDegrees, 180, 0);
        if (_firstFrameActive)
        {
            _firstFrameActive = false;
            // Depth comes first, since the size of the visible area depends on it. The bounds are
            // then measured anew, and only after that can the sideways and upward places be worked
            // out from them.
            eye.Position = eye.Position with { Z = Depth };
            InitAllBounds();
            eye.Position = new(
                TargetPosition.X - AreaBounds.Width * (ZoneSettings.ScreenX - 0.5f),
                eye.Position.Y + Beyond(TargetPosition.Y + TargetVerticalOffset, _deadZone.YMin, _deadZone.YMax),
                Depth);
            return;
        }

        var (x, y, z) = (eye.Position.X, eye.Position.Y, eye.Position.Z);
        eye.Position = new(
            KeepInLevel(FollowSideways(x, deltaTime)), KeepInBorders(FollowUpwards(y, deltaTime), eyeHeight: y),
            FollowInDepth(z, deltaTime));
    }

    public void LateUpdate(float deltaTime) => InitAllBounds();

    public void InitAllBounds()
    {
        if (Cam is null) return;
        var area = AreaOf(1, 1, 0.5f, 0.5f);
        AreaBounds = area with { XMin = area.XMin + CameraSideOffset, XMax = area.XMax - CameraSideOffset };
        _deadZone = AreaOf(ZoneSettings.DeadZoneWidth, ZoneSettings.DeadZoneHeight, ZoneSettings.ScreenX, ZoneSettings.ScreenY);
        _softZone = AreaOf(ZoneSettings.SoftZoneWidth, ZoneSettings.SoftZoneHeight, ZoneSettings.ScreenX, ZoneSettings.ScreenY);
    }

    protected override void OnCreated()
    {
        _stabilizeRoutine = new(World);
        ZoneSettings = ZonesOf(false);
    }

    protected override void OnEnabled()
    {
        Cam ??= World.Drawing.MainCamera;
        // The offsets are chosen for the aspect only here, so a later change of the picture's
        // shape counts from the next time the component is enabled.
        if (Cam is not null) _offsets = Settings.GetOffsetSettings(Cam.Aspect);
    }

    private CameraFollowSettings ZonesOf(bool hasEnemies) => (hasEnemies ? EnemyZoneSettings : EmptyZoneSettings).CheckChanges();

    private void TrySetFollowState()
    {
        // A change during a blend is not lost: the flag stays as it was, so the difference is
        // found again once the routine has ended.
        if (IsEnemySpawned == _isEnemySpawned || _setStateRoutine is { IsRunning: true }) return;
        _isEnemySpawned = IsEnemySpawned;
        // The flag has just been flipped, so its opposite names the zones being left.
        var (from, to) = (ZonesOf(!_isEnemySpawned), ZonesOf(_isEnemySpawned));
        _setStateRoutine =
            StartRoutine(World.StartLerp(SwitchFollowStateDuration, share => ZoneSettings = CameraFollowSettings.Lerp(from, to, share)));
    }

    private float FollowSideways(float x, float seconds)
    {
        var wanted = MiddlePosition.X;
        // Three cases: outside the soft zone the eye hurries to that zone's edge, inside the dead
        // zone it rests, and in between it drifts towards the dead zone's edge.
        if (wanted < _softZone.XMin || wanted > _softZone.XMax)
            return x + Beyond(wanted, _softZone.XMin, _softZone.XMax) * Share(DampHard.X, seconds);
        if (wanted >= _deadZone.XMin && wanted <= _deadZone.XMax) return x;

        // Must come before the mean is taken: it brings the divisor up to date, and a count above
        // 0 also proves that the provider is there.
        NoticeEnemies();
        // Halfway between the target and the enemies' mean: 4 and 8 give 6.
        if (_enemyInView > 0 && !ZoomToPlayer) wanted = (wanted + MeanOfEnemies()) / 2;
        return x + Beyond(wanted, _deadZone.XMin, _deadZone.XMax) * Share(Damp.X * HorizontalMoveScale, seconds);
    }

    private float FollowUpwards(float y, float seconds)
    {
        var wanted = TargetPosition.Y + TargetVerticalOffset;
        if (wanted < _softZone.YMin || wanted > _softZone.YMax)
            return y + Beyond(wanted, _softZone.YMin, _softZone.YMax) * Share(DampHard.Y, seconds);
        if (wanted < _deadZone.YMin || wanted > _deadZone.YMax)
            return y + Beyond(wanted, _deadZone.YMin, _deadZone.YMax) * Share(Damp.Y, seconds);
        return y;
    }

    private float FollowInDepth(float z, float seconds) =>
        FollowZAxis ? z + (MiddlePosition.Z - z) * Share(Damp.Z, seconds) : _offsets.Depth;

    private float KeepInLevel(float x)
    {
        var halfWidth = AreaBounds.Width / 2;
        // With a left end of -10 and a view 8 wide, the eye stops at -6. If the level is narrower
        // than the view, the left end wins, where Math.Clamp would throw.
        return MathF.Max(MinLeft + halfWidth, MathF.Min(x, MaxRight - halfWidth));
    }

    /// <summary>
    /// The bounds were measured with the eye at eyeHeight, so their distance from it holds for the
    /// new height too. With the eye at 2, a lower edge at -1 and a lowest border of 0, the eye may
    /// not sink below 3.
    /// </summary>
    private float KeepInBorders(float y, float eyeHeight) => MathF.Max(
        _offsets.VerticalBorders.X + eyeHeight - AreaBounds.YMin, MathF.Min(y, _offsets.VerticalBorders.Y + eyeHeight - AreaBounds.YMax));

    private void NoticeEnemies()
    {
        var count = _activeEnemyProvider?.ActiveEnemy.Count ?? 0;
        if (count == _enemyInView) return;
        _enemyInView = count;
        // Runs the stabilizing value up again, so sideways movement is quick after a change and
        // then calms down.
        _stabilizeRoutine.Start(World.StartLerp(StabilizeHorizontalScaleDuration, share => _stabilizeValue = share));
    }

    private float MeanOfEnemies()
    {
        var sum = 0f;
        foreach (var enemy in _activeEnemyProvider!.ActiveEnemy) sum += enemy.Transform.Position.X;
        return sum / _enemyInView;
    }

    /// <summary>What part of the world lies in a part of the picture, as far away as the target.</summary>
    private ViewArea AreaOf(float width, float height, float x, float y)
    {
        var size = Cam!.PictureSize;
        var depth = MathF.Abs(Cam.Transform.Position.Z - TargetPosition.Z);
        var one = Cam.ToWorld(Corner(-1));
        var other = Cam.ToWorld(Corner(1));
        // Sorted, because the turned eye can give the corners in either order.
        return new(MathF.Min(one.X, other.X), MathF.Max(one.X, other.X), MathF.Min(one.Y, other.Y), MathF.Max(one.Y, other.Y));

        Vector3 Corner(int side)
        {
            // Shares of the picture are cut to 0 to 1, so a zone never reaches past its edge. A
            // width of 0.2 around 0.5 spans 0.4 to 0.6.
            var corner = Vector2.Clamp(new(1 - x + side * width / 2, y + side * height / 2), Vector2.Zero, Vector2.One) * size;
            return new(corner, depth);
        }
    }

    /// <summary>
    /// Signed distance from the nearer edge: for 0 to 5, a value of 7 gives 2 and -1 gives -1.
    /// Inside the range it is not 0 either: 4 gives -1.
    /// </summary>
    private static float Beyond(float value, float min, float max) =>
        value - (MathF.Abs(value - min) < MathF.Abs(value - max) ? min : max);

    /// <summary>
    /// A damping of 3 at 1/60 second closes 0.05 of the gap. The cap at 1 keeps a long frame from
    /// overshooting.
    /// </summary>
    private static float Share(float damp, float seconds) => Math.Clamp(damp * seconds, 0, 1);
}

public readonly record struct ViewArea(float XMin, float XMax, float YMin, float YMax)
{
    public float Width => XMax - XMin;
}
