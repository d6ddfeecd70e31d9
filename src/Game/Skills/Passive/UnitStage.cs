using Arena.Game.Combat.CounterReactions;

namespace Arena.Game.Skills.Passive;

/// <summary>How a boss fights while its health is within a band.</summary>
public sealed class UnitStage
{
    /// <summary>Upper and lower end, from 1 to 0. Both are part of the band.</summary>
    public Vector2 HealthBorders { get; set; }

    /// <summary>Nothing keeps the unit's own.</summary>
    public IdleSettings? CustomMovement { get; set; }

    public AnimatorTriggerInfo EnableStageAnimation { get; set; } = AnimatorTriggerInfo.None;
    public ActiveSkillModel? TransitionSkill { get; set; }
    public List<ActiveSkillContainer> SkillsOnStage { get; set; } = [];
    public List<PassiveSkillModel> PassiveSkills { get; set; } = [];
    public UnitCounterReactionsConfig? CounterReactions { get; set; }

    public sealed record IdleSettings(int IdleDefault, int IdleSpecial, int MoveStyle);
}
