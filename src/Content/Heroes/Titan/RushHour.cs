using Arena.Game.Skills.Heroes.Melee;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Titan;

public static class RushHour
{
    public static readonly SkillId Id = new("TitanRushHour");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 450,
        OpenedBy = [GroundRules.Skill],
        Buttons = [Tap(Controls.Gadget)],
        Name = new("Rush Hour", "Час пик"),
        About = new("Run. Everybody else should be elsewhere.", "Беги. Остальным лучше быть в другом месте."),
        Icon = new Icon().Accent(Box(-27, -18, 54, 34, 6)).Main(Box(-22, -12, 12, 11, 2)).Main(Box(-6, -12, 12, 11, 2))
            .Main(Box(10, -12, 13, 11, 2)).Shade(Circle(-14, 18, 8)).Shade(Circle(14, 18, 8)),
        Abilities = () => [Ability.Tap(Controls.Gadget, Model())],
        Demo = new() { Enemies = [new(0, 4.5f), new(1, 5.2f), new(-1.1f, 5.6f)] },
    };

    private static RageRunSkillModel Model() =>
        MeleeSkills.Charge("rush hour", cooldown: 7, Move.BullRunStart, Move.BullRun, Move.BullRunStop, damage: 26, width: 2);
}
