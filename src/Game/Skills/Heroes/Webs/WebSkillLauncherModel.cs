using Arena.Game.Skills.Heroes.Webs.Throws;

namespace Arena.Game.Skills.Heroes.Webs;

/// <summary>The skills that it names must be among the unit's own to be chosen. Of each list the first available one wins.</summary>
public sealed class WebSkillLauncherModel : ActiveSkillModel
{
    /// <summary>Its clip has to call for the rope.</summary>
    public AnimatorTriggerInfo WebShootTrigger { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>A button that is neither released nor held after twice this time counts as held.</summary>
    public float WaitForContinueDuration { get; set; }

    /// <summary>Only its sound is used: it plays when the rope arrives.</summary>
    public DamageObject WebImpactDamage { get; set; } = new();

    /// <summary>Goes before all others, whatever the button does.</summary>
    public WebAirYankSkillModel? WebAirYankSkillModel { get; set; }

    // For a hold, the throws first.
    public IReadOnlyList<WebThrowSkillModel> WebThrowSkillModels { get; set; } = [];
    public IReadOnlyList<WebYankSkillModel> WebYankSkillModels { get; set; } = [];

    // For a tap, one of the two lists at random. Fill both or neither.
    public IReadOnlyList<WebStrikeSkillModel> WebStrikeSkillModels { get; set; } = [];
    public IReadOnlyList<WebStrikeSkillModel> WebStrikeSkillModelsVariant2 { get; set; } = [];

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<WebSkillLauncher>(unit, this);
}
