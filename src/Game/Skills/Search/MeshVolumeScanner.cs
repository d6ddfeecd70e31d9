namespace Arena.Game.Skills.Search;

/// <summary>Finds targets in a frustum ahead, to the left, to the right or behind, in this order. There is no other ranking.</summary>
public sealed class MeshVolumeScanner(MeshScanVolumeConfig config) : VolumeScanner
{
    private static readonly SearchDirection[] Directions =
        [SearchDirection.Forward, SearchDirection.Left, SearchDirection.Right, SearchDirection.Backward];

    private readonly SearchVolume _volume = config.GetSearchVolumeMesh();

    protected override void Scan(in Viewpoint from, List<ScannedPoint> points, List<int> inside)
    {
        foreach (var direction in Directions)
        {
            if ((config.Direction & direction) == 0) continue;
            _volume.RotateMeshVertex(Rotations.Look(from.Body.DetDirection(direction), from.Body.Up), from.Eye);
            for (var i = 0; i < points.Count; i++)
                if (!inside.Contains(i) && _volume.IsPointInVolume(points[i].Middle))
                    inside.Add(i);
        }
    }
}
