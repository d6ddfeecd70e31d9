/*
 * Writes effects and songs as WAV files with a line of measurements for each, or plays them
 * through the sound device. Run reads the command and a name, and passes on what it finds in the
 * catalogue or the library. Clips are made on demand: every path calls Make before it reads or
 * mixes them.
 */
using System.Globalization;
using Arena.Content.Sounds;
using Arena.Engine.Audio;
using Arena.Engine.Audio.Synthesis;
using Arena.Engine.Desktop.Audio;
using Arena.Engine.Logging;

namespace Arena.Gallery;

/// <summary>Writes sounds as files to listen to, or plays them.</summary>
public static class SoundGallery
{
    private const string Usage = """
        sound effects [START OF A NAME]   each variant as a file, with what was measured
        sound music [NAME]                each song once through, with all musicians
        sound play NAME [SECONDS]         the effect's variants in turns, or the song
        """;

    public static void Run(string[] args)
    {
        // An empty name is the start of every name, so effects and music without one write
        // everything. Play has to be given a name.
        var name = args.ElementAtOrDefault(1) ?? "";
        SoundLibrary library = new();
        switch (args.FirstOrDefault())
        {
            case "effects":
                foreach (var effect in Catalogue.All.Where(effect => effect.Key.StartsWith(name))) WriteEffect(effect, library[effect.Key]);
                break;
            case "music":
                foreach (var song in library.Songs.Where(song => song.Name.StartsWith(name))) WriteSong(song);
                break;
            case "play" when name != "":
                Play(library, name, args.Length > 2 ? int.Parse(args[2], CultureInfo.InvariantCulture) : 10);
                break;
            default:
                Console.Error.WriteLine(Usage);
                Environment.ExitCode = 1;
                break;
        }
    }

    private static void WriteEffect(Effect effect, SoundClip[] clips)
    {
        foreach (var clip in clips)
        {
            clip.Make();
            WavFile.Write($"gallery/sounds/{clip.Name}.wav", clip.Data, 1);
        }

        // The loudest sample of all variants, as a share of full scale. Samples are widened to int
        // first, because the absolute value of -32768 does not fit in 16 bits and would throw.
        var peak = clips.Max(clip => clip.Data.ToArray().Max(sample => Math.Abs((int)sample))) / 32768f;
        Report(effect.Key, clips.Average(clip => clip.Seconds), effect.Loudness, peak);
    }

    /// <summary>
    /// A song is mixed down by a Mixer of its own, without a device, and read in one go for its
    /// full length.
    /// </summary>
    private static void WriteSong(MusicClip song)
    {
        song.Make();
        Mixer mixer = new();
        mixer.Play(song, SpatialGain.Plain);
        // Two floats for each moment, left and right in turn; hence even places are left and odd
        // ones right below.
        var pairs = new float[(int)(song.Seconds * Samples.Rate) * 2];
        mixer.Read(pairs);
        WavFile.Write($"gallery/sounds/{song.Name}.wav", Samples.Narrow(pairs), 2);
        float[] left = [.. pairs.Where((_, i) => i % 2 == 0)];
        float[] right = [.. pairs.Where((_, i) => i % 2 == 1)];
        Report(song.Name, song.Seconds, Loudness.Mean(left, right), Samples.Peak(pairs));
    }

    /// <summary>
    /// The peak is given in decibels below full scale: 1 is 0.0 dB, 0.5 is -6.0 dB.
    /// </summary>
    private static void Report(string name, double seconds, double loudness, float peak) =>
        Console.WriteLine($"{name,-20}{seconds,8:0.00} s{loudness,8:0.0} LUFS    peak {20 * Math.Log10(peak):0.0} dB");

    private static void Play(SoundLibrary library, string name, int seconds)
    {
        Mixer mixer = new();
        using SoundDevice device = new(mixer, new ConsoleLogger());
        // A song must be named in full here; any other name is looked up as an effect, whose
        // variants are all taken.
        AudioClip[] clips = library.Songs.FirstOrDefault(song => song.Name == name) is { } song ? [song] : library[name];
        foreach (var clip in clips) clip.Make();
        // One turn is about a second; it ends early if the device is not open.
        for (var second = 0; second < seconds && device.IsOpen; second++)
        {
            // A looping clip is started once and left to run. Otherwise a variant starts each
            // second, in turns: of three, second 4 plays the one at index 1.
            if (second == 0 || !clips[0].IsLoop) mixer.Play(clips[second % clips.Length], SpatialGain.Plain);
            Thread.Sleep(1000);
        }
    }
}
