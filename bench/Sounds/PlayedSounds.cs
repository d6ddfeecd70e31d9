using Arena.Content;
using Arena.Engine.Audio;
using Arena.Engine.Storage;
using Arena.Game.Foundation.Sounds;

namespace Arena.Bench.Sounds;

/// <summary>Plays single sounds as the game does, with whatever differs from one time to the next, and records them.</summary>
internal sealed class PlayedSounds
{
    private readonly ArenaGame _game =
        new(ArenaGame.CreateWorld(seed: 1, new MemoryLogger()), new MemoryStore(), new(typeof(PlayedSounds).Assembly));
    private readonly ISoundsManager _sounds;
    private readonly List<AudioSource> _sources = [];

    public PlayedSounds()
    {
        _game.Open();
        _game.Set.Sounds.Make(_game.World.Logger).Wait();
        _sounds = _game.Container.Resolve<ISoundsManager>();
    }

    /// <summary>By how many cents the sound is higher or lower than it was written.</summary>
    public double Detune(string key)
    {
        var heard = Play(key);
        _sources.Clear();
        _game.World.Objects.FindNamed(key)!.GetAll(_sources);
        var written = ((SoundClip)_sources[0].Clip!).Data.Trim((short)0);
        return 1200 * Math.Log2((double)written.Length / heard.Length);
    }

    /// <summary>What one play sends to the left loudspeaker, without the silence around it.</summary>
    public float[] Play(string key)
    {
        _sounds.Play(key);
        var (mixer, pairs, heard) = (_game.World.Mixer, new float[Samples.Block * 2], new List<float>());
        while (mixer.PlayingCount > 0) Read();
        Read(); // the limiter holds back one block
        return [.. heard.SkipWhile(static sample => sample == 0).Reverse().SkipWhile(static sample => sample == 0).Reverse()];

        void Read()
        {
            mixer.Read(pairs);
            for (var i = 0; i < pairs.Length; i += 2) heard.Add(pairs[i]);
        }
    }
}
