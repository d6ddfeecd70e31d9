using Arena.Game.Combat.CounterReactions;

namespace Arena.Game.Skills.Passive;

/// <summary>Lets a unit counter hits now and then, not each time.</summary>
public sealed class CounterReactionPassiveSkillModel : PassiveSkillModel
{
    public CounterReactionType ReactionType { get; set; }

    /// <summary>The unit has them as long as it has the skill.</summary>
    public List<UnitAttribute> InstantAttributes { get; set; } = [];

    /// <summary>The unit has them while it would counter the next hit: the counter reaction's rule asks for them.</summary>
    public List<UnitAttribute> TemporarryAttributes { get; set; } = [];

    /// <summary>Which hits count.</summary>
    public required CounterReactionLaunchCondition ConditionToTrigger { get; set; }

    /// <summary>Stronger hits are not answered.</summary>
    public int Priority { get; set; }

    /// <summary>In seconds.</summary>
    public float Cooldown { get; set; }

    /// <summary>So many counter reactions until the cooldown.</summary>
    public int LaunchesForCooldown { get; set; } = 1;

    /// <summary>So many counter reactions at all. 0 has no limit.</summary>
    public int LaunchesLimit { get; set; }

    /// <summary>So many hits are taken before one is answered.</summary>
    public int AttemptsQuantityForLaunch { get; set; }

    /// <summary>After so many seconds without a hit they are counted anew. 0 never forgets.</summary>
    public float ResetLaunchAttemptsDelay { get; set; }

    public override IPassiveSkill CreateSkill(IUnit unit) => new CounterReactionPassiveSkill(unit, this);
}
