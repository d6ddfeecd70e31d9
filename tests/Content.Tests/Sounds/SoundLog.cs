using Arena.Engine.Audio;
using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Tests.Sounds;

/// <summary>Tells which effects a world has played, although their clips are never made in a test.</summary>
internal sealed class SoundLog(World world)
{
    private readonly List<AudioSource> _sources = [];
    private SoundsManager? _manager;

    /// <summary>The keys of the effects played since the last call.</summary>
    public List<string> Take()
    {
        _sources.Clear();
        (_manager ??= world.Objects.Find<SoundsManager>())?.Object.GetAll(_sources);
        List<string> keys = [.. _sources.Where(source => source.Clip is not null).Select(source => source.Object.Name)];
        foreach (var source in _sources) source.Clip = null;
        return keys;
    }
}
