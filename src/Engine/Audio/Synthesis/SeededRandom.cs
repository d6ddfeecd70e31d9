namespace Arena.Engine.Audio.Synthesis;

/// <summary>Repeatable chance: the same name gives the same sound on every machine.</summary>
public sealed class SeededRandom
{
    private uint _state;

    public SeededRandom(string name, int variant = 0)
    {
        Variant = variant;
        uint hash = 2166136261;
        foreach (var letter in name)
            hash = (hash ^ letter) * 16777619;

        _state = (hash ^ (uint)(variant * 0x9E3779B9)) | 1;
        for (var i = 0; i < 8; i++)
            Roll();
    }

    /// <summary>Which sibling is being made, for differences that are chosen rather than rolled.</summary>
    public int Variant { get; }

    public uint Roll()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return _state;
    }

    public double Between(double low, double high) => low + (high - low) * (Roll() / 4294967296.0);

    /// <summary>A value a little off the given one: what makes two variants siblings.</summary>
    public double Near(double value, double spread = .07) => value * Between(1 - spread, 1 + spread);

    /// <summary>A gain a little off the given one, by so many decibels at most: layers that are mixed anew for each variant.</summary>
    public double Mix(double gain, double decibels = 4) => gain * Math.Pow(10, Between(-decibels, decibels) / 20);
}
