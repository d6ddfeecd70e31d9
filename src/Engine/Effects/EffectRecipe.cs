namespace Arena.Engine.Effects;

/// <summary>An effect as data: kinds of pieces, drawn in this order.</summary>
public sealed class EffectRecipe
{
    private readonly EffectPart[] _parts;
    private readonly float _longestPart;

    public EffectRecipe(string name, params EffectPart[] parts)
    {
        Name = name;
        _parts = parts;
        foreach (var part in parts)
        {
            PieceCount += part.Count;
            _longestPart = MathF.Max(_longestPart, part.Delay + part.Gap * part.Count + part.Life * (1 + part.LifeVary));
        }
    }

    public string Name { get; }
    public ReadOnlySpan<EffectPart> Parts => _parts;
    public int PieceCount { get; }
    public EffectPace Pace { get; init; }

    /// <summary>For how many seconds repeated parts are born again.</summary>
    public float Lasts { get; init; }

    /// <summary>Seconds until the last piece is gone, unless it flies home.</summary>
    public float Length => Lasts + _longestPart;
}
