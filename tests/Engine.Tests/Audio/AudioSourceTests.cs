/*
 * Checks an audio source as part of a scene: its state follows its object and the steps of the
 * world, and its sound is read from the mixer of that world. The object is activated in the
 * constructor, since a source on an inactive one does not play.
 */
using Arena.Engine.Audio;

namespace Arena.Engine.Tests.Audio;

public class AudioSourceTests
{
    private readonly TestWorld _test = new();
    private readonly SceneObject _object;
    private readonly AudioSource _source;

    public AudioSourceTests()
    {
        _object = new(_test.World, "radio");
        _source = _object.Add<AudioSource>(source => source.Clip = TestSounds.Steady(.5));
        _object.SetActive(true);
    }

    private Mixer Mixer => _test.World.Mixer;

    [Fact]
    public void Without_a_device_sounds_end_in_their_time()
    {
        _source.Play();
        // At sixty steps a second, 25 steps are 0.42 s of a clip of 0.5 s, and ten more pass its
        // end.
        _test.Step(25);
        Assert.True(_source.IsPlaying);
        _test.Step(10);
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void Muted_source_plays_on_silently()
    {
        _source.Play();
        _source.IsMuted = true;
        // The first stretch is thrown away, as the volume glides to its new value instead of
        // jumping.
        Mixer.Hear(.1);
        Assert.Equal(0, Mixer.Hear(.1).Max());
        Assert.True(_source.IsPlaying);
        _source.IsMuted = false;
        Mixer.Hear(.1);
        Assert.Equal(.5f, Mixer.Hear(.1).Max(), .01f);
    }

    [Fact]
    public void Sound_ends_with_its_object()
    {
        _source.Play();
        _object.SetActive(false);
        Assert.False(_source.IsPlaying);
        _source.Play();
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void Sound_is_heard_from_where_its_object_moves_to()
    {
        SceneObject head = new(_test.World, "head");
        head.Add<AudioListener>();
        head.SetActive(true);
        _source.Placement = new() { Blend = 1, MinDistance = 5, MaxDistance = 50 };
        _source.Play();
        // Both are moved after Play, so the sound must follow. The source ends up four units to
        // the left of the head, within MinDistance and therefore at full strength.
        head.Transform.Position = new(0, 0, 10);
        _object.Transform.Position = new(-4, 0, 10);
        // Stepping the world passes the new positions on to the mixer.
        _test.Step(2);
        Mixer.Hear(.02);
        Assert.True(Mixer.Hear(.02, side: 0).Max() > .5f);
        Assert.True(Mixer.Hear(.02, side: 1).Max() < .05f);
    }
}
