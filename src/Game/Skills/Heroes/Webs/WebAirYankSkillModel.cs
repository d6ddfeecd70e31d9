namespace Arena.Game.Skills.Heroes.Webs;

public sealed class WebAirYankSkillModel : WebSkillModel
{
    /// <summary>Its clip has to call for the rope.</summary>
    public AnimatorTriggerInfo WebShootTrigger { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>The rope is let go so many seconds before the yank's animation ends.</summary>
    public float WebDespawnToFinalDelay { get; set; } = 0.3f;

    public AnimatorTriggerInfo YankTrigger { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>Taken on the ground. Its reactions decide what becomes of the enemy there.</summary>
    public DamageObject FallDamage { get; set; } = new();

    /// <summary>The fall takes as long as this animation.</summary>
    public AnimatorTriggerInfo EnemyFallTrigger { get; set; } = AnimatorTriggerInfo.None;

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<WebAirYankSkill>(unit, this);
}
