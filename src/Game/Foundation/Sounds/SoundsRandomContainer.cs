using Arena.Engine.Audio;

namespace Arena.Game.Foundation.Sounds;

/// <summary>Now and then plays one of its clips from its place: a gull, a far train. Needs an audio source on its object.</summary>
public sealed class SoundsRandomContainer : Component
{
    private AudioSource _source = null!;
    private int _lastIndex;

    public bool IsLooping { get; set; }

    /// <summary>Without any it is silent.</summary>
    public IReadOnlyList<AudioClip> RandomClips { get; set; } = [];

    /// <summary>Seconds from one play to the next, as much less and as much more as the next two say.</summary>
    public float RandomTime { get; set; } = 1;

    public float MinRandomTime { get; set; }
    public float MaxRandomTime { get; set; }

    public float MinVolume { get; set; } = 1;
    public float MaxVolume { get; set; } = 1;
    public float MinPitch { get; set; } = 1;
    public float MaxPitch { get; set; } = 1;

    /// <summary>Seconds before it is heard, as much less and as much more as the next two say.</summary>
    public float PreDelay { get; set; }

    public float MinPreDelay { get; set; }
    public float MaxPreDelay { get; set; }

    protected override void OnCreated() => _source = Object.Require<AudioSource>();

    protected override void OnStart()
    {
        if (RandomClips.Count == 0) return;
        if (IsLooping) StartRoutine(PlayLoop());
        else PlayOnce();
    }

    private IEnumerator PlayLoop()
    {
        while (true)
        {
            PlayOnce();
            yield return Wait.RealSeconds(Around(RandomTime, MinRandomTime, MaxRandomTime));
        }
    }

    private void PlayOnce()
    {
        _lastIndex = PickOther(_lastIndex);
        _source.Volume = World.CosmeticRandom.Range(MinVolume, MaxVolume);
        _source.Pitch = World.CosmeticRandom.Range(MinPitch, MaxPitch);
        _source.Clip = RandomClips[_lastIndex];
        _source.Play(Math.Max(0, Around(PreDelay, MinPreDelay, MaxPreDelay)));
    }

    /// <summary>Never the same clip twice in a row, if there is another.</summary>
    private int PickOther(int last)
    {
        if (RandomClips.Count == 1) return 0;
        var index = World.CosmeticRandom.Range(0, RandomClips.Count - 1);
        return index < last ? index : index + 1;
    }

    private float Around(float middle, float less, float more) => World.CosmeticRandom.Range(middle - less, middle + more);
}
