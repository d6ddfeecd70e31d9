namespace Arena.Engine.Effects;

/// <summary>One flat colour of a shape.</summary>
/// <param name="Outer">Share of the shape that it covers.</param>
/// <param name="Lift">How far it sits towards the light, in sizes of the piece: makes puffs and coins round.</param>
public readonly record struct Coat(EffectColor Tone, float Outer = 1, float Lift = 0)
{
    public Coat(int rgb, float outer = 1, float lift = 0) : this(EffectColor.FromHex(rgb), outer, lift)
    {
    }
}

/// <summary>Ink and the colours over it, the largest first. Solid pieces take three: lit, middle and shade.</summary>
/// <param name="edge">Width of the ink, as a multiple of the fighters' own.</param>
public sealed class EffectPaint(int ink, float edge, params Coat[] coats)
{
    public EffectPaint(int ink, float edge, int rgb) : this(ink, edge, new Coat(rgb))
    {
    }

    public EffectColor Ink { get; } = EffectColor.FromHex(ink);
    public float Edge => edge;
    public ReadOnlySpan<Coat> Coats => coats;
}
