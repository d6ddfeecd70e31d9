namespace Arena.Engine.Figures;

/// <summary>What makes a body's outline its own besides its proportions. Factors of the average body unless said otherwise.</summary>
public sealed record FigureShape
{
    public float Jaw { get; init; } = 1;
    public float UpperArm { get; init; } = 1;
    public float Forearm { get; init; } = 1;

    /// <summary>The right forearm and fist against the left ones.</summary>
    public float RightForearm { get; init; } = 1;

    public float Thigh { get; init; } = 1;

    /// <summary>How wide the trousers are cut.</summary>
    public float Trousers { get; init; } = 1;

    /// <summary>How far gloves and boots flare at their upper ends.</summary>
    public float GloveFlare { get; init; } = 1.22f;
    public float BootFlare { get; init; } = 1.2f;

    /// <summary>Metres by which each sticks out.</summary>
    public float Belly { get; init; }
    public float Bust { get; init; }
    public float ToeCurl { get; init; }

    public Swatch Thumb { get; init; } = Swatch.Glove;
}
