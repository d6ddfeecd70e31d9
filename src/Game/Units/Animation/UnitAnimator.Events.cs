/*
 * Receives the callbacks of animation clips and passes them on. ListenToClips registers a handler
 * for each callback name. AnimatorEvent is the hub: it tells the registered listeners first and
 * then switches the skin parts whose keys match. The Check4 methods feed fixed event names into
 * it, while sounds, attributes and effects bypass it.
 */
using Arena.Game.Cameras;
using Arena.Game.Foundation.Pools;

namespace Arena.Game.Units.Animation;

/// <summary>What clips call out, by the names of the methods here.</summary>
public sealed partial class UnitAnimator
{
    private event Action<string>? AnimationEvent;

    /// <summary>Parts of the skin that clips show and hide.</summary>
    public List<IAnimatorChildsSettings> BoneSettings { get; init; } = [];

    public void RegisterAnimatorEvent(Action<string> listener) => AnimationEvent += listener;
    public void UnregisterAnimatorEvent(Action<string> listener) => AnimationEvent -= listener;

    public void AnimatorEvent(string? eventName)
    {
        // Listeners also hear a null name, which no part is compared with.
        AnimationEvent?.Invoke(eventName!);
        if (eventName is null) return;
        foreach (var part in BoneSettings)
        {
            // The two tests are independent: a part with the same key for both is enabled and then
            // disabled by one event.
            if (part.EnableKey == eventName) part.Enable(_unit!);
            if (part.DisableKey == eventName) part.Disable(_unit!);
        }
    }

    public void Check4Hit() => AnimatorEvent(AnimatorEventsConfig.CHECK_FOR_HIT);
    public void Check4HitStart() => AnimatorEvent(AnimatorEventsConfig.CHECK_FOR_HIT_START);
    /// <summary>
    /// Stop and End send the same event, so a clip may call either.
    /// </summary>
    public void Check4HitStop() => AnimatorEvent(AnimatorEventsConfig.CHECK_FOR_HIT_END);
    public void Check4HitEnd() => AnimatorEvent(AnimatorEventsConfig.CHECK_FOR_HIT_END);

    public void PlaySFX(string sfxName) => _sounds.PlaySFXAtPosition(sfxName, Transform.Position + System.Numerics.Vector3.UnitY);
    public void ApplyUnitAttribute(string attributeName) => _unit?.State.Attributes.TryApply(new(attributeName));
    public void RemoveUnitAttribute(string attributeName) => _unit?.State.Attributes.TryRemove(new(attributeName));

    private void ListenToClips()
    {
        // Clips find these handlers by method name, so renaming a method here also changes the
        // name that clips have to call.
        Animator.Receive(nameof(AnimatorEvent), argument => AnimatorEvent((string?)argument));
        Animator.Receive(nameof(Check4Hit), _ => Check4Hit());
        Animator.Receive(nameof(Check4HitStart), _ => Check4HitStart());
        Animator.Receive(nameof(Check4HitStop), _ => Check4HitStop());
        Animator.Receive(nameof(Check4HitEnd), _ => Check4HitEnd());
        Receive<string>(nameof(PlaySFX), PlaySFX);
        Receive<string>(nameof(ApplyUnitAttribute), ApplyUnitAttribute);
        Receive<string>(nameof(RemoveUnitAttribute), RemoveUnitAttribute);
        Receive<EffectPreset>(nameof(PlayEffect), PlayEffect);
        Receive<GameEffectPreset>(nameof(PlayGameEffect), PlayGameEffect);
        Receive<string>(nameof(ShowHitEffect), ShowHitEffect);
        Animator.Receive(nameof(ShowDefendEffect), _ => ShowDefendEffect());
        Receive<int>(nameof(SetIdleClip), SetIdleClip);
        Receive<int>(nameof(Evasion), Evasion);
    }

    /// <summary>
    /// The argument must be exactly a T, as the cast converts nothing: a float sent to an int
    /// handler throws, and so does null. Handlers of reference types are passed the null.
    /// </summary>
    private void Receive<T>(string receiver, Action<T> handler) => Animator.Receive(receiver, argument => handler((T)argument!));
}
