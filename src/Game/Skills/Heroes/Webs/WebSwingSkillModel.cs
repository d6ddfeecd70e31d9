namespace Arena.Game.Skills.Heroes.Webs;

public sealed class WebSwingSkillModel : ActiveSkillModel
{
    /// <summary>Its root motion is the swing.</summary>
    public AnimatorTriggerInfo SwingTrigger { get; set; } = AnimatorTriggerInfo.None;

    public AnimatorTriggerInfo LandAnimation { get; set; } = AnimatorTriggerInfo.None;
    public DamageObject DamageObject { get; set; } = new();

    /// <summary>Share of the swing's animation after which the landing starts.</summary>
    public float SkillDurationScale { get; set; } = 0.8f;

    /// <summary>Where the web holds: ahead of the unit, and above it.</summary>
    public Vector2 WebConstraintOffset { get; set; } = new(3, 8);

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<WebSwingSkill>(unit, this);
}
