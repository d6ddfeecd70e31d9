/*
 * Checks sound effects, music and ambient sounds by playing them through the real managers in a
 * small world and then inspecting the audio sources. The helpers at the end build a manager on a
 * scene object, give it its dependencies and only then activate the object. The world, preferences
 * and config are fields, made anew for each test, so a switch thrown in one does not reach
 * another.
 */
using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Configuration.Assets;
using Arena.Engine.Audio;
using Arena.Engine.Storage;
using Arena.Game.Foundation.Sounds;

namespace Arena.Game.Tests.Foundation;

public class AudioTests
{
    private readonly World _world = new(new() { Seed = 4 });
    private readonly MemoryStore _preferences = new();
    private readonly GameConfig _config = new();

    /// <summary>
    /// Sounds need this switch as well as the manager's own, so it is on unless a test turns it
    /// off.
    /// </summary>
    public AudioTests() => _config.GameFeatures.IsSoundsEnabled = true;

    [Fact]
    public void A_sound_overlaps_itself_unless_it_may_not()
    {
        // The first sound may overlap itself, the second blocks its duplicates.
        var sounds = Sounds(new() { Key = "hit", Clips = [Clip("hit")] },
            new() { Key = "hum", Clips = [Clip("hum")], BlockDuplicates = true });
        for (var i = 0; i < 3; i++)
        {
            sounds.Play("hit", new(i, 0, 0));
            sounds.Play("hum");
            sounds.Play("nobody knows this");
        }

        // Three hits and one hum make four; the unknown key starts nothing and does not throw.
        Assert.Equal(4, _world.Mixer.PlayingCount);
        // The sources of one sound share an object, which stands where the last play put it, at x
        // = 2.
        Assert.Equal(new Vector3(2, 0, 0), Sources("hit")[0].Transform.Position);

        sounds.StopAll();
        sounds.Play("hit");
        // Still three: the new play takes over a stopped source and adds none.
        Assert.Equal(3, Sources("hit").Count);
    }

    [Fact]
    public void A_sound_without_a_place_is_not_heard_from_the_last_one()
    {
        var sounds = Sounds(new SoundSettings { Key = "aim", Clips = [Clip("aim")], Is3D = true });
        sounds.Play("aim", new(9, 0, 0));
        sounds.Play("aim");
        // The play with a position is fully spatial, the one without is flat, although both come
        // from a sound marked as 3D.
        Assert.Equal([1, 0], Sources("aim").Select(source => source.Placement.Blend));
    }

    [Fact]
    public void Every_sound_varies_in_its_own_way()
    {
        string[] keys = ["hit", "jump", "step"];
        var sounds = Sounds([.. keys.Select(key => new SoundSettings { Key = key, Clips = [Clip(key)], PitchRange = new(0.9f, 1.1f) })]);
        foreach (var key in keys) sounds.Play(key);
        // With a single clip to each sound, only the pitch can vary. Had the sounds drawn the same
        // random sequence, the three pitches would be equal.
        Assert.Equal(keys.Length, keys.Select(key => Sources(key)[0].Pitch).Distinct().Count());
    }

    [Fact]
    public void Switched_off_sounds_play_on_silently_and_new_ones_do_not_start()
    {
        var sounds = Sounds(new SoundSettings { Key = "hit", Clips = [Clip("hit")] });
        sounds.Play("hit");
        sounds.Enabled = false;
        sounds.Play("hit");
        // The second play added no source, while the one already running goes on muted.
        var source = Assert.Single(Sources("hit"));
        Assert.True(source.IsPlaying && source.IsMuted);

        _config.GameFeatures.IsSoundsEnabled = false;
        sounds.Enabled = true;
        // With the feature off in the config, Enabled reads false even right after it was set to
        // true, yet setting it still lifts the mute.
        Assert.False(sounds.Enabled || source.IsMuted);
    }

