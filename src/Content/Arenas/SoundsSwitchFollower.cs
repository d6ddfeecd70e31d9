using Arena.Engine.Audio;
using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Arenas;

/// <summary>Mutes an audio source that the sounds manager does not own while the player has switched sounds off.</summary>
internal sealed class SoundsSwitchFollower(AudioSource source) : Component, IUpdate
{
    private ISoundsManager _sounds = null!;

    public void Construct(ISoundsManager sounds) => _sounds = sounds;

    public void Update(float deltaTime) => Follow();

    protected override void OnEnabled() => Follow();

    private void Follow() => source.IsMuted = !_sounds.Enabled;
}
