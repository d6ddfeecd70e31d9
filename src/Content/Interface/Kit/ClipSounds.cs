using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Interface.Kit;

/// <summary>Lets the clips of its object play sounds, by their place in a list.</summary>
public sealed class ClipSounds(params string[] sounds) : Component
{
    private ISoundsManager? _sounds;

    public void Construct(ISoundsManager? manager = null) => _sounds = manager;

    public void PlaySound(int index) => _sounds?.Play(sounds[index]);
}
