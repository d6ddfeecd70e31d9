namespace Arena.Engine.Effects;

public enum PieceFace
{
    /// <summary>Turned to the eye.</summary>
    Eye,

    /// <summary>On the floor.</summary>
    Floor,

    /// <summary>Stretched along its flight.</summary>
    Flight,

    /// <summary>A small solid box.</summary>
    Solid,
}

/// <summary>Where pieces fly from their middle.</summary>
public enum PieceSpray
{
    Anywhere,
    AlongFloor,

    /// <summary>Across the picture, as the eye sees it at birth.</summary>
    AcrossView,
}

/// <summary>One kind of piece inside an effect. Metres, seconds and turns; a share counts along the life of the piece.</summary>
public sealed record EffectPart
{
    public FlatShape Shape { get; init; } = FlatShapes.Disc;
    /// <summary>Written instead of the shape; one of them by chance.</summary>
    public string[]? Words { get; init; }

    public required EffectPaint Paint { get; init; }
    public PieceFace Face { get; init; }

    public int Count { get; init; } = 1;

    /// <summary>Born again as long as the effect lasts.</summary>
    public bool Repeats { get; init; }

    /// <summary>Before the first piece, and between one piece and the next.</summary>
    public float Delay { get; init; }
    public float Gap { get; init; }

    public float Life { get; init; } = 0.2f;
    public float LifeVary { get; init; }

    // Where it is born and flies to.

    public PieceSpray Spray { get; init; }

    /// <summary>Spread evenly round the circle instead of by chance.</summary>
    public bool IsEven { get; init; }

    /// <summary>Share of the circle that pieces use. The rest stays free below.</summary>
    public float Arc { get; init; } = 1;

    /// <summary>Share of the flight that follows the direction of the effect.</summary>
    public float Along { get; init; }

    /// <summary>Distance from the middle at birth.</summary>
    public float Start { get; init; }

    /// <summary>Radius and height of a cylinder in which pieces are born.</summary>
    public float Wide { get; init; }
    public float High { get; init; }

    public float Speed { get; init; }
    public float SpeedVary { get; init; }

    /// <summary>Speed upwards, whatever the direction.</summary>
    public float Lift { get; init; }
    public float Gravity { get; init; }
    public float Drag { get; init; }

    /// <summary>Speed kept when it bounces off the floor.</summary>
    public float Bounce { get; init; } = 0.35f;

    /// <summary>Stays where it is when the effect moves on.</summary>
    public bool StaysBehind { get; init; }

    /// <summary>After so many seconds it flies to the effect's home, if there is one.</summary>
    public float? HomeAfter { get; init; }

    /// <summary>What a piece turns into when it reaches home.</summary>
    public EffectPart? Arrival { get; init; }

    // How it looks.

    public float Size { get; init; } = 0.3f;
    public float SizeVary { get; init; }

    /// <summary>Length as a multiple of the size.</summary>
    public float Long { get; init; } = 1;

    /// <summary>Size at birth and at the end, as a share of the full one, which is reached after <see cref="Pop"/> seconds.</summary>
    public float From { get; init; } = 0.7f;
    public float To { get; init; } = 1;
    public float Pop { get; init; } = 0.034f;

    /// <summary>From this share of its life on the shape opens from inside. Below 0 it is born open.</summary>
    public float Opens { get; init; } = 1;

    /// <summary>From this share of its life on it breaks into dots.</summary>
    public float Fades { get; init; } = 1;

    /// <summary>Share that the dots cover before that.</summary>
    public float Cover { get; init; } = 1;

    /// <summary>Angle at birth in turns; none means any.</summary>
    public float? Turn { get; init; }

    /// <summary>Turns a second.</summary>
    public float Spin { get; init; }

    /// <summary>Keeps its head up, whatever its angle.</summary>
    public bool IsUpright { get; init; }

    /// <summary>Its angle turns it about its own axis, like a coin.</summary>
    public bool Flips { get; init; }

    /// <summary>Each piece has its own ink. Otherwise neighbours melt into one cloud with one outline.</summary>
    public bool IsApart { get; init; }

    /// <summary>Drawn so much nearer to the eye; below 0 behind the fighters.</summary>
    public float Near { get; init; }
}
