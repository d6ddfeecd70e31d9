namespace Arena.Engine.Effects;

/// <summary>A line through points of the world: webs, lasers, aim.</summary>
public sealed class LineDrawer : DrawnEffect
{
    private Vector3[] _points = new Vector3[2];
    private int _count;

    public ILineLook Look { get; set; } = new PlainLine();
    public float StartWidth { get; set; } = 0.02f;
    public float EndWidth { get; set; } = 0.02f;
    public float WidthMultiplier { get; set; } = 1;

    /// <summary>Multiplies the colours of the look; a low alpha leaves only dots.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>New points lie at the origin until they are set.</summary>
    public int PointCount
    {
        get => _count;
        set
        {
            value = Math.Max(0, value);
            if (value > _points.Length) Array.Resize(ref _points, Math.Max(value, _points.Length * 2));
            if (value > _count) Array.Clear(_points, _count, value - _count);
            _count = value;
        }
    }

    public Vector3 this[int index]
    {
        get => Points[index];
        set => _points.AsSpan(0, _count)[index] = value;
    }

    public ReadOnlySpan<Vector3> Points => _points.AsSpan(0, _count);

    /// <summary>Its far end, so that a burst at the target lies on top of the line that led there.</summary>
    public override Vector3 Middle => _count > 0 ? _points[_count - 1] : Transform.Position;

    public void SetPoints(Vector3 from, Vector3 to)
    {
        PointCount = 2;
        (_points[0], _points[1]) = (from, to);
    }

    protected internal override void Draw(EffectCanvas canvas)
    {
        if (_count < 2 || WidthMultiplier <= 0) return;
        Look.Draw(canvas, Points, StartWidth * WidthMultiplier, EndWidth * WidthMultiplier, Color);
    }
}
