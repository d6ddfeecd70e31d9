using Arena.Game.Foundation.Input;
using Arena.Game.Skills.Search;

namespace Arena.Game.Skills;

public abstract class ActiveSkillModel : SkillModel
{
    public string SkillFamily { get; set; } = "";

    /// <summary>In seconds.</summary>
    public float Cooldown { get; set; }

    /// <summary>What a hit, or another skill, needs to interrupt this one. Its own hits have it too.</summary>
    public int BreakPriority { get; set; }

    public ButtonState UseButtonTrigger { get; set; }

    /// <summary>After a use that does not end a series.</summary>
    public float CooldownInAttacksSeries { get; set; }

    /// <summary>So many uses make a series.</summary>
    public int AttackSeriesCount { get; set; }

    public bool IsRange { get; set; }

    /// <summary>From how near to how far an enemy uses it.</summary>
    public Vector2 UsageRange { get; set; }

    /// <summary>Without one the skill is never available by the usual rule.</summary>
    public SearchUnitConfig? SearchConfig { get; set; }

    /// <summary>For skills that are written as a graph.</summary>
    public SkillContext? Context { get; set; }

    private protected override string Kind => "skill";

    /// <param name="unit">The owner.</param>
    /// <param name="container">Made for this skill alone. Have it create the skill, with the unit and the model as arguments.</param>
    public abstract IActiveSkill CreateSkill(IUnit unit, Container container);
}
