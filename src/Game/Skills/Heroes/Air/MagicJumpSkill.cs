/*
 * Carries the hero through take-off, flight and landing, one routine after the other. The movement
 * itself is done by one of two controllers on the hero's object, while the sequence only waits for
 * the same duration and keeps the hero turned to the target. Damage goes out on the animator's hit
 * event. Gravity and invulnerability are held by the skill's scope, the flight's own effects by a
 * child scope.
 */
using Arena.Game.Skills.Motion;

namespace Arena.Game.Skills.Heroes.Air;

/// <summary>A high jump that comes down on a target and hits everybody around the landing.</summary>
public sealed class MagicJumpSkill(IUnit unit, MagicJumpSkillModel data, IConfigProviderService configProvider)
    : AbstractActiveSkill<MagicJumpSkillModel>(unit, data, configProvider)
{
    /// <summary>
    /// Both controllers are required when the skill is constructed, even though a flight uses just
    /// one.
    /// </summary>
    private readonly ThrowController _throwController = unit.Body.Transform.Object.Require<ThrowController>();
    private readonly MagicJumpController _magicJump = unit.Body.Transform.Object.Require<MagicJumpController>();
    private IUnit? _unitTarget;

    protected override void OnUse()
    {
        _unitTarget = UnitSearcher.GetUnits() is [var first, ..] ? first : null;
        if (_unitTarget is null)
        {
            // Having no target counts as a completed use here, not as an interruption.
            SkillComplete();
            return;
        }

        TryInitTarget(_unitTarget);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        yield return BeginJump();
        yield return FlyProcess();
        yield return EndJump();
    }

    protected override void OnInterrupt() => Unit.Animator.InterruptToIdle();

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT) Unit.CombatManager.TrySendDamage(ConstructDamage(Data.LandAttack));
    }

    private IEnumerator BeginJump()
    {
        Scope.SuspendGravity(Unit);
        Scope.Hold(Unit, UnitAttributesUtility.Invulnerable);
        TurnTo(_unitTarget);
        using (Scope.Hold(Unit, UnitAttributesUtility.PreparingToJump)) yield return StartTrigger(Data.JumpBeginAnimation);
    }

    private IEnumerator FlyProcess()
    {
        // Lets collisions, flight attributes and the shadow return before the landing clip, while
        // the outer scope keeps its holds.
        var flight = Scope.CreateChild();
        flight.PassThroughUnits(Unit);
        flight.Hold(Unit, UnitAttributesUtility.InAir);
        flight.Hold(Unit, UnitAttributesUtility.FlyingUp);
        ShowShadow(false);
        flight.OnClose(() => ShowShadow(true));

        // Outside the scope on purpose: after an interruption the controller still brings the hero down.
        var duration = Unit.Animator.GetDuration(Data.FlyAnimation) * Data.FlyAnimationDurationMultiplier;
        // A target lost during the take-off turns the leap into a jump on the spot.
        if (_unitTarget.IsAlive()) _magicJump.Jump(_unitTarget.Body.Transform, Data.Flight, duration);
        else _throwController.Throw(Data.HeightCurve, duration, Data.MaxHeight, Body.Position, calculateStartLerp: false, null);

        Unit.Animator.SetTrigger(Data.FlyAnimation);
        // Waits by the clock, not for the clip: a clip of 1.2 seconds with a multiplier of 1.5
        // gives a flight of 1.8.
        for (var end = Now + duration; Now < end;)
        {
            TurnTo(_unitTarget);
            yield return null;
        }

        flight.Close();
    }

    private IEnumerator EndJump()
    {
        Unit.Animator.ShowEffect(Data.LandEffect, Unit.Animator.FootPosition);
        Unit.Animator.ShowDustEffectLand();
        yield return StartTrigger(Data.LandAnimation);
        SkillComplete();
    }

    private void ShowShadow(bool isShown)
    {
        // This also runs when the scope closes, by which time the hero or the shadow may be gone.
        if (Unit.IsAlive() && Unit.Shadow.IsAlive()) Unit.Shadow.Object.SetActive(isShown);
    }
}
