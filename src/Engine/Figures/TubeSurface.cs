namespace Arena.Engine.Figures;

/// <summary>The points of a tube, ring by ring. Each ring ends with its first point again, where the texture's edges meet.</summary>
internal sealed class TubeSurface
{
    private readonly Vector3[] _points;

    public TubeSurface(Tube tube, float coarseness = 0)
    {
        Tube = coarseness > 0 ? tube with { Segments = SegmentThinning.Count(tube, coarseness / 2) } : tube;
        (Rings, Heights) = RingThinning.Thin(tube.Rings, coarseness);
        _points = new Vector3[Rings.Length * Columns];
        for (var ring = 0; ring < Rings.Length; ring++)
            for (var column = 0; column < Columns; column++) _points[ring * Columns + column] = Raised(ring, column);
    }

    public Tube Tube { get; }
    public CrossSection[] Rings { get; }

    /// <summary>Share of the whole length at which each ring lies.</summary>
    public float[] Heights { get; }

    public int Columns => Tube.Segments + 1;

    public Vector3 this[int ring, int column] => _points[ring * Columns + column];

    private Vector3 Raised(int ring, int column)
    {
        var point = Rings[ring].Point(column, Tube.Segments);
        if (Tube.Relief is not { } relief) return point;
        var outward = point - Rings[ring].Centre;
        return outward.LengthSquared() > 1e-7f ? point + Vector3.Normalize(outward) * relief(point) : point;
    }
}