    [Fact]
    public void Music_fades_in_real_time_and_keeps_its_theme_when_there_is_no_other()
    {
        var (music, source) = Music();
        // Found in spite of its upper case. The two calls after it, an unknown theme and one
        // without a clip, must leave the lobby theme in place.
        music.Play("LOBBY");
        music.Play("unwritten");
        music.Play("no clip");
        _world.Clock.IsPaused = true;
        music.SetVolume(0.2f, 1);
        _world.Loop.StepFrames(30);
        // Thirty frames are half a second, so the volume is halfway from 1 to 0.2, at 0.6,
        // although the clock is paused.
        Assert.Equal(0.6f, source.Volume, 2);

        music.SetVolume(1, 0.5f);
        // Half a second is 30 frames; the extra one makes sure that the fade has ended.
        _world.Loop.StepFrames(31);
        Assert.Equal((1, "lobby"), (source.Volume, source.Clip!.Name));
    }

    /// <summary>Whoever shows an advertisement switches the manager off, and on again only if there was music before.</summary>
    [Fact]
    public void Music_is_silent_while_its_manager_is_switched_off()
    {
        var (music, source) = Music();
        music.Play("lobby");
        music.IsEnabled = false;
        Assert.True(source.IsMuted && source.IsPlaying);

        music.IsEnabled = true;
        Assert.False(source.IsMuted);

        music.Enabled = false;
        music.IsEnabled = false;
        // Turning Enabled on is enough to bring the music back, even though IsEnabled was set to
        // false in between.
        music.Enabled = true;
        Assert.False(source.IsMuted);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(3)]
    public void Ambient_sounds_never_repeat_themselves_if_they_need_not(int count)
    {
        var place = new SceneObject(_world, "harbour");
        var source = place.Add<AudioSource>();
        var clips = Enumerable.Range(0, count).Select(i => Clip($"{i}")).ToList();
        // A wait of 1 matches the 60 frames stepped between samples below, so each sample can
        // catch the next clip.
        place.Add<SoundsRandomContainer>(sounds => (sounds.IsLooping, sounds.RandomClips, sounds.RandomTime) = (true, clips, 1));
        place.SetActive(true);

        var heard = new List<string?>();
        for (var i = 0; i < 12; i++)
        {
            _world.Loop.StepFrames(60);
            heard.Add(source.Clip?.Name);
        }

        // Without clips the source has none, and the nulls are left out, which gives 0. With
        // three, twelve samples must bring up all of them.
        Assert.Equal(count, heard.OfType<string>().Distinct().Count());
        // Pairs each sample with the next one. A single clip has no choice but to repeat, so it is
        // exempt.
        if (count > 1) Assert.All(heard.Zip(heard.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
    }

    private SoundsManager Sounds(params List<SoundSettings> sounds)
    {
        var settings =
            new ConfigProviderService(new SaveLoadConfigService([new("SoundsDatabase", new SoundsDatabase { Sounds = sounds })]));
        var root = new SceneObject(_world, "sounds");
        var manager = root.Add<SoundsManager>();
        manager.Construct(settings, new GameFeaturesConfiguration(new Provider(_config)), _preferences);
        root.SetActive(true);
        return manager;
    }

    private (MusicManager Music, AudioSource Source) Music()
    {
        var root = new SceneObject(_world, "music");
        var source = root.Add<AudioSource>();
        var music = root.Add<MusicManager>(music => music.MusicItems = [new("lobby", Clip("lobby")), new("no clip", null)]);
        music.Construct(_preferences);
        root.SetActive(true);
        return (music, source);
    }

    /// <summary>
    /// Relies on a sound's sources sitting on one object that is named after its key.
    /// </summary>
    private List<AudioSource> Sources(string key)
    {
        var sources = new List<AudioSource>();
        _world.Objects.FindNamed(key)!.GetAll(sources);
        return sources;
    }

    private static SoundClip Clip(string name)
    {
        // Twenty seconds of silence at 44.1 kHz in one channel, longer than the twelve seconds of
        // the longest test, so no clip runs out on its own.
        var clip = new SoundClip(name, () => new short[20 * 44100]);
        clip.Make();
        return clip;
    }

    private sealed class Provider(GameConfig config) : IGameConfigProvider
    {
        public GameConfig Get() => config;
    }
}
