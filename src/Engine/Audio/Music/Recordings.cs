using System.Collections.Concurrent;
using Arena.Engine.Audio.Synthesis;

namespace Arena.Engine.Audio.Music;

/// <summary>One note, at full level, and the gain that brings it back to how loud it was played.</summary>
public sealed record Recording(PackedSamples Samples, float Gain);

/// <summary>Every different note is played once and kept. Songs with the same band and tempo share theirs.</summary>
public sealed class Recordings
{
    private readonly ConcurrentDictionary<Take, Lazy<Recording>> _takes = new();

    public long Bytes => _takes.Values.Sum(take => (long)take.Value.Samples.Bytes);

    internal Recording Get(Take take) => _takes.GetOrAdd(take, static take => new Lazy<Recording>(() => Record(take))).Value;

    private static Recording Record(Take take)
    {
        const int fade = 200;
        SeededRandom dice = new(take.Musician + take.Pitch, take.Variant);
        var data = take.Instrument(dice, Pitch.Hertz(take.Pitch), take.Seconds, take.Force).High(24).Data;
        var peak = Samples.Peak(data);
        var end = Array.FindLastIndex(data, sample => Math.Abs(sample) > peak * .001f) + 1;
        for (var i = 0; i < Math.Min(end, fade); i++)
            data[end - 1 - i] *= (float)i / fade;

        return new(new(Samples.Narrow(new Wave(data[..end]).Full().Data)), peak);
    }

    internal readonly record struct Take(string Musician, Instrument Instrument, int Pitch, double Seconds, double Force, int Variant);
}
