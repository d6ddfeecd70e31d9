namespace Arena.Game.Skills.Projectiles;

/// <summary>
/// Leaves forwards and to the side and swings round to its target. When that one dies it goes on to the next of its list.
/// A target nearly ahead needs no swing.
/// </summary>
public sealed class MultipleTargetsProjectileCurveMovement(ProjectileMovementConfig config, IProjectileTarget? target)
    : ForwardProjectileMovement(config, target)
{
    private const float SmallestSwing = 70;
    private const int Segments = 30;

    private Vector3 _startPoint;
    private Vector3 _intermediatePoint1;
    private Vector3 _intermediatePoint2;
    private double _flightStartTime;
    private float _flightDuration;
    private bool _isCurveMovement;

    private double Now => Projectile.World.Clock.Time;

    public override void OnMoveStart()
    {
        base.OnMoveStart();
        SetupPath();
    }

    protected override void OnUpdate()
    {
        if (_isCurveMovement && HasTarget)
        {
            FlyTo(PointAt((float)((Now - _flightStartTime) / _flightDuration), Target!.Position));
        }
        else
        {
            SetVelocityToTarget();
            Fly(CurrentVelocity);
            AimToTarget();
        }

        UpdateSelectedTarget();
    }

    private void SetupPath()
    {
        if (!HasTarget) return;
        _startPoint = Position;
        _intermediatePoint1 = _startPoint + Config.ForwardDirection * 2;
        _intermediatePoint2 = _startPoint + Config.SideDirection * 3;
        var end = Target!.Position;
        _flightDuration = CurveLength(end) / Config.Speed;
        _flightStartTime = Now;
        Projectile.Transform.Forward = Config.ForwardDirection;
        if (Vectors.Angle(Config.ForwardDirection, end - _startPoint) >= SmallestSwing) _isCurveMovement = true;
    }

    private void UpdateSelectedTarget()
    {
        if (IsAlive(Projectile.SelectedTarget)) return;
        for (var i = 0; i < Config.Targets?.Count; i++)
        {
            if (!IsAlive(Config.Targets[i])) continue;
            Projectile.SelectedTarget = Config.Targets[i];
            SetupPath();
            return;
        }
    }

    private float CurveLength(Vector3 end)
    {
        var length = 0f;
        for (var i = 1; i <= Segments; i++)
            length += Vector3.Distance(PointAt((float)i / Segments, end), PointAt((i - 1f) / Segments, end));
        return length;
    }

    private Vector3 PointAt(float t, Vector3 end)
    {
        var rest = 1 - t;
        return rest * rest * rest * _startPoint
            + 3 * rest * rest * t * _intermediatePoint1
            + 3 * rest * t * t * _intermediatePoint2
            + t * t * t * end;
    }

    private static bool IsAlive(IUnit? unit) => unit.IsAlive() && unit.Health.CurrentHp > 0;
}
