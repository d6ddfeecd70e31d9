using static Arena.Content.Interface.Kit.Icons.IconShapes;

namespace Arena.Content.Heroes.Comet;

public static class Afterburner
{
    public static readonly SkillId Id = new("CometAfterburner");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 1100,
        OpenedBy = [SpeedingTicket.Skill],
        Buttons = [],
        Name = new("Afterburner", "Форсаж"),
        About = new("Full combos build your power faster.", "Полные серии быстрее копят силу."),
        Icon = new Icon().Flat(Flame(0, 3, 2.8f), 0xF2596D).Accent(Flame(0, 9, 1.8f)).Flat(Flame(0, 14, 0.9f), 0xFFF3B8),
        Abilities = () => [Ability.Passive(Passives.PowerFromCombos(Id, bonus: 0.4f))],
    };
}
