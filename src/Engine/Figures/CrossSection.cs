namespace Arena.Engine.Figures;

/// <summary>One cross-section of a tube: half its width, and its depth to the front and to the back.</summary>
public record struct CrossSection(Vector3 Centre, float Width, float Front, float Back)
{
    public CrossSection(Vector3 centre, float radius) : this(centre, radius, radius, radius)
    {
    }

    /// <summary>Directions of width and front.</summary>
    public Vector3 Side { get; set; } = Vector3.UnitX;
    public Vector3 Ahead { get; set; } = Vector3.UnitZ;

    /// <summary>2 is an ellipse; more makes it squarer.</summary>
    public float Squareness { get; set; } = 2;

    /// <summary>Place along the limb, for weights and costumes.</summary>
    public float Mark { get; set; }

    /// <summary>Wider towards the front.</summary>
    public float Taper { get; set; }

    /// <summary>Every other point farther out, the rest farther in.</summary>
    public float Pleats { get; set; }

    /// <summary>Every other point moved along the tube.</summary>
    public float Zigzag { get; set; }

    /// <summary>The ring drawn together to close the tube.</summary>
    public readonly CrossSection Closed(float share = 0.05f) =>
        this with { Width = Width * share, Front = Front * share, Back = Back * share };

    internal readonly bool IsTip => Width < 0.007f && Front < 0.007f;

    internal readonly Vector3 Point(int index, int segments)
    {
        var (sin, cos) = MathF.SinCos(-MathF.PI + 2 * MathF.PI * index / segments);
        var x = Bulge(sin) * Width;
        var z = Bulge(cos) * (cos > 0 ? Front : Back);
        var alternate = index % 2 == 0 ? 1 : -1;
        x *= 1 + Taper * z / MathF.Max(0.001f, Front);
        var pleat = 1 + Pleats * alternate;
        return Centre + (Side * x + Ahead * z) * pleat + Vector3.Cross(Ahead, Side) * (Zigzag * alternate);
    }

    private readonly float Bulge(float value) => MathF.CopySign(MathF.Pow(MathF.Abs(value), 2 / Squareness), value);
}
