using Arena.Game.Skills.Heroes.Melee;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Vanguard;

public static class PardonMe
{
    public static readonly SkillId Id = new("VanguardPardonMe");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 220,
        OpenedBy = [NotToday.Skill],
        Buttons = [Tap(Controls.Power)],
        Name = new("Pardon Me", "Позвольте пройти"),
        About = new("Charge behind the shield. Apologise later.", "Беги напролом, прикрывшись щитом. Извинишься потом."),
        Icon = new Icon().Main(NotToday.Crest(9, 0.85f)).Accent(Box(-30, -14, 17, 6, 2)).Accent(Box(-26, -2, 13, 6, 2))
            .Accent(Box(-22, 10, 13, 6, 2)),
        Abilities = () => [Ability.Tap(Controls.Power, Model())],
        Demo = new() { Enemies = [new(0, 4.5f), new(0.5f, 5.4f)], StillAt = 0.68f },
    };

    private static RageRunSkillModel Model()
    {
        var charge = MeleeSkills.Charge(
            "pardon me", cooldown: 7, Move.ShieldChargeStart, Move.ShieldCharge, Move.ShieldChargeStop, damage: 55, width: 1.5f);
        charge.LongAttack.Sounding(Sfx.HitMetal);
        return charge;
    }
}
