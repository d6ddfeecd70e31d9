namespace Arena.Engine.Desktop.Interface;

/// <summary>What the renderer remembers about one graphic.</summary>
internal abstract class Sketch
{
    /// <summary>A picture may be shown this much larger or smaller than it was painted, for pulses and pressed buttons.</summary>
    private const float MostStretch = 1.15f;

    private Standing _last;
    private Vector2 _lastSize;

    /// <summary>The last frame in which nothing of it was missing.</summary>
    public long LastWhole { get; set; } = -1;

    /// <summary>It can be drawn with nothing missing.</summary>
    public abstract bool IsWhole { get; }

    protected Standing Standing { get; private set; }

    /// <summary>Size of what is shown, in canvas units.</summary>
    protected Vector2 Size { get; private set; }

    /// <summary>Neither moved nor changed its size since the last frame. Only then it is worth while to paint it exactly.</summary>
    protected bool IsResting { get; private set; }

    /// <summary>Once a frame: sees where the graphic is, and orders what has to be painted.</summary>
    public abstract void Prepare(in ShownGraphic shown, PaintingRoom room);

    /// <summary>Orders what the graphic will need when it is shown at rest.</summary>
    public virtual void OrderAhead(Graphic graphic, float scale, PaintingRoom room)
    {
    }

    /// <summary>Orders again what was lost while others were painted.</summary>
    public abstract void Keep(PaintingRoom room);

    public abstract void Draw(in ShownGraphic shown, in DrawingState state, InterfaceBatch batch);

    protected void Follow(in ShownGraphic shown, Vector2 corner, Vector2 size)
    {
        var standing = Standing.Of(shown, corner);
        IsResting = standing == _last && size == _lastSize;
        _last = standing;
        _lastSize = size;
        Size = size;
        Standing = IsResting ? standing.Settled() : standing;
    }

    /// <summary>Whether a picture will do for now; otherwise at which resolution to paint a new one.</summary>
    protected bool Suits(Painting? painting, in ShownGraphic shown, out float scale)
    {
        var canvas = shown.Canvas.Scale;
        var isScaled = MathF.Abs(Standing.Scale / canvas - 1) > 0.01f;
        scale = isScaled && IsResting ? Standing.Scale : canvas;
        if (painting is null) return false;
        if (!IsResting) return true;
        if (painting.Size != Size) return false;
        var stretch = Standing.Scale / painting.Scale;
        return isScaled ? stretch is < MostStretch and > 1 / MostStretch : painting.Scale == canvas;
    }

    /// <summary>A shadow lies beside its graphic by whole pixels, as that one does.</summary>
    protected Standing StandingOf(in ShownGraphic shown)
    {
        if (shown.Offset == Vector2.Zero) return Standing;
        var way = new Vector2(shown.Offset.X, -shown.Offset.Y) * shown.Canvas.Scale;
        return Standing with { Corner = Standing.Corner + (IsResting ? new(MathF.Round(way.X), MathF.Round(way.Y)) : way) };
    }

    protected static uint ColorOf(in ShownGraphic shown) =>
        InterfaceBatch.Pack(shown.Tint is { } tint ? tint.WithAlpha(tint.A * shown.Graphic.Color.A) : shown.Graphic.Color, shown.Alpha);
}
