using static Arena.Content.Combat.Hits;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Vanguard;

public static class Riposte
{
    public static readonly SkillId Id = new("VanguardRiposte");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 2000,
        OpenedBy = [KneelPlease.Skill],
        Buttons = [],
        Name = new("Riposte", "Ответное слово"),
        About = new(
            "Put up with two blows, then knock your enemy's weapon away. Manners.",
            "Стерпи два удара, а на третий выбей у врага оружие. Так принято."),
        Icon = new Icon().Main(Outline(1, -8, 10, 20, -28, 28, -28, 28, -20, -2, 16)).Accent(Line(-18, 2, 0, 20, 7))
            .Shade(Line(-9, 11, -24, 26, 7)),
        Abilities = () =>
        [
            Passives.Counter(
                Id, CounterReactionSkills.StrikeBack(Special(Move.Hook, 14, Outcomes.Disarm())), CounterRules.CanStrikeBack),
        ],
        Demo = new() { Enemy = Punk.First, Enemies = [new(0, 1.4f)], EnemyStrikes = true, Inputs = [], Seconds = 4.8f },
    };
}
