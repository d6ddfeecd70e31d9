namespace Arena.Game.Skills.Heroes.Webs;

public sealed class WebYankSkillModel : WebSkillModel
{
    public AnimatorTriggerInfo YankBeginTrigger { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>The pull takes as long as this animation.</summary>
    public AnimatorTriggerInfo YankTrigger { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>Eases the enemy's way along world x. The other axes take the tweens' default; any other curve bends the way.</summary>
    public Curve YankCurve { get; set; } = Curve.OutQuad;

    /// <summary>Share of the pull after which the hero is free again.</summary>
    public float YankAnimationTimeScale { get; set; } = 0.9f;

    /// <summary>Sent when the pull starts.</summary>
    public DamageObject YankStun { get; set; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<WebYankSkill>(unit, this);
}
