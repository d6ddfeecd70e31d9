namespace Arena.Engine.Audio;

/// <summary>
/// Turns bass, middle and treble up or down. A blow's weight, flesh and skin lie in one of these each,
/// so this mixes its layers anew for every play.
/// </summary>
internal struct Equalizer
{
    private const float BassBelow = 300, TrebleAbove = 1500;

    /// <summary>Peaks are made of bass, and the limiter presses down everything for a high one.</summary>
    private const float BassVariation = .6f;

    private static readonly float BassShare = Share(BassBelow);
    private static readonly float MiddleShare = Share(TrebleAbove);

    private readonly float _bass;
    private readonly float _middle;
    private readonly float _treble;
    private float _belowBass;
    private float _belowTreble;

    /// <param name="random">Draws the setting.</param>
    /// <param name="decibels">How far middle and treble may be off.</param>
    public Equalizer(RandomSource random, float decibels)
    {
        (_bass, _middle, _treble) = (Draw(decibels * BassVariation), Draw(decibels), Draw(decibels));

        float Draw(float most) => MathF.Pow(10, random.Range(-most, most) / 20);
    }

    public void Apply(Span<float> samples)
    {
        var (bass, middle) = (_belowBass, _belowTreble);
        foreach (ref var sample in samples)
        {
            bass += BassShare * (sample - bass);
            middle += MiddleShare * (sample - middle);
            sample = _bass * bass + _middle * (middle - bass) + _treble * (sample - middle);
        }

        (_belowBass, _belowTreble) = (bass, middle);
    }

    private static float Share(float hertz) => 1 - MathF.Exp(-MathF.Tau * hertz / Samples.Rate);
}
