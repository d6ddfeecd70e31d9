using Arena.Game.Skills.Heroes.Melee;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Vanguard;

public static class DoorToDoor
{
    public static readonly SkillId Id = new("VanguardDoorToDoor");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 280,
        OpenedBy = [NotToday.Skill],
        Buttons = [Tap(Controls.Gadget)],
        Name = new("Door to Door", "Стук в дверь"),
        About = new("A heavy blow with a shield the size of a door. Knock first.", "Тяжёлый удар щитом размером с дверь. Сначала постучи."),
        Icon = new Icon().Shade(Box(-21, -28, 42, 56, 3)).Main(Box(-15, -22, 30, 50, 2)).Ink(Box(-9, -16, 18, 14, 1))
            .Accent(Circle(9, 8, 4.5f)),
        Abilities = () => [Ability.Tap(Controls.Gadget, Model())],
        Demo = new() { Enemies = [new(0, 1.9f), new(1, 2.8f)] },
    };

    private static PowerStrikeSkillModel Model() => MeleeSkills.PowerStrike(
        "door to door", cooldown: 7, Light(Move.DoorKnock, 6).Sounding(Sfx.HitBat).Staggering(),
        Finisher(Move.DoorSlam, 46).Sounding(Sfx.HitMetal));
}
