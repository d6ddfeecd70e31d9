/*
 * Plays a combo on one victim as a single sequence: it stops him, closes the gap by dash or slide,
 * then plays either one clip or each attack's own. Damage runs beside that sequence, as each hit
 * event of a clip sends the next attack in the list. The two share only the counter of hits sent
 * and the flag that mutes them during a dash.
 */
using Arena.Game.Skills.Heroes.Combo;
using Arena.Game.Skills.Search;
using Arena.Game.Skills.States;

namespace Arena.Game.Skills.Heroes.Finishers;

/// <summary>Closes in on the victim and beats him with a whole combo, without further presses.</summary>
public sealed class ContiniousAttacksSkill(IUnit unit, ContiniousAttacksSkillModel data, IConfigProviderService configProvider)
    : AbstractFinisher<ContiniousAttacksSkillModel>(unit, data, configProvider)
{
    /// <summary>Seconds after a single animation in which its missing hits may still come.</summary>
    private const float LongestWaitForHits = 0.5f;

    /// <summary>
    /// Also the index of the next attack, from 0 up to the number of attacks.
    /// </summary>
    private int _sendDamageQuantity;
    private bool _isDashPlaying;

    private ComboModel SelectedCombo => Data.Combo;

    private bool HasDamageLeft => _sendDamageQuantity < SelectedCombo.Attacks.Count;

    protected override IEnumerator SkillSequence()
    {
        (_sendDamageQuantity, _isDashPlaying) = (0, false);
        // His reactions and both units' pending triggers are cleared before the frame ends, so
        // that nothing left over plays into the approach. The reset above also clears a dash flag
        // left by an interrupted use.
        Victim.CombatManager.ReactionManager.InterruptAll();
        Victim.Animator.ResetAllTriggers();
        Unit.Animator.ResetAllTriggers();
        yield return Wait.EndOfFrame;

        TurnToVictim();
        var isFar = UnitUtils.DistanceBetweenColliders(Unit, Victim) > Data.DashMinimalDistance;
        // A gap of exactly the minimal distance still slides.
        yield return isFar && Data.Dash is { } dash ? Dash(dash) : Slide();
        yield return SelectedCombo.UseSingleAnimation ? PlaySingleAnimation() : PlayAttacks();
        SkillComplete();
    }

    /// <summary>The hit of a dash is the dash's own.</summary>
    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName != AnimatorEventsConfig.CHECK_FOR_HIT || _isDashPlaying || !HasDamageLeft) return;
        // The counter moves on before the check below, so only the last blow is marked: of three
        // attacks, the third takes index 2 and leaves the counter at 3. Further hit events are
        // ignored.
        var damage = ConstructDamage(SelectedCombo.Attacks[_sendDamageQuantity++]);
        if (!HasDamageLeft) damage.Data.Mark(DamageAttributesUtility.ComboFinished);
        Strike(damage);
    }

    private IEnumerator Dash(DashConfig dash)
    {
        _isDashPlaying = true;
        yield return States.Enter<DashState, DashConfig, DamageObject, IUnit>(dash, ConstructDamage(dash.Damage), Victim).Play();
        // Left at once, or it would answer the combo's hits too.
        States.Exit();
        _isDashPlaying = false;
    }

    private IEnumerator Slide()
    {
        // Measured from the victim's centre towards the hero: an offset of 1 and a radius of 0.5
        // put him 1.5 away.
        var offset = UnitUtils.DirectionTo(Victim, Unit, Data.SlideOffset + Victim.Body.Radius);
        var place = new TargetPositionProvider(Victim.Body.Transform).SetOffset(offset);
        yield return States.Enter<SlideToPositionState, ITargetPositionProvider, float>(place, Data.SlideDuration).Play();
        States.Exit();
    }

    private IEnumerator PlaySingleAnimation()
    {
        yield return Play(SelectedCombo.SingleAnimation ?? AnimatorTriggerInfo.None);
        // Ends as soon as the last hit is sent, and at once for an empty combo.
        for (var end = Now + LongestWaitForHits; HasDamageLeft && Now < end;) yield return null;
    }

    /// <summary>
    /// Only the clips follow this loop. Damage follows the counter, so a clip with two hit events
    /// uses up the next attack's damage as well.
    /// </summary>
    private IEnumerator PlayAttacks()
    {
        foreach (var attack in SelectedCombo.Attacks) yield return StartTrigger(attack.AttackTrigger);
    }
}
