/*
 * Draws the outline of a search volume each late update and then marks who is inside. The outline
 * is computed here from the config, while the verdict comes from a scanner that the same config
 * supplies, so the two can be compared by eye. One subject is chosen in a fixed order: the living
 * unit target, else the living transform, else the enemies around the unit. Construct has to run
 * before the first update that draws, since the ranking config is fetched through its service.
 */
namespace Arena.Game.Skills.Search;

/// <summary>
/// Shows where a search looks, for whoever writes one: put it on a unit and switch the debug view of searches on.
/// The tested target gets a sphere: green inside the volume, red outside.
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

    /// <summary>Tested when there is no unit target. Without either, all enemies around are.</summary>
    public Transform? Target { get; set; }

    public Color VolumeColor { get; set; } = new(1, 1, 0);

    private DebugLines Lines => World.Drawing.DebugLines;

    public void Construct(IConfigProviderService configProvider) => _configProvider = configProvider;

    public void LateUpdate(float deltaTime)
    {
        if (SearchConfig is not { } search || !Lines.Shows(DebugViews.Searches)) return;
        // Same precedence as in GetScanner: an angle preset wins even if the scan method is Mesh.
        if (search.AngleVolume is { } angle) DrawAngle(angle);
        else if (search is { ScanMethod: VolumeScanMethod.Mesh, MeshScanVolumeConfig: { } mesh }) DrawTubes(mesh);
        // A new scanner each time, so a config edited while the game runs takes effect at the next
        // update.
        DrawTarget(search.GetScanner(_configProvider.Get<TargetsSearchConfig>()));
    }

    private void DrawTarget(IVolumeScanner scanner)
    {
        // Only the transform overload needs this offset; the other one is given the unit itself.
        var eye = Vector3.UnitY * (Unit.Body.Height / 2);
        if (UnitTarget.IsAlive()) Mark(UnitTarget.Body.ColliderCenter, scanner.GetTargets(Unit, [UnitTarget]).Count > 0);
        else if (Target.IsAlive())
            Mark(Target.Position, scanner.GetTargets(Unit.Body.Transform, eye, [Target], Unit.Body.Forward).Count > 0);
        else MarkEnemies(scanner);
    }

    private void MarkEnemies(IVolumeScanner scanner)
    {
        var enemies = Unit.CombatManager.EnemyAround;
        // Asks about one enemy at a time, so that the count answers for that enemy alone.
        for (var i = 0; i < enemies.Count; i++) Mark(enemies[i].Body.ColliderCenter, scanner.GetTargets(Unit, [enemies[i]]).Count > 0);
    }

    private void Mark(Vector3 point, bool isInside) => Lines.AddSphere(point, BallRadius, isInside ? Inside : Outside);

    /// <summary>Arcs along the edges and the middle, at both distances, and radial lines between their corners.</summary>
    private void DrawAngle(AngleScanVolumeConfig volume)
    {
        var (across, up) = (volume.HorizontalViewAngle, volume.VerticalViewAngle);
        foreach (var distance in (float[])[volume.AvailableDistance.X, volume.AvailableDistance.Y])
        {
            for (var i = 0; i < ArcSteps; i++)
            {
                // Fractions of the half angle, from -1 to 1: with 36 steps, the first runs from -1
                // to about -0.94 and the last from about 0.94 to 1.
                var (from, to) = (2f * i / ArcSteps - 1, 2f * (i + 1) / ArcSteps - 1);
                Lines.Add(PointAt(from * across, 0, distance), PointAt(to * across, 0, distance), VolumeColor);
                foreach (var side in (float[])[-1, 1])
                {
                    Lines.Add(PointAt(from * across, side * up, distance), PointAt(to * across, side * up, distance), VolumeColor);
                    Lines.Add(PointAt(side * across, from * up, distance), PointAt(side * across, to * up, distance), VolumeColor);
                }
            }
        }

        var (near, far) = (volume.AvailableDistance.X, volume.AvailableDistance.Y);
        foreach (var yaw in (float[])[-across, across])
            foreach (var pitch in (float[])[-up, up])
                Lines.Add(PointAt(yaw, pitch, near), PointAt(yaw, pitch, far), VolumeColor);

        Vector3 PointAt(float yaw, float pitch, float distance)
        {
            var forward = volume.LookBehind ? -Unit.Body.Forward : Unit.Body.Forward;
            // The yaw and pitch turn applies before the look rotation, so both angles count from
            // the body's forward: 0 and 0 give a point straight ahead.
            var turn = Rotations.Look(forward) * Rotations.Euler(pitch, yaw, 0);
            return Unit.Body.ColliderCenter + turn.Forward() * distance;
        }
    }

    private void DrawTubes(MeshScanVolumeConfig config)
    {
        // One volume serves all directions. Near and Far return the latest placement, so the lines
        // of one direction must be added before the next RotateMeshVertex.
        var volume = config.GetSearchVolumeMesh();
        var segments = config.EllipseSegments;
        foreach (var direction in Enum.GetValues<SearchDirection>())
        {
            if ((config.Direction & direction) == 0) continue;
            var body = Unit.Body.Transform;
            volume.RotateMeshVertex(Rotations.Look(body.DetDirection(direction), body.Up), Unit.Body.ColliderCenter);
            for (var i = 0; i < segments; i++)
            {
                // Wraps round to close the ring: with 8 segments, corner 7 joins corner 0.
                var next = (i + 1) % segments;
                Lines.Add(volume.Near(i), volume.Near(next), VolumeColor);
                Lines.Add(volume.Far(i), volume.Far(next), VolumeColor);
                Lines.Add(volume.Near(i), volume.Far(i), VolumeColor);
            }
        }
    }
}
