using Arena.Game.Skills.States;

namespace Arena.Game.Skills.Heroes.Finishers;

public sealed class KneeFinishSkillModel : ActiveSkillModel
{
    public DamageObject WebImpactDamage { get; set; } = new();
    public DamageObject MainDamage { get; set; } = new();

    /// <summary>The shot and the wind-up.</summary>
    public required AnimatorTriggerInfo PrepareAnimation { get; set; }

    /// <summary>x is the gap to the victim, y the height of the hero's feet above the victim's head.</summary>
    public Vector3 JumpOffset { get; set; }

    /// <summary>The skill puts the position in.</summary>
    public required JumpAnimationSettings JumpAnimation { get; set; }

    public required AnimatorTriggerInfo AttackAnimation { get; set; }

    /// <summary>The way down takes as long as this animation.</summary>
    public required AnimatorTriggerInfo LandAnimation { get; set; }

    public required AnimatorTriggerInfo LandCompleteAnimation { get; set; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<KneeFinishSkill>(unit, this);
}
