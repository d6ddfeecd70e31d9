using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Effects;

/// <summary>Plays a sound in the scene whenever its object appears.</summary>
internal sealed class SoundOnTheSpot(string sound) : Component
{
    private ISoundsManager _sounds = null!;

    public void Construct(ISoundsManager sounds) => _sounds = sounds;

    protected override void OnEnabled() => _sounds.PlaySFXAtPosition(sound, Transform.Position);
}
