/*
 * Makes the clips of all effects in the catalogue and measures their samples. Faults lists what is
 * wrong with one clip, and the test gathers these lists into a single message, so one run shows
 * all bad clips.
 */
using System.Collections.Concurrent;
using Arena.Content.Sounds;
using Arena.Engine.Audio;
using Arena.Engine.Audio.Synthesis;

namespace Arena.Content.Tests.Sounds;

public class EffectTests
{
    [Fact]
    public void Every_clip_is_as_loud_as_designed_and_clean()
    {
        // The jobs run in parallel and add to it at the same time, which a plain list does not
        // allow.
        ConcurrentBag<string> faults = [];
        Parallel.ForEach(Catalogue.All.SelectMany(effect => effect.Clips().Select(clip => (effect, clip))), job =>
        {
            job.clip.Make();
            foreach (var fault in Faults(job.effect, job.clip)) faults.Add($"{job.clip}: {fault}");
        });
        Assert.True(faults.IsEmpty, string.Join(Environment.NewLine, faults.Order()));
    }

    private static IEnumerable<string> Faults(Effect effect, SoundClip clip)
    {
        var samples = new float[clip.Data.Length];
        Samples.Widen(clip.Data, samples);
        var loudness = Loudness.Loudest(samples);
        if (Math.Abs(loudness - effect.Loudness) > .5) yield return $"{loudness:0.0} LUFS instead of {effect.Loudness}";
        if (Samples.Peak(samples) > .9f) yield return "clips";
        if (Math.Abs(samples.Average()) > .002) yield return "is off centre";
        if (!effect.IsLoop && Math.Abs(samples[0]) + Math.Abs(samples[^1]) > .01f) yield return "starts or ends with a click";
        // Playback jumps from the last sample to the first, so that jump may be no larger than the
        // largest one inside the clip.
        if (effect.IsLoop && Math.Abs(samples[0] - samples[^1]) > LargestStep(samples)) yield return "has a seam";
        if (effect.Key.StartsWith("hit.") && Attack(samples) > .012) yield return $"lands {Attack(samples):0.000} s late";
    }

    /// <summary>
    /// Pairs each sample with its successor: 0, 0.2, -0.1 gives steps of 0.2 and 0.3, hence 0.3.
    /// </summary>
    private static float LargestStep(float[] samples) => samples.Zip(samples.Skip(1), (a, b) => Math.Abs(a - b)).Max();

    /// <summary>Time until half of the peak.</summary>
    private static double Attack(float[] samples)
    {
        var half = Samples.Peak(samples) / 2;
        // The cast keeps the division from being cut to whole seconds.
        return Array.FindIndex(samples, sample => Math.Abs(sample) > half) / (double)Samples.Rate;
    }
}
