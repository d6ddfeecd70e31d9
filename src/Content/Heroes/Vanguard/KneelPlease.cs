using Arena.Game.Skills.Heroes.Melee;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Vanguard;

public static class KneelPlease
{
    public static readonly SkillId Id = new("VanguardKneelPlease");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 500,
        OpenedBy = [ByTheBook.Skill, PardonMe.Skill],
        Buttons = [Hold(Controls.Power)],
        Name = new("Kneel, Please", "На колени, прошу"),
        About = new("Strike the ground. Everybody near you shows respect.", "Ударь в землю. Все вокруг проявят уважение."),
        Icon = new Icon().Accent(Outline(1.5f, -26, -14, -13, 0, 0, -22, 13, 0, 26, -14, 21, 18, -21, 18)).Main(Box(-22, 16, 44, 9, 2))
            .Flat(Circle(0, 6, 4.5f), 0xF2596D),
        Abilities = () => [Ability.Hold(Controls.Power, Model())],
        Demo = new() { Enemies = [new(0.3f, 2.1f), new(-1.6f, 1.6f), new(-1.4f, -1.4f)], Seconds = 3.6f },
    };

    /// <summary>They can be struck while they kneel.</summary>
    private static SplashSkillModel Model() => MeleeSkills.Slam(
        "kneel please", cooldown: 7, radius: 3.1f, SlamEffects.Crown,
        Heavy(Move.Genuflect, 24).Humbling());
}
