using System.Collections;
using Arena.Engine.Routines;
using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Interface.Kit;

/// <summary>Plays a sound whenever its object appears.</summary>
public sealed class SoundOnEnable(string sound) : Component
{
    private ISoundsManager? _sounds;

    public void Construct(ISoundsManager? sounds = null) => _sounds = sounds;

    protected override void OnEnabled() => StartRoutine(Play());

    /// <summary>A moment later: a window that opens again still has the items of its last visit, and destroys them only then.</summary>
    private IEnumerator Play()
    {
        yield return Wait.RealSeconds(0.03f);
        _sounds?.Play(sound);
    }
}
