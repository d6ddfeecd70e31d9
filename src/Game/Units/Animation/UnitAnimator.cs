/*
 * Turns clip events named after its methods into animator events for hit checks, and into sounds.
 * ListenToClips registers the handlers after those of the base class; Construct must have run
 * before a clip plays a sound.
 */
namespace Arena.Game.Units.Animation;

/// <summary>Adds the clip events of fighters: hit checks and sounds.</summary>
public sealed class UnitAnimator : AbstractUnitAnimator
{
    private ISoundsManager _sounds = null!;

    public void Construct(ISoundsManager sounds) => _sounds = sounds;

    public void Check4Hit() => AnimatorEvent(AnimatorEventsConfig.CHECK_FOR_HIT);
    public void Check4HitStart() => AnimatorEvent(AnimatorEventsConfig.CHECK_FOR_HIT_START);
    public void Check4HitStop() => AnimatorEvent(AnimatorEventsConfig.CHECK_FOR_HIT_END);
    /// <summary>
    /// Raises the same event as Check4HitStop, so a clip may use either name to close a check.
    /// </summary>
    public void Check4HitEnd() => AnimatorEvent(AnimatorEventsConfig.CHECK_FOR_HIT_END);
    public void PlaySFX(string sfxName) => _sounds.PlaySFXAtPosition(sfxName, Transform.Position + Vector3.UnitY);

    protected override void ListenToClips()
    {
        base.ListenToClips();
        Animator.Receive(nameof(Check4Hit), _ => Check4Hit());
        Animator.Receive(nameof(Check4HitStart), _ => Check4HitStart());
        Animator.Receive(nameof(Check4HitStop), _ => Check4HitStop());
        Animator.Receive(nameof(Check4HitEnd), _ => Check4HitEnd());
        Receive<string>(nameof(PlaySFX), PlaySFX);
    }
}
