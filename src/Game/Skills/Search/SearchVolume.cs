namespace Arena.Game.Skills.Search;

/// <summary>
/// The frustum between two ellipses, as vertices with outward normals. It is built once and placed anew for each query.
/// </summary>
public sealed class SearchVolume
{
    private readonly Corner[] _corners;
    private readonly Corner[] _placed;
    private Vector3 _lowest;
    private Vector3 _highest;

    public SearchVolume(MeshScanVolumeConfig config)
    {
        var (segments, near, far) = (config.EllipseSegments, config.AvailableDistance.X, config.AvailableDistance.Y);
        _corners = new Corner[2 * segments + 2];
        _placed = new Corner[_corners.Length];
        _corners[0] = new(Vector3.UnitZ * near, -Vector3.UnitZ);
        _corners[1] = new(Vector3.UnitZ * far, Vector3.UnitZ);
        for (var i = 0; i < segments; i++)
        {
            Vector3 close = PointOf(config.CloseEllipse, i, segments, near), distant = PointOf(config.FarEllipse, i, segments, far);
            Vector3 nextClose = PointOf(config.CloseEllipse, i + 1, segments, near),
                nextDistant = PointOf(config.FarEllipse, i + 1, segments, far);
            _corners[i + 2] = new(close, TurnOut(-PlaneNormal(close, nextClose, distant), close, config.CloseEllipse));
            _corners[i + 2 + segments] = new(distant, TurnOut(PlaneNormal(distant, nextDistant, nextClose), distant, config.FarEllipse));
        }
    }

    /// <summary>A corner of the near end, where it was put last.</summary>
    public Vector3 Near(int index) => _placed[index + 2].Point;

    public Vector3 Far(int index) => _placed[index + 2 + (_placed.Length - 2) / 2].Point;

    /// <summary>Places the volume in the world, always starting from its unplaced shape.</summary>
    public void RotateMeshVertex(Quaternion rotation, Vector3 position)
    {
        _lowest = new(float.MaxValue);
        _highest = new(float.MinValue);
        for (var i = 0; i < _corners.Length; i++)
        {
            var point = position + Vector3.Transform(_corners[i].Point, rotation);
            _placed[i] = new(point, Vector3.Transform(_corners[i].Normal, rotation));
            _lowest = Vector3.Min(_lowest, point);
            _highest = Vector3.Max(_highest, point);
        }
    }

    /// <summary>Points on the ends and on corners are outside.</summary>
    public bool IsPointInVolume(Vector3 point)
    {
        if (Vector3.Clamp(point, _lowest, _highest) != point) return false;
        foreach (var corner in _placed)
            if (Vector3.Dot(corner.Normal, (corner.Point - point).NormalizedOrZero()) <= 0)
                return false;
        return true;
    }

    private static Vector3 PointOf(Vector2 ellipse, int index, int segments, float distance) =>
        MathUtilities.GetEllipsePoint(ellipse.X, ellipse.Y, 360f / segments * index) with { Z = distance };

    private static Vector3 PlaneNormal(Vector3 one, Vector3 two, Vector3 three) => Vector3.Cross(two - one, three - one).NormalizedOrZero();

    /// <summary>Turns a normal about the z axis onto the ellipse's own normal.</summary>
    private static Vector3 TurnOut(Vector3 normal, Vector3 point, Vector2 ellipse)
    {
        var outwards = MathUtilities.GetEllipseNormal(ellipse, new(point.X, point.Y)) * new Vector2(normal.X, normal.Y).Length();
        return new Vector3(outwards, normal.Z).NormalizedOrZero();
    }

    private readonly record struct Corner(Vector3 Point, Vector3 Normal);
}
