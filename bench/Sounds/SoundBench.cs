using System.Diagnostics;
using Arena.Content.Sounds;
using Arena.Engine.Audio;

namespace Arena.Bench.Sounds;

/// <summary>What sound costs: making it while the game starts, and mixing it while the game runs. Then what it is worth.</summary>
public static class SoundBench
{
    private const int Seconds = 60;
    private const int Voices = 32;

    public static void Run()
    {
        SoundLibrary library = new();
        MakeAll(library);
        Figure.Print("sound.memory", library.Bytes / 1e6, "MB", 28);
        Mix("music", library, voices: 0, goal: 2);
        Mix("battle", library, Voices, goal: 10);
        HeardSound.Run();
    }

    private static void MakeAll(SoundLibrary library)
    {
        var watch = Stopwatch.StartNew();
        var all = library.Make(new ConsoleLogger());
        Figure.Print("sound.interfaceReady", Wait(() => library["ui.press"].All(clip => clip.IsReady)), "ms", 200);
        Figure.Print("sound.lobbyMusicReady", Wait(() => library.Lobby.IsReady), "ms", 700);
        all.Wait();
        Figure.Print("sound.allReady", watch.Elapsed.TotalMilliseconds, "ms", 2000);

        double Wait(Func<bool> isReady)
        {
            SpinWait.SpinUntil(isReady);
            return watch.Elapsed.TotalMilliseconds;
        }
    }

    private static void Mix(string name, SoundLibrary library, int voices, double goal)
    {
        Mixer mixer = new();
        mixer.Play(library.Battle, SpatialGain.Plain);

        // A battle has one wide voice, its ambience. The others are narrow, like its blows, but never end.
        if (voices > 0) mixer.Play(library[Sfx.PlaceCity][0], SpatialGain.Plain);
        var hum = new SoundClip("hum", () => [.. library[Sfx.PlaceCity][0].Data], isLoop: true);
        hum.Make();
        for (var i = 1; i < voices; i++) mixer.Play(hum, new(.02f, .01f, .95f + .002f * i));

        var pairs = new float[Samples.Rate / 100 * 2];
        for (var i = 0; i < Seconds * 100; i++) mixer.Read(pairs); // until everything is compiled for good
        var watch = Stopwatch.StartNew();
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Seconds * 100; i++) mixer.Read(pairs);
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        Figure.Print($"sound.mix.{name}.time", watch.Elapsed.TotalMilliseconds / Seconds, "ms/s", goal);
        Figure.Print($"sound.mix.{name}.garbage", garbage, "B", 0);
    }
}
