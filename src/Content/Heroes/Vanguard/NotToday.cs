using static Arena.Content.Interface.Kit.Icons.IconShapes;

namespace Arena.Content.Heroes.Vanguard;

public static class NotToday
{
    public static readonly SkillId Id = new("VanguardNotToday");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 150,
        OpenedBy = [],
        Buttons = [],
        Name = new("Not Today", "Не сегодня"),
        About = new("Now and then your shield stops a blow all by itself.", "Иногда щит сам останавливает удар."),
        Icon = new Icon().Main(Crest(0, 1)).Flat(Line(-14, -16, 12, 14, 7), 0xF2596D).Flat(Line(14, -16, -12, 14, 7), 0xF2596D),
        Abilities = () => [Passives.Counter(Id, CounterRules.BlockingAnswer(), CounterRules.CanBlock)],
        Demo = new() { Enemies = [new(0, 1.4f)], EnemyStrikes = true, Inputs = [], Seconds = 4.5f },
    };

    internal static Shape Crest(float x, float size) =>
        new Shape().Move(0, -27).Line(22, -19).Line(22, 2).Bend(20, 18, 0, 28).Bend(-20, 18, -22, 2).Line(-22, -19).Close()
            .Placed(System.Numerics.Matrix3x2.CreateScale(size)).Moved(x, 0);
}
