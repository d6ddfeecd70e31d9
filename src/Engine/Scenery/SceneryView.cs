namespace Arena.Engine.Scenery;

/// <summary>What a camera sees of the ground plane: the wedge between the left and the right edge of its picture.</summary>
public readonly struct SceneryView
{
    /// <summary>Ink and wind reach a little beyond the corners of things.</summary>
    private const float Margin = 2;

    /// <summary>What hangs over the ground begins at this height.</summary>
    private const float HangingFrom = 4;

    private readonly Vector2 _eye;
    private readonly Vector2 _forward;
    private readonly Vector2 _fromLeft;
    private readonly Vector2 _fromRight;
    private readonly bool _seesAll;

    /// <param name="fieldOfView">Height of the picture in degrees.</param>
    public SceneryView(Vector3 eye, Quaternion turn, float fieldOfView, float aspect)
    {
        var half = HalfWidth(turn, fieldOfView, aspect) + Margin;
        _seesAll = half >= 90;
        _eye = new(eye.X, eye.Z);
        var bearing = Angles.BearingOf(turn.Forward());
        _forward = Flat(bearing);
        _fromLeft = Flat(bearing - half + 90);
        _fromRight = Flat(bearing + half - 90);
    }

    /// <summary>Whether an eye is so near to the border of a side, or beyond, that it would only stand in the way.</summary>
    public static bool IsBeyond(Vector3 eye, Side side) => Vector3.Dot(eye, side.Outward()) > ArenaScenery.HalfWidth - 0.3f;

    /// <summary>Whether an eye is up among lanterns and beams, and looks through those between it and the hero.</summary>
    public static bool IsAmongHanging(Vector3 eye) => eye.Y > HangingFrom;

    /// <summary>The groups of a mesh that may be in the picture.</summary>
    public SceneryGroups Of(SceneryMesh mesh)
    {
        if (_seesAll) return SceneryGroups.All;
        var seen = SceneryGroups.All;
        for (var group = 0; group < SceneryGroups.Count; group++)
        {
            var footprint = mesh.FootprintOf(group);
            if (IsBehind(footprint, _forward) || IsBehind(footprint, _fromLeft) || IsBehind(footprint, _fromRight))
                seen = seen.Without(group);
        }

        return seen;
    }

    private bool IsBehind(ReadOnlySpan<Vector2> points, Vector2 edge)
    {
        foreach (var point in points)
            if (Vector2.Dot(point - _eye, edge) > 0)
                return false;
        return true;
    }

    /// <summary>How far to the side the corners of the picture reach, in degrees. Looking steeply down they reach all around.</summary>
    private static float HalfWidth(Quaternion turn, float fieldOfView, float aspect)
    {
        const float everything = 180;
        var height = MathF.Tan(fieldOfView * Angles.ToRadians / 2);
        var forward = turn.Forward();
        var ahead = forward.Flat().NormalizedOrZero();
        if (ahead == Vector3.Zero) return everything;
        var half = 0f;
        for (var i = 0; i < 4; i++)
        {
            var corner = forward + turn.Right() * (((i & 1) * 2 - 1) * height * aspect) + turn.Up() * (((i & 2) - 1) * height);
            if (Vector3.Dot(corner, ahead) <= 0) return everything;
            half = MathF.Max(half, Vectors.Angle(ahead, corner.Flat()));
        }

        return half;
    }

    private static Vector2 Flat(float bearing)
    {
        var direction = Angles.DirectionOf(bearing);
        return new(direction.X, direction.Z);
    }
}
