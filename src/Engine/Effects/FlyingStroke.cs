namespace Arena.Engine.Effects;

/// <summary>A stroke behind something fast: bullets, missiles. It never reaches back behind the muzzle.</summary>
public sealed class FlyingStroke : DrawnEffect, ILateUpdate
{
    /// <summary>Seen from a metre. A missile that passes the eye would cover the picture otherwise.</summary>
    private const float MostWidth = 0.06f;

    // Null until its first frame: a pooled object is moved to the muzzle after it is switched on.
    private Vector3? _last;
    private Vector3 _direction;
    private float _flown;

    public FlyingStrokeLook Look { get; set; } = new();

    public void LateUpdate(float deltaTime)
    {
        var step = Transform.Position - (_last ?? Transform.Position);
        _last = Transform.Position;
        _flown += step.Length();
        if (step.NormalizedOrZero() is var direction && direction != Vector3.Zero) _direction = direction;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        (_last, _direction, _flown) = (null, Transform.Forward, 0);
    }

    protected internal override void Draw(EffectCanvas canvas)
    {
        var head = Transform.Position;
        var tail = head - _direction * MathF.Min(_flown, Look.Length);
        var size = MathF.Min(1, Vectors.DistanceToLine(canvas.Eye, tail, head) * MostWidth / Look.Width);
        var width = canvas.AtLeast(head, Look.Width * size, Look.FewestPixels);
        var ink = canvas.InkAt(head) * 0.7f;
        canvas.Line(tail, head + _direction * ink * 2, 0, width + 2 * ink, Look.Ink);
        canvas.Line(tail, head, 0, width, Look.Outer);
        canvas.Line(Vector3.Lerp(tail, head, 0.45f), head, 0, width * 0.55f, Look.Inner);
        if (Look.Body is { } body) DrawBody(canvas, head, body, Look.Width * size, ink * size);
    }

    private void DrawBody(EffectCanvas canvas, Vector3 head, EffectColor body, float width, float ink)
    {
        var place = canvas.Along(head, _direction, width * 1.8f, width * 0.55f);
        canvas.Fill(FlatShapes.Drop, place, Look.Ink, grown: ink * 1.6f);
        canvas.Fill(FlatShapes.Drop, place, body);
        canvas.Fill(FlatShapes.Disc, canvas.Along(head + _direction * width, _direction, width * 0.6f, width * 0.42f), Look.Nose);
    }
}

public sealed record FlyingStrokeLook
{
    public float Length { get; init; } = 2;
    public float Width { get; init; } = 0.052f;
    public float FewestPixels { get; init; } = 4;
    public EffectColor Outer { get; init; } = EffectColor.FromHex(0xFF9A28);
    public EffectColor Inner { get; init; } = EffectColor.FromHex(0xFFFCEB);
    public EffectColor Ink { get; init; } = EffectColor.FromHex(0x140A1C);

    /// <summary>A missile has a body of this colour; a bullet is nothing but its stroke.</summary>
    public EffectColor? Body { get; init; }
    public EffectColor Nose { get; init; } = EffectColor.FromHex(0xFF3B3A);
}
