namespace Arena.Engine.Figures;

/// <summary>
/// One point of a costume that is being painted: where it lies on the body, and its colour so far. Lengths are in metres
/// of the bind pose, on the head in sizes of the head.
/// </summary>
public struct CostumePoint(FigureSpec spec, BodyPart part, bool isRight, Expression face)
{
    // Edges are soft over about two texels; a head has more of them to the metre.
    private readonly float _softness = (part == BodyPart.Head ? 1.8f : 3) / spec.TextureSize;

    private readonly float _unit = part == BodyPart.Head ? 1 / spec.Proportions.Head : 1;
    private Vector3 _color;
    private Vector3 _point;

    public readonly FigureColors Colors => spec.Palette;
    public readonly BodyPart Part => part;
    public readonly Expression Face => face;

    /// <summary>Of the two limbs, the right one.</summary>
    public readonly bool IsRight => isRight;

    /// <summary>Width of the shoulders against the average body.</summary>
    public readonly float Shoulder => spec.Proportions.Shoulder;

    /// <summary>To the right of the middle of the body.</summary>
    public readonly float Across => _point.X * _unit;

    /// <summary>From the middle of the body to either side.</summary>
    public readonly float X => MathF.Abs(Across);

    /// <summary>Height above the floor; on the head above its joint.</summary>
    public readonly float Y => part == BodyPart.Head ? Along : _point.Y;

    /// <summary>On an arm the distance from the shoulder, on a foot from below the ankle to the toes.</summary>
    public float Along { get; private set; }

    /// <summary>Angle about the limb in radians: 0 is the front, positive is outwards.</summary>
    public float Around { get; private set; }

    public readonly bool IsFront => MathF.Abs(Around) < MathF.PI / 2;

    /// <summary>Angle from the outer side of a limb.</summary>
    public readonly float FromOutside
    {
        get
        {
            var angle = MathF.Abs(Around - MathF.PI / 2);
            return angle > MathF.PI ? 2 * MathF.PI - angle : angle;
        }
    }

    public readonly Color Color => new(_color.X, _color.Y, _color.Z);

    /// <summary>Covers all there is.</summary>
    public void Base(Color color) => _color = color.Rgb;

    /// <summary>Fills where the distance is negative, with an ink line along the edge.</summary>
    public void Fill(float distance, Color color, float border = 0.006f)
    {
        if (distance > border + _softness) return;
        var fill = color.Rgb;
        _color = Vector3.Lerp(_color, fill, Cover(distance));
        if (border > 0) _color = Vector3.Lerp(_color, Ink(fill), Cover(MathF.Abs(distance) - border / 2));
    }

    /// <summary>Draws a line where the distance is 0, in a darker kind of the colour below.</summary>
    public void Line(float distance, float width, float strength = 0.62f)
    {
        if (distance > width + _softness) return;
        _color = Vector3.Lerp(_color, Ink(_color), Cover(distance - width / 2) * strength);
    }

    internal void Move(Vector3 point, float around, float along)
    {
        _point = point;
        Around = around;
        Along = along;
    }

    private readonly float Cover(float distance) => Math.Clamp(0.5f - distance / _softness, 0, 1);

    private static Vector3 Ink(Vector3 color) => color * 0.22f + new Vector3(0.02f, 0.01f, 0.04f);
}
