namespace Arena.Game.Skills.Search;

/// <summary>
/// Shows where a search looks, for whoever writes one: put it on a unit and switch the debug view of searches on.
/// Whom it is asked about gets a ball, green inside and red outside.
/// </summary>
public sealed class SearchVolumeGizmo : UnitComponent, ILateUpdate
{
    private const int ArcSteps = 36;
    private const float BallRadius = 0.5f;
    private static readonly Color Inside = new(0, 1, 0);
    private static readonly Color Outside = new(1, 0, 0);

    private IConfigProviderService _configProvider = null!;

    public SearchUnitConfig? SearchConfig { get; set; }
    public IUnit? UnitTarget { get; set; }

    /// <summary>Asked about when there is no unit. Without either, everybody around is.</summary>
    public Transform? Target { get; set; }

    public Color VolumeColor { get; set; } = new(1, 1, 0);

    private DebugLines Lines => World.Drawing.DebugLines;

    public void Construct(IConfigProviderService configProvider) => _configProvider = configProvider;

    public void LateUpdate(float deltaTime)
    {
        if (SearchConfig is not { } search || !Lines.Shows(DebugViews.Searches)) return;
        if (search.AngleScanVolumeConfig is { } angle) DrawAngle(angle);
        else if (search.MeshScanVolumeConfig is { } mesh) DrawTubes(mesh);
        DrawTarget(search.GetScanner(_configProvider.Get<TargetsSearchConfig>()));
    }

    private void DrawTarget(IVolumeScanner scanner)
    {
        var eye = Vector3.UnitY * (Unit.Body.Height / 2);
        if (UnitTarget.IsAlive()) Mark(UnitTarget.Body.ColliderCenter, scanner.GetTargets(Unit, [UnitTarget]).Count > 0);
        else if (Target.IsAlive())
            Mark(Target.Position, scanner.GetTargets(Unit.Body.Transform, eye, [Target], Unit.Body.Forward).Count > 0);
        else MarkEnemies(scanner);
    }

    private void MarkEnemies(IVolumeScanner scanner)
    {
        var enemies = Unit.CombatManager.EnemyAround;
        for (var i = 0; i < enemies.Count; i++) Mark(enemies[i].Body.ColliderCenter, scanner.GetTargets(Unit, [enemies[i]]).Count > 0);
    }

    private void Mark(Vector3 point, bool isInside) => Lines.AddSphere(point, BallRadius, isInside ? Inside : Outside);

    /// <summary>The edges of the shell and its middle: arcs above, below and between, and one up each side.</summary>
    private void DrawAngle(AngleScanVolumeConfig volume)
    {
        var (across, up) = (volume.HorizontalViewAngle, volume.VerticalViewAngle);
        foreach (var distance in (float[])[volume.AvailableDistance.X, volume.AvailableDistance.Y])
        {
            for (var i = 0; i < ArcSteps; i++)
            {
                var (from, to) = (2f * i / ArcSteps - 1, 2f * (i + 1) / ArcSteps - 1);
                Lines.Add(PointAt(from * across, 0, distance), PointAt(to * across, 0, distance), VolumeColor);
                foreach (var side in (float[])[-1, 1])
                {
                    Lines.Add(PointAt(from * across, side * up, distance), PointAt(to * across, side * up, distance), VolumeColor);
                    Lines.Add(PointAt(side * across, from * up, distance), PointAt(side * across, to * up, distance), VolumeColor);
                }
            }
        }

        Vector3 PointAt(float yaw, float pitch, float distance)
        {
            var forward = volume.LookBehind ? -Unit.Body.Forward : Unit.Body.Forward;
            var turn = Rotations.Look(forward) * Rotations.Euler(pitch, yaw, 0);
            return Unit.Body.ColliderCenter + turn.Forward() * distance;
        }
    }

    private void DrawTubes(MeshScanVolumeConfig config)
    {
        var volume = new SearchVolume(config);
        var segments = config.EllipseSegments;
        foreach (var direction in Enum.GetValues<SearchDirection>())
        {
            if ((config.Direction & direction) == 0) continue;
            volume.Place(Unit.Body.ColliderCenter, Rotations.Look(Unit.Body.Transform.DetDirection(direction), Unit.Body.Transform.Up));
            for (var i = 0; i < segments; i++)
            {
                var next = (i + 1) % segments;
                Lines.Add(volume.Near(i), volume.Near(next), VolumeColor);
                Lines.Add(volume.Far(i), volume.Far(next), VolumeColor);
                Lines.Add(volume.Near(i), volume.Far(i), VolumeColor);
            }
        }
    }
}
