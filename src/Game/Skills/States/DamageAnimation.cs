/*
 * Plays a clip and sends the damage to one preset target at each of its hit events, with no check
 * of distance.
 */
namespace Arena.Game.Skills.States;

public sealed record DamageAnimationSettings(IUnit Target, DamageObject Damage, AnimatorTriggerInfo AnimatorTrigger);

/// <summary>A blow that can't miss its target. It lands with each hit of the clip.</summary>
public sealed class DamageAnimation(IUnit unit) : AnimationState(unit), IPayloadState<DamageAnimationSettings>
{
    private DamageAnimationSettings _settings = null!;

    public void Enter(DamageAnimationSettings settings)
    {
        Listen();
        _settings = settings;
    }

    public override IEnumerator Play() => Play(_settings.AnimatorTrigger);

    protected override void OnEvent(string eventName)
    {
        // The skill hears of the event before the damage goes out; a clip with two hit events
        // sends it twice.
        base.OnEvent(eventName);
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT) Unit.CombatManager.SendDamage(_settings.Damage, [_settings.Target]);
    }
}
