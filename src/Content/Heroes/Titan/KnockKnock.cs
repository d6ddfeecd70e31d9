using Arena.Game.Skills.Heroes.Melee;
using Arena.Game.Units.Animation;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Titan;

public static class KnockKnock
{
    public static readonly SkillId Id = new("TitanKnockKnock");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 550,
        OpenedBy = [GroundRules.Skill],
        Buttons = [Hold(Controls.Power)],
        Name = new("Knock Knock", "Тук-тук"),
        About = new("One enormous punch. Nobody asks who's there.", "Один огромный удар. «Кто там?» никто не спросит."),
        Icon = new Icon().Accent(Star(0, 0, 29, 10, 0.72f)).Main(Box(-17, -14, 34, 27, 8)).Ink(Box(-9, -13, 2.5f, 14))
            .Ink(Box(-1.2f, -13, 2.5f, 14)).Ink(Box(7, -13, 2.5f, 14)).Shade(Box(-17, 2, 24, 10, 5)),
        Abilities = () => [Ability.Hold(Controls.Power, Model())],
        Demo = new() { Enemies = [new(0, 2.3f)] },
    };

    private static PowerStrikeSkillModel Model()
    {
        // One clip delivers both hits.
        var bystanders = Finisher(Move.HugePunch, 15);
        bystanders.AttackTrigger = AnimatorTriggerInfo.None;
        var strike = MeleeSkills.PowerStrike("knock knock", cooldown: 7, Finisher(Move.HugePunch, 30)
            .Sounding(Sfx.HitCritical), bystanders);
        strike.BonusAttack = Finisher(Move.HugePunch, 12).Sounding(Sfx.HitGround);
        strike.BonusAttackRadius = 3.2f;
        strike.BonusEffectUnderFeet = SlamEffects.Aftershock.Name;
        return strike;
    }
}
