namespace Arena.Engine.Scenery;

/// <summary>
/// The recipe of a ground: colours laid over each other, the last on top. All sizes are metres, x to the east and z to the north.
/// The strength says how much of the colour below is covered.
/// </summary>
public sealed class GroundPaint
{
    internal List<GroundLayer> Layers { get; } = [];

    /// <summary>Covers everything.</summary>
    public void Fill(Paint paint) => Layers.Add(new FillLayer(new(paint.Value, 0)));

    /// <summary>Plates with joints, each a little lighter or darker than its neighbours.</summary>
    /// <param name="isShifted">Every other row starts half a plate later, like bricks.</param>
    /// <param name="jointShade">Brightness of the joints.</param>
    public void Slabs(float width, float depth, float joint, float unevenness = 0.05f, bool isShifted = false, float jointShade = 0.55f) =>
        Layers.Add(new SlabLayer(width, depth, joint, unevenness, isShifted, jointShade));

    public void Disc(float x, float z, float radius, Paint paint, float strength = 1) => Add(new DiscShape(x, z, radius), paint, strength);

    /// <summary>Around the middle of the place.</summary>
    public void Ring(float radius, float width, Paint paint, float strength = 1) => Add(new RingShape(radius, width), paint, strength);

    public void Rectangle(float x, float z, float width, float depth, Paint paint, float strength = 1) =>
        Add(new RectangleShape(x, z, width, depth), paint, strength);

    public void Frame(float x, float z, float width, float depth, float line, Paint paint, float strength = 1) =>
        Add(new FrameShape(new(x, z, width, depth), line), paint, strength);

    /// <summary>Slanted warning bars in a rectangle.</summary>
    public void Stripes(float x, float z, float width, float depth, float pitch, Paint paint, float strength = 1) =>
        Add(new StripesShape(new(x, z, width, depth), pitch), paint, strength);

    /// <summary>Lines from the middle outwards, evenly spread.</summary>
    public void Spokes(int count, float from, float to, float width, Paint paint, float strength = 1) =>
        Add(new SpokesShape(count, from, to, width), paint, strength);

    /// <summary>Fine dark cracks here and there.</summary>
    public void Cracks(float strength = 0.8f)
    {
        const int count = 18;
        const int bends = 5;
        var random = new RandomSource(3);
        for (var i = 0; i < count; i++)
        {
            var at = new Vector2(random.Value - 0.5f, random.Value - 0.5f) * (2 * ArenaScenery.HalfWidth - 1);
            var bearing = random.Value * MathF.Tau;
            for (var bend = 0; bend < bends; bend++)
            {
                bearing += (random.Value - 0.5f) * 1.6f;
                var (sin, cos) = MathF.SinCos(bearing);
                var next = at + new Vector2(cos, sin) * (0.15f + random.Value * 0.3f);
                Darken(new LineShape(at, next, 0.028f), 0.55f, strength);
                at = next;
            }
        }
    }

    private void Add<TShape>(TShape shape, Paint paint, float strength) where TShape : struct, IGroundShape =>
        Layers.Add(new ShapeLayer<TShape>(shape, new(paint.Value, 0), 0, strength));

    private void Darken<TShape>(TShape shape, float brightness, float strength) where TShape : struct, IGroundShape =>
        Layers.Add(new ShapeLayer<TShape>(shape, Vector4.Zero, brightness, strength));
}
