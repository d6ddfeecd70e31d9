namespace Arena.Game.Skills.Heroes.Melee;

public sealed class SplashSkillModel : ActiveSkillModel
{
    public bool IsInvulnerable { get; set; }

    /// <summary>Sent as it is, with the priority authored in it. Its trigger is the animation.</summary>
    public DamageObject SplashAttack { get; set; } = new();

    public string SplashEffectUnderFeet { get; set; } = "";

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<SplashSkill>(unit, this);
}
