using Arena.Game.Foundation.Input;
using Arena.Game.Skills.Passive;

namespace Arena.Content.Heroes;

/// <summary>One model that a hero has, with the rules for starting it. The factories set the model's family and trigger.</summary>
public abstract record Ability
{
    /// <summary>Starts as the button goes down: for launchers, and for buttons that have no hold.</summary>
    public static ActiveAbility Press(string family, ActiveSkillModel model) => On(family, ButtonState.PRESS, model);

    /// <summary>Starts when the button is let go, so that it can share the button with a hold.</summary>
    public static ActiveAbility Tap(string family, ActiveSkillModel model) => On(family, ButtonState.RELEASE, model);

    public static ActiveAbility Hold(string family, ActiveSkillModel model) => On(family, ButtonState.HOLD, model);

    /// <summary>On no button: a launcher of this family starts it.</summary>
    public static ActiveAbility Launched(string family, ActiveSkillModel model) =>
        On(family, ButtonState.None, model) with { IsOnButton = false };

    /// <summary>The ordinary attack. Every other button breaks it off, and so does a hold of its own.</summary>
    public static ActiveAbility Combo(ActiveSkillModel model) => Press(SkillFamilies.Attack, model) with
    {
        InterruptedBy =
        [
            SkillFamilies.Attack, Controls.Evade, Controls.Gadget, Controls.Power, SkillFamilies.Ultimate, SkillFamilies.Interaction,
        ],
    };

    /// <summary>Nothing breaks it off, but whatever is asked for meanwhile follows it.</summary>
    public static ActiveAbility Evade(ActiveSkillModel model) => Press(Controls.Evade, model) with
    {
        InterruptedBy = [],
        FollowedBy = [SkillFamilies.Attack, Controls.Gadget, Controls.Power, SkillFamilies.Ultimate],
    };

    public static PassiveAbility Passive(PassiveSkillModel model) => new(model);

    private static ActiveAbility On(string family, ButtonState trigger, ActiveSkillModel model)
    {
        model.SkillFamily = family;
        model.UseButtonTrigger = trigger;
        return new(model);
    }
}

public sealed record ActiveAbility(ActiveSkillModel Model) : Ability
{
    /// <summary>It stands in the usage order of its family, where skills further down the tree are tried first.</summary>
    public bool IsOnButton { get; init; } = true;

    /// <summary>This weapon gives the hero the skill for as long as he holds it. It is tried before all others of its family.</summary>
    public WeaponPreset? FromWeapon { get; init; }

    public bool IsFromWeapon => FromWeapon is not null;

    /// <summary>It is tried before the skills on sale, which would hide it, and never follows another skill.</summary>
    public bool IsOpener { get; init; }

    /// <summary>It alternates with the others on its button and trigger that say so, instead of hiding them.</summary>
    public bool TakesTurns { get; init; }

    /// <summary>The buttons that break it off.</summary>
    public IReadOnlyList<string> InterruptedBy { get; init; } = [Controls.Evade];

    /// <summary>
    /// The buttons whose skill is queued to follow it. By default that is the attack's if nothing breaks this skill off, and none
    /// otherwise: all buttons are silent while a press is queued, so the player could not dodge.
    /// </summary>
    public IReadOnlyList<string> FollowedBy
    {
        get => field ?? (InterruptedBy.Count == 0 ? [SkillFamilies.Attack] : []);
        init;
    }
}

/// <param name="Model">Works by itself.</param>
/// <param name="CounterReaction">What the hero does when that model makes him answer a hit.</param>
public sealed record PassiveAbility(PassiveSkillModel Model, UnitCounterReactionConfig? CounterReaction = null) : Ability;
