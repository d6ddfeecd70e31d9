using Arena.Game.Cameras;
using Arena.Game.Foundation.Pools;

namespace Arena.Game.Units.Animation;

/// <summary>Receivers of clip events, which clips address by method name.</summary>
public abstract partial class AbstractUnitAnimator
{
    private event Action<string>? AnimationEvent;

    /// <summary>Parts of the skin that clips show and hide.</summary>
    public List<IAnimatorChildsSettings> BoneSettings { get; init; } = [];

    public void RegisterAnimatorEvent(Action<string> listener) => AnimationEvent += listener;
    public void UnregisterAnimatorEvent(Action<string> listener) => AnimationEvent -= listener;

    public void AnimatorEvent(string? eventName)
    {
        AnimationEvent?.Invoke(eventName!);
        if (eventName is null) return;
        foreach (var part in BoneSettings)
        {
            if (part.EnableKey == eventName) part.Enable(_unit!);
            if (part.DisableKey == eventName) part.Disable(_unit!);
        }
    }

    public void ApplyUnitAttribute(string attributeName) => _unit?.State.Attributes.TryApply(new(attributeName));
    public void RemoveUnitAttribute(string attributeName) => _unit?.State.Attributes.TryRemove(new(attributeName));

    protected virtual void ListenToClips()
    {
        Animator.Receive(nameof(AnimatorEvent), argument => AnimatorEvent((string?)argument));
        Receive<string>(nameof(ApplyUnitAttribute), ApplyUnitAttribute);
        Receive<string>(nameof(RemoveUnitAttribute), RemoveUnitAttribute);
        Receive<EffectPreset>(nameof(PlayEffect), PlayEffect);
        Receive<GameEffectPreset>(nameof(PlayGameEffect), PlayGameEffect);
        Receive<string>(nameof(ShowHitEffect), ShowHitEffect);
        Animator.Receive(nameof(ShowDefendEffect), _ => ShowDefendEffect());
        Receive<int>(nameof(SetIdleClip), SetIdleClip);
        Receive<int>(nameof(Evasion), Evasion);
    }

    protected void Receive<T>(string receiver, Action<T> handler) => Animator.Receive(receiver, argument => handler((T)argument!));
}
