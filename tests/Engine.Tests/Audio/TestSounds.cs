using Arena.Engine.Audio;

namespace Arena.Engine.Tests.Audio;

internal static class TestSounds
{
    /// <summary>A steady level, so that gains can be read off the mix.</summary>
    public static SoundClip Steady(double seconds, float level = .5f, bool isLoop = false, string sound = "steady")
    {
        SoundClip clip = new("steady", () => [.. Enumerable.Repeat((short)(level * 32768), (int)(seconds * Samples.Rate))], isLoop)
        {
            Sound = sound,
        };
        clip.Make();
        return clip;
    }

    /// <summary>The next samples of one side.</summary>
    public static float[] Hear(this Mixer mixer, double seconds, int side = 0)
    {
        var pairs = new float[(int)(seconds * Samples.Rate) * 2];
        mixer.Read(pairs);
        return [.. pairs.Where((_, i) => i % 2 == side)];
    }
}
