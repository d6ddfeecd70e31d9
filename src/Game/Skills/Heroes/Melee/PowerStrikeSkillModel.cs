/*
 * Adds the settings of the bonus attack and creates the skill, passing Combo as a separate
 * argument, because the skill reads its attacks from there.
 */
using Arena.Game.Skills.Heroes.Combo;

namespace Arena.Game.Skills.Heroes.Melee;

public sealed class PowerStrikeSkillModel : AttackSkillModel
{
    /// <summary>Reach of the shock wave, between the colliders.</summary>
    public float BonusAttackRadius { get; set; }

    public DamageObject BonusAttack { get; set; } = new();
    public string BonusEffectUnderFeet { get; set; } = "";

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<PowerStrikeSkill>(unit, this, Combo);
}
