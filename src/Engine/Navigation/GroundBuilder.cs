using Arena.Engine.Physics;
using Jitter2.Collision;

namespace Arena.Engine.Navigation;

/// <summary>Finds out where a unit can stand: looks down into every column, then asks whether there is room for a body.</summary>
internal sealed class GroundBuilder
{
    // A little wider than any unit, so that nobody has to squeeze.
    private const float Radius = 0.45f;
    private const float Height = 1.8f;
    private const float Step = 0.3f;
    private const float SteepestSlope = 46;

    private static readonly float FlattestWall = MathF.Cos(SteepestSlope * Angles.ToRadians);

    private readonly PhysicsWorld _physics;
    private readonly IReadOnlyList<NavigationZone> _zones;
    private readonly List<float> _heights = [];
    private readonly List<ushort> _zoneOfCell = [];
    private readonly RayHit[] _surfaces = new RayHit[64];
    private Collider[] _near = new Collider[64];

    private GroundBuilder(PhysicsWorld physics, IReadOnlyList<NavigationZone> zones)
    {
        _physics = physics;
        _zones = zones;
    }

    /// <param name="areaOfZone">What may be walked in each zone; the first one is all the ground that no zone lies on.</param>
    public static Ground Build(
        PhysicsWorld physics, Vector3 lowest, Vector3 highest, IReadOnlyList<NavigationZone> zones, NavigationArea[] areaOfZone)
    {
        var builder = new GroundBuilder(physics, zones);
        var width = (int)((highest.X - lowest.X) / Ground.CellSize);
        var depth = (int)((highest.Z - lowest.Z) / Ground.CellSize);
        var firstInColumn = new int[width * depth + 1];
        for (var column = 0; column < width * depth; column++)
        {
            firstInColumn[column] = builder._heights.Count;
            var x = lowest.X + (column % width + 0.5f) * Ground.CellSize;
            var z = lowest.Z + (column / width + 0.5f) * Ground.CellSize;
            builder.AddColumn(new(x, highest.Y, z), highest.Y - lowest.Y);
        }

        firstInColumn[^1] = builder._heights.Count;
        var highestStep = MathF.Max(Step, Ground.CellSize * MathF.Tan(SteepestSlope * Angles.ToRadians)) + 0.01f;
        return new(lowest, width, depth, firstInColumn, [.. builder._heights], [.. builder._zoneOfCell], areaOfZone, highestStep);
    }

    private void AddColumn(Vector3 top, float length)
    {
        var count = _physics.RayAll(top, -Vector3.UnitY, length, LayerMask.All, _surfaces);
        var above = float.MaxValue;
        for (var i = 0; i < count; i++)
        {
            ref readonly var surface = ref _surfaces[i];
            if (!IsFixed(surface.Collider) || ZoneOf(surface.Collider) is not null) continue;

            // The floor inside a low step is covered by it, although a body would have room above.
            var isCovered = above - surface.Point.Y < Step;
            above = surface.Point.Y;
            if (isCovered || surface.Normal.Y < FlattestWall || !HasRoom(surface, out var zone)) continue;
            _heights.Add(surface.Point.Y);
            _zoneOfCell.Add((ushort)zone);
        }
    }

    private bool HasRoom(in RayHit surface, out int zone)
    {
        zone = ZoneAt(surface.Point);
        var lift = Step + 0.02f;
        var half = new Vector3(Radius, (Height - lift) / 2, Radius);
        var middle = surface.Point + new Vector3(0, lift + half.Y, 0);
        var near = _physics.Gather(new(middle - half, middle + half), LayerMask.All, Triggers.Ignore, ref _near);
        for (var i = 0; i < near; i++)
        {
            if (!IsFixed(_near[i]) || !IsInTheWay(_near[i], surface, lift, middle)) continue;
            if (ZoneOf(_near[i]) is not { } gate) return false;
            zone = IndexOf(gate);
        }

        return true;
    }

    /// <summary>
    /// Next to what stands upright the whole width counts, since a capsule's round foot would reach below a ledge;
    /// next to slopes only the capsule does, or they would wall themselves in.
    /// </summary>
    private static bool IsInTheWay(Collider other, in RayHit surface, float lift, Vector3 middle)
    {
        var turn = other.Body!.Handle.Orientation;
        var isUpright = turn.X * turn.X + turn.Z * turn.Z < 1e-4f;
        if (!isUpright) return other.Overlaps(SupportPrimitives.CreateCapsule(Radius, MathF.Max(0, (Height - Step) / 2 - Radius)), middle);

        var slope = MathF.Sqrt(MathF.Max(0, 1 - surface.Normal.Y * surface.Normal.Y)) / surface.Normal.Y;
        var foot = lift + Radius * slope;
        var cylinder = SupportPrimitives.CreateCylinder(Radius, MathF.Max(0.05f, (Height - foot) / 2));
        return other.Overlaps(cylinder, surface.Point + new Vector3(0, (foot + Height) / 2, 0));
    }

    private static bool IsFixed(Collider collider) => collider.Carrier is null;

    private static NavigationZone? ZoneOf(Collider collider) => collider.Object.Get<NavigationZone>();

    private int ZoneAt(Vector3 point)
    {
        for (var i = _zones.Count - 1; i >= 0; i--)
            if (_zones[i].Covers(point))
                return i + 1;
        return 0;
    }

    private int IndexOf(NavigationZone zone)
    {
        for (var i = 0; i < _zones.Count; i++)
            if (_zones[i] == zone)
                return i + 1;
        return 0;
    }
}
