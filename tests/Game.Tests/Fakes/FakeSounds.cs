/*
 * Records the keys of played sounds in order, whether or not Enabled is set; positions are
 * dropped, and StopAll empties the record.
 */
using Arena.Game.Foundation.Sounds;

namespace Arena.Game.Tests.Fakes;

public sealed class FakeSounds : ISoundsManager
{
    public List<string> Played { get; } = [];
    public bool Enabled { get; set; } = true;

    public void Play(string key) => Played.Add(key);
    public void Play(string key, Vector3 position) => Played.Add(key);
    public void StopAll() => Played.Clear();

    public void Mute()
    {
    }

    public void UnMute()
    {
    }
}
