namespace Arena.Content.Heroes.Lynx;

public static class Claws
{
    public static readonly SkillId Id = new("LynxClaws");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 700,
        OpenedBy = [FourPaws.Skill],
        Buttons = [],
        Name = new("Manicure", "Маникюр"),
        About = new("Freshly sharpened: critical hits come more often.", "Когти наточены: критические удары случаются чаще."),
        Icon = new Icon().Main(Slash(-16, 0)).Main(Slash(0, 0)).Main(Slash(16, 0)),
        Abilities = () => [Ability.Passive(Passives.MoreCriticalHits(Id))],
    };

    private static Shape Slash(float x, float y) => new Shape().Move(x + 10, y - 28).Bend(x + 6, y + 4, x - 12, y + 28)
        .Bend(x - 4, y, x + 10, y - 28).Close();
}
