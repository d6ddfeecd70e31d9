using Arena.Game.Skills.Heroes.Melee;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Comet;

public static class HotPursuit
{
    public static readonly SkillId Id = new("CometHotPursuit");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 240,
        OpenedBy = [SparksFly.Skill],
        Buttons = [Hold(Controls.Power)],
        Name = new("Hot Pursuit", "По горячим следам"),
        About = new(
            "Run through enemies instead of around them. Takes turns with Re-entry.",
            "Беги сквозь врагов, а не вокруг. Чередуется с «Входом в атмосферу»."),
        Icon = new Icon().Main(Outline(1.5f, -6, -20, 10, -22, 13, 0, 27, 6, 29, 17, -4, 17))
            .Accent(Flame(-17, -10, 1.1f).Turned(-70, new(-17, -10))).Flat(Flame(-18, 8, 1.2f).Turned(-80, new(-18, 8)), 0xF2596D)
            .Shade(Box(-5, 12, 34, 7, 2)),
        Abilities = () => [Ability.Hold(Controls.Power, Model()) with { TakesTurns = true }],
        Demo = new() { Enemies = [new(0, 5), new(0.7f, 5.9f), new(-0.7f, 6.2f)], StillAt = 0.72f },
    };

    private static RageRunSkillModel Model() =>
        MeleeSkills.Charge("hot pursuit", cooldown: 7, Move.SprintStart, Move.Sprint, Move.SprintStop, damage: 20, width: 1.7f);
}
