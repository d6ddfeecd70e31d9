namespace Arena.Engine.Audio.Synthesis;

/// <summary>
/// A sound in the making: one channel that recipes fill, bend and lay on top of each other.
/// Every method works in place and hands the sound back, so a recipe reads from top to bottom.
/// </summary>
public sealed partial class Wave
{
    public const int Rate = Samples.Rate;

    public Wave(double seconds) => Data = new float[Math.Max(1, (int)(seconds * Rate))];

    public Wave(float[] data) => Data = data;

    public float[] Data { get; private set; }

    public double Seconds => (double)Data.Length / Rate;

    /// <summary>Lays another sound on top, later by some time; grows where that one lasts longer.</summary>
    public Wave Add(Wave layer, double gain = 1, double at = 0)
    {
        var start = (int)Math.Round(at * Rate);
        Grow(start + layer.Data.Length);
        Samples.Add(layer.Data, Data.AsSpan(start), (float)gain);
        return this;
    }

    public Wave Gain(double gain)
    {
        var factor = (float)gain;
        foreach (ref float sample in Data.AsSpan())
            sample *= factor;

        return this;
    }

    /// <summary>Brings the highest peak to 1, so that layers can be weighed against each other.</summary>
    public Wave Full() => Gain(1 / Math.Max(1e-9, Samples.Peak(Data)));

    /// <summary>Multiplies with another sound: noise that breathes with a pulse.</summary>
    public Wave Times(Wave other)
    {
        var length = Math.Min(Data.Length, other.Data.Length);
        for (var i = 0; i < length; i++)
            Data[i] *= other.Data[i];

        return this;
    }

    /// <summary>A second sound like this one, to be treated differently.</summary>
    public Wave Copy() => new([.. Data]);

    public Wave Extend(double seconds)
    {
        Grow(Data.Length + (int)(seconds * Rate));
        return this;
    }

    /// <summary>Drops the beginning: for loops whose filters must have settled before they are heard.</summary>
    public Wave From(double seconds)
    {
        Data = Data[(int)Math.Round(seconds * Rate)..];
        return this;
    }

    /// <summary>Folds the end over the beginning, so that the sound can go round without a seam.</summary>
    public Wave Loop(double overlap)
    {
        var fold = (int)(overlap * Rate);
        int length = Data.Length - fold;
        var round = Data[..length];
        for (var i = 0; i < fold; i++)
        {
            double x = (i + .5) / fold * Math.PI / 2;
            round[i] = (float)(round[i] * Math.Sin(x) + Data[length + i] * Math.Cos(x));
        }

        Data = round;
        return this;
    }

    private void Grow(int length)
    {
        if (length <= Data.Length) return;

        var longer = new float[length];
        Data.CopyTo(longer, 0);
        Data = longer;
    }
}
