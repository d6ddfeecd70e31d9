using Arena.Game.Skills.Heroes.Melee;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Titan;

public static class GroundRules
{
    public static readonly SkillId Id = new("TitanGroundRules");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 300,
        OpenedBy = [],
        Buttons = [Tap(Controls.Power)],
        Name = new("Ground Rules", "Почва для разговора"),
        About = new("Slam the floor. Rule one: nobody stands.", "Ударь по полу. Правило первое: никто не стоит."),
        Icon = new Icon().Shade(Outline(1, -30, 12, -12, 12, -6, 20, 0, 11, 7, 21, 12, 12, 30, 12, 30, 26, -30, 26))
            .Main(Outline(1.5f, -8, -29, 8, -29, 8, -12, 19, -12, 0, 8, -19, -12, -8, -12)),
        Abilities = () => [Ability.Tap(Controls.Power, Model())],
        Demo = new() { Enemies = [new(0.3f, 2.1f), new(-1.6f, 1.6f), new(-1.4f, -1.4f)], Room = 1.15f },
    };

    private static SplashSkillModel Model() =>
        MeleeSkills.Slam("ground rules", cooldown: 7, radius: 2.8f, SlamEffects.Quake, Finisher(Move.FloorSlam, 12));
}
