namespace Arena.Engine.Effects;

public sealed record RibbonLook
{
    /// <summary>One solid crescent looks like a sword. Streaks of different length look like speed.</summary>
    internal static readonly Streak[] Streaks =
    [
        new(-0.44f, 0.62f, 0.26f, IsOuter: true),
        new(0.44f, 0.80f, 0.22f, IsOuter: true),
        new(-0.20f, 0.88f, 0.32f, IsOuter: false),
        new(0.14f, 1, 0.36f, IsOuter: false),
    ];

    public float Width { get; init; } = 0.15f;

    /// <summary>Seconds that the way stays to be seen.</summary>
    public float Memory { get; init; } = 0.1f;

    public EffectColor Outer { get; init; } = EffectColor.FromHex(0xFFA63A);
    public EffectColor Inner { get; init; } = EffectColor.FromHex(0xFFF6D6);
    public EffectColor Ink { get; init; } = EffectColor.FromHex(0x140A1C);
}

/// <summary>One stroke of the brush: its place across the ribbon, where it ends, and its thickness, as shares of the ribbon.</summary>
internal readonly record struct Streak(float Side, float End, float Thickness, bool IsOuter);
