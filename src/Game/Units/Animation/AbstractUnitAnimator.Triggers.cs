/*
 * Turns combat and idle requests into animator parameters and triggers. Hits, defends, evasions
 * and stand-ups choose a clip variant, write it to an index parameter and then set the trigger
 * through ToggleTrigger, which first clears a pending SetWeapon trigger. SetTrigger hands trigger
 * and index to the animator together and returns the clip's duration, so that callers can wait for
 * it.
 */
using Arena.Game.Combat.Weapons;

namespace Arena.Game.Units.Animation;

public abstract partial class AbstractUnitAnimator
{
    /// <summary>
    /// Cleared by ResetAllTriggers. The idle style trigger is not among them; PlayIdle and
    /// SpecialIdle clear that one themselves.
    /// </summary>
    private static readonly string[] Triggers =
    [
        AnimatorUtility.HitTrigger, AnimatorUtility.DefendTrigger, AnimatorUtility.DefendTransitionTrigger, AnimatorUtility.EvasionTrigger,
        AnimatorUtility.DeathTrigger, AnimatorUtility.DeathTrigger2, AnimatorUtility.SetWeaponTrigger, AnimatorUtility.StandUpTrigger,
        AnimatorUtility.INTERRUPT_TRIGGER,
    ];

    public float GetDuration(AnimatorTriggerInfo trigger) =>
        trigger.IsEmpty ? 0 : GetDuration(trigger.ParameterName, trigger.ParameterValue);
    public float GetDuration(string trigger, int index) => Preset.GetDuration(trigger, index, World.Logger);
    public float SetTrigger(AnimatorTriggerInfo trigger) => trigger.IsEmpty ? 0 : SetTrigger(trigger.ParameterName, trigger.ParameterValue);

    public float SetTrigger(string trigger, int index)
    {
        // Has to come first, so that the duration returned belongs to the variant played. With
        // durations for 0 and 1, index 5 becomes 0 or 1 at random; a trigger without a pack keeps
        // its index.
        if (Preset.TriggerDurations.Find(trigger) is { } pack && pack.Find(index) is null) index = World.Random.Pick(pack.Durations).Index;
        Animator.ResetTrigger(AnimatorUtility.SetWeaponTrigger);
        Animator.SetTrigger(trigger, index);
        return GetDuration(trigger, index);
    }

    /// <summary>A weapon that is still to be raised or lowered would break off whatever comes after it.</summary>
    public void ToggleTrigger(string trigger)
    {
        Animator.ResetTrigger(AnimatorUtility.SetWeaponTrigger);
        Animator.SetTrigger(trigger);
    }

    public void ResetTrigger(int id) => Animator.ResetTrigger(id);
    public void ResetTrigger(string triggerKey) => Animator.ResetTrigger(triggerKey);

    public void ResetAllTriggers()
    {
        foreach (var trigger in Triggers) ResetTrigger(trigger);
    }

    public float TakeHit(int index)
    {
        index = OrAny(index, Preset.DefaultHits);
        Play(AnimatorUtility.HitTrigger, AnimatorUtility.HitTriggerIndex, index);
        return GetDuration(AnimatorUtility.HitTrigger, index);
    }

    public void Defend(bool enable, int index)
    {
        // Asking for the state it is already in would otherwise replay the transition, which plays
        // both on raising and on lowering the guard.
        if (Animator.Parameters.GetBoolean(AnimatorUtility.DefendTrigger) == enable) return;
        SetAnimatorBool(AnimatorUtility.DefendTrigger, enable);
        Play(AnimatorUtility.DefendTransitionTrigger, AnimatorUtility.DefendTriggerIndex, OrAny(index, Preset.DefaultDefends));
    }

    public int GetRandomDefence() => World.Random.Pick(Preset.DefaultDefends);

    public void Evasion(int index) =>
        Play(AnimatorUtility.EvasionTrigger, AnimatorUtility.EvasionTriggerIndex, OrAny(index, Preset.DefaultEvasions));

    public int GetRandomEvasion() => World.Random.Pick(Preset.DefaultEvasions);

    public void Death(bool enable, int index)
    {
        // The boolean holds the state and the trigger starts the fall, so disabling clears the
        // boolean without playing anything.
        SetAnimatorBool(AnimatorUtility.DeathTrigger, enable);
        Animator.Parameters.SetInteger(AnimatorUtility.DeathTriggerIndex, OrAny(index, Preset.DefaultDeaths));
        if (enable) ToggleTrigger(AnimatorUtility.DeathTrigger2);
    }

    public int StandUp(int index)
    {
        index = OrAny(index, Preset.DefaultStandUp);
        Play(AnimatorUtility.StandUpTrigger, AnimatorUtility.StandUpTriggerIndex, index);
        return index;
    }

    public void InterruptToIdle()
    {
        // The attribute is read only when IsAlive holds; otherwise the trigger is set without
        // looking at the unit's state.
        if (!_unit.IsAlive() || !_unit.State.Attributes.Has(UnitAttributesUtility.Dead)) ToggleTrigger(AnimatorUtility.INTERRUPT_TRIGGER);
    }

    public void SetWeaponType(WeaponEquipType type, bool startTrigger)
    {
        var index = type switch
        {
            WeaponEquipType.Right or WeaponEquipType.Left => 1,
            WeaponEquipType.TwoHanded => 2,
            _ => 0,
        };
        Animator.Parameters.SetInteger(AnimatorUtility.SetWeaponTriggerIndex, index);
        // Without the trigger only the parameter changes, and no raising or lowering is requested.
        if (startTrigger) ToggleTrigger(AnimatorUtility.SetWeaponTrigger);
    }

    internal float PlayIdle(int style)
    {
        ResetTrigger(AnimatorUtility.IdleStyleTrigger);
        return SetTrigger(AnimatorUtility.IdleStyleTrigger, style);
    }

    private void Play(string trigger, string indexParameter, int index)
    {
        // The index goes first, so that the variant is in place when the trigger fires.
        Animator.Parameters.SetInteger(indexParameter, index);
        ToggleTrigger(trigger);
    }

    /// <summary>
    /// Only negative values are replaced: -1 picks from the list, while 7 stays 7 even if the list
    /// lacks it.
    /// </summary>
    private int OrAny(int index, IReadOnlyList<int> usual) => index >= 0 ? index : World.Random.Pick(usual);
}
