using static Arena.Content.Combat.Hits;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class CatAndMouse
{
    // The tutorial finds its slot by this id.
    public static readonly SkillId Id = new("LynxEvasion");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 150,
        OpenedBy = [ZipKick.Skill],
        Buttons = [],
        Name = new("Cat and Mouse", "Кошки-мышки"),
        About = new("Now and then you slip out of a blow and answer it.", "Иногда ты уходишь от удара и тут же отвечаешь."),
        Icon = new Icon().Shade(Circle(-18, -14, 12)).Shade(Circle(18, -14, 12))
            .Main(new Shape().Move(-20, -4).Bend(-18, -20, 0, -20).Bend(18, -20, 20, -4).Bend(14, 16, 0, 26).Bend(-14, 16, -20, -4)
                .Close()).Ink(Circle(-8, -2, 3.4f)).Ink(Circle(8, -2, 3.4f)).Flat(Circle(0, 22, 5), 0xF2596D),
        Abilities = () => [Passives.Counter(Id, CounterReactionSkills.SlipAndStrike(Heavy(Move.Knee, 12)), CounterRules.CanEvade)],
        Demo = new() { Enemies = [new(0, 1.4f)], EnemyStrikes = true, Inputs = [], Seconds = 5.4f },
    };
}
