namespace Arena.Game.Combat.Messages;

/// <summary>How one kind of message looks and flies. Ranges may be written in either order; each label draws its own value.</summary>
public sealed record MessageViewSettings
{
    /// <summary>Over the label's life.</summary>
    public Gradient TextColor { get; init; } = new((0, Color.White));

    /// <summary>With the value in place of {0}.</summary>
    public string MessageFormat { get; init; } = "{0}";

    /// <summary>In seconds.</summary>
    public Vector2 Lifetime { get; init; } = new(1, 1);

    /// <summary>At 0 and at 1 of its curve.</summary>
    public Vector2 Size { get; init; } = new(1, 1);

    /// <summary>In degrees, at the end.</summary>
    public Vector2 Rotation { get; init; }

    /// <summary>Two ranges: how far it travels along the hit, and how far up.</summary>
    public Vector4 MoveOffset { get; init; }

    /// <summary>Two ranges of degrees by which the way along the hit is turned; each label takes one of them.</summary>
    public Vector4 MoveHorizontalRotations { get; init; }

    public Curve SizeCurve { get; init; } = Curve.Linear((0, 0), (1, 1));
    public Curve MoveCurve { get; init; } = Curve.Linear((0, 0), (1, 1));
    public Curve RotateCurve { get; init; } = Curve.Linear((0, 0), (1, 1));
}
