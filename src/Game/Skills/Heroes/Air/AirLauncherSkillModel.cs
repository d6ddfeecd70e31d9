using Arena.Game.Skills.Heroes.Combo;
using Arena.Game.Skills.States;

namespace Arena.Game.Skills.Heroes.Air;

public sealed class AirLauncherSkillModel : ActiveSkillModel
{
    /// <summary>Its damage takes the place of the launch hit when the hero dashes.</summary>
    public DashConfig DashConfig { get; set; } = new();

    /// <summary>Between the centres of the two bodies.</summary>
    public float MinDashDistance { get; set; }

    /// <summary>Only its first attack is used.</summary>
    public ComboModel AirLaunchCombo { get; set; } = new();

    /// <summary>Reach of the shock wave, between the colliders.</summary>
    public float BonusAttackRadius { get; set; }

    public DamageObject BonusAttack { get; set; } = new();
    public string BonusEffectUnderFeet { get; set; } = "";

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<AirLauncherSkill>(unit, this);
}
