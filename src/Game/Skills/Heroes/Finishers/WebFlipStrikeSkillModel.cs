using Arena.Game.Skills.States;

namespace Arena.Game.Skills.Heroes.Finishers;

public sealed class WebFlipStrikeSkillModel : ActiveSkillModel
{
    public required AnimatorTriggerInfo ShootAnimation { get; set; }

    /// <summary>The pull along the web.</summary>
    public required AnimatorTriggerInfo PoolAnimation { get; set; }

    /// <summary>The skill puts the position in.</summary>
    public required JumpAnimationSettings JumpAnimation { get; set; }

    public required AnimatorTriggerInfo EndAnimation { get; set; }
    public DamageObject WebImpactDamage { get; set; } = new();

    /// <summary>The first blow.</summary>
    public DamageObject StrikeDamage { get; set; } = new();

    /// <summary>Every later blow.</summary>
    public DamageObject LaunchDamage { get; set; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<WebFlipStrikeSkill>(unit, this);
}
