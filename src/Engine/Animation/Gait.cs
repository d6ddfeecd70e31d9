namespace Arena.Engine.Animation;

/// <summary>One rhythm of steps.</summary>
public sealed class Gait
{
    /// <summary>Seconds for two steps.</summary>
    public required float Cycle { get; init; }

    /// <summary>Share of the cycle in which a foot is down.</summary>
    public required float Stand { get; init; }

    /// <summary>Distance of the feet from the middle, in leg lengths.</summary>
    public required float Width { get; init; }

    /// <summary>Height of the swinging foot, from leaving the floor to landing.</summary>
    public required float[] Lift { get; init; }

    /// <summary>Heel angle of the swinging foot, from leaving the floor to landing.</summary>
    public required float[] HeelUp { get; init; }
}
