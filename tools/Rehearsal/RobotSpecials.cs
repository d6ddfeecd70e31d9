using Arena.Content.Demonstrations;
using Arena.Engine.Input;
using Arena.Game.Combat.Senders;
using Arena.Game.Foundation.Input;
using Arena.Game.Skills;

namespace Arena.Rehearsal;

/// <summary>
/// The robot player's other buttons: the ultimate as soon as it is paid for, a weapon when he stands at one, and otherwise one special
/// after the other, tapped and held.
/// </summary>
internal sealed class RobotSpecials(World world, ScriptedInput input, AttackPowerSettings power)
{
    private const float TapTime = 0.05f, HoldTime = 0.45f, TapInterval = 0.3f;
    private const float SecondsBetweenSpecials = 1.5f;
    private const float Range = 8;

    private static readonly ButtonPress[] Specials =
    [
        ButtonPress.Tap(Controls.Gadget), ButtonPress.Tap(Controls.Power, 3), ButtonPress.Hold(Controls.Gadget),
        ButtonPress.Hold(Controls.Power), ButtonPress.Hold(SkillFamilies.Attack),
    ];

    private static readonly ButtonPress[] Ultimates = [ButtonPress.Tap(SkillFamilies.Ultimate), ButtonPress.Hold(SkillFamilies.Ultimate)];
    private static readonly ButtonPress PickUp = ButtonPress.Tap(SkillFamilies.Interaction);

    public static IReadOnlyList<ButtonPress> All { get; } = [.. Specials, .. Ultimates];

    /// <summary>Without the taps that start other skills: those would cool on the same buttons.</summary>
    public static IReadOnlyList<ButtonPress> Held { get; } =
        [ButtonPress.Hold(Controls.Power), ButtonPress.Hold(Controls.Gadget), ButtonPress.Tap(SkillFamilies.Ultimate)];

    private ButtonPress? _press;
    private double _pressTime;
    private double _nextSpecial;
    private int _specialsUsed;

    /// <summary>Returns true while a finger is busy here.</summary>
    /// <param name="hero">Alive.</param>
    /// <param name="distance">To the nearest enemy.</param>
    /// <param name="isHasty">He doesn't wait until his hero is free.</param>
    public bool Act(IUnit hero, float distance, bool isHasty)
    {
        var now = world.Clock.Time;
        if (_press is null && (isHasty || hero.CanUseSkill)) (_press, _pressTime) = (Choose(hero, distance, isHasty), now);
        return Press(now);
    }

    /// <summary>Returns true while a finger is busy here.</summary>
    public bool Act(IUnit hero, float distance, RobotHabit habit)
    {
        var now = world.Clock.Time;
        if (_press is null && hero.CanUseSkill && distance < Range) (_press, _pressTime) = (Choose(hero, habit), now);
        return Press(now);
    }

    private bool Press(double now)
    {
        if (_press is not { } press) return false;
        var elapsed = now - _pressTime;
        if (press.IsHold ? elapsed < HoldTime : elapsed % TapInterval < TapTime) input.Hold(ScriptedButtons.KeyOf(press.Family));
        if (elapsed > (press.IsHold ? HoldTime : (press.Count - 1) * TapInterval + TapTime)) _press = null;
        return true;
    }

    private ButtonPress? Choose(IUnit hero, RobotHabit habit)
    {
        if (world.Clock.Time < _nextSpecial) return null;
        _nextSpecial = world.Clock.Time + habit.Pause;
        return NextReady(hero, habit.Specials);
    }

    private ButtonPress? Choose(IUnit hero, float distance, bool isHasty)
    {
        if (world.Clock.Time < _nextSpecial) return null;
        if (!isHasty && hero.CombatManager.ActiveSkills.ActiveSkill is { Family: not SkillFamilies.Attack }) return null;
        _nextSpecial = world.Clock.Time + SecondsBetweenSpecials;
        if (!hero.Weapons.IsEquipped && hero.Weapons.WeaponsAround.Count > 0 && Owns(hero, PickUp)) return PickUp;
        if (distance > Range) return null;
        if (isHasty && Specials[_specialsUsed++ % Specials.Length] is var press && Owns(hero, press)) return press;
        return NextReady(hero, Ultimates) ?? NextReady(hero, Specials);
    }

    /// <summary>The buttons show what is ready.</summary>
    private ButtonPress? NextReady(IUnit hero, IReadOnlyList<ButtonPress> presses)
    {
        for (var i = 0; i < presses.Count; i++)
            if (presses[_specialsUsed++ % presses.Count] is var press && IsReady(hero, press))
                return press;
        return null;
    }

    private bool IsReady(IUnit hero, ButtonPress press) => Owns(hero, press)
        && (press.Family != SkillFamilies.Ultimate || hero.State.AttackPower.Value >= power.AttackPowerForUltimate)
        && (press.Family == SkillFamilies.Attack || hero.CombatManager.ActiveSkills.AllSkills.All(skill =>
            skill.Family != press.Family || !skill.Enabled || skill.Cooldown <= 0));

    private static bool Owns(IUnit hero, ButtonPress press)
    {
        var skills = hero.CombatManager.ActiveSkills.AllSkills;
        for (var i = 0; i < skills.Count; i++)
        {
            var isOrdinaryAttack = press.Family == SkillFamilies.Attack && skills[i].UseTrigger != ButtonState.HOLD;
            if (skills[i].Enabled && skills[i].Family == press.Family && !isOrdinaryAttack) return true;
        }

        return false;
    }
}
