/*
 * Plays four animation phases in a fixed order, while the damage comes from callbacks beside them:
 * WebImpact for the web and clip events for the blows. _hitNumber links the events of one use, so
 * it decides which damage a blow carries.
 */
using Arena.Game.Units.Webs;

namespace Arena.Game.Skills.Heroes.Finishers;

/// <summary>A web stops the victim; the hero flips over to him, strikes, and launches him.</summary>
public sealed class WebFlipStrikeSkill(
    IUnit unit, WebFlipStrikeSkillModel data, IWebSpawner webSpawner, IConfigProviderService configProvider)
    : AbstractWebFinisher<WebFlipStrikeSkillModel>(unit, data, webSpawner, configProvider)
{
    private int _hitNumber;

    protected override IEnumerator SkillSequence()
    {
        // The counter outlives a use; without the reset the first blow of the next one would carry
        // LaunchDamage.
        _hitNumber = 0;
        TurnToVictim();
        yield return Play(Data.ShootAnimation);
        Scope.Hold(Unit, UnitAttributesUtility.InAir);
        yield return Play(Data.PoolAnimation);
        yield return Jump(Data.JumpAnimation, gap: 0, height: 0);
        yield return Play(Data.EndAnimation);
        SkillComplete();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        base.AnimatorEventsListener(eventName);
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT)
            Strike(ConstructBlow(_hitNumber++ == 0 ? Data.StrikeDamage : Data.LaunchDamage));
    }

    protected override void WebImpact(int webNumber)
    {
        // Later webs have no effect, so the impact damage is dealt for web 0 alone.
        if (webNumber == 0) Catch(Data.WebImpactDamage);
    }
}
