using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Interface.Kit;

/// <summary>Plays a sound whenever its object appears.</summary>
public sealed class SoundOnEnable(string sound) : Component
{
    private ISoundsManager? _sounds;

    public void Construct(ISoundsManager? sounds = null) => _sounds = sounds;

    protected override void OnEnabled() => _sounds?.Play(sound);
}
