using Arena.Game.Skills.Heroes.Webs;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class ReelIn
{
    public static readonly SkillId Id = new("LynxReelIn");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 180,
        OpenedBy = [ZipKick.Skill],
        Buttons = [Hold(Controls.Gadget)],
        Name = new("Come Closer", "Иди сюда"),
        About = new(
            "Reel a distant enemy in and leave him dizzy. Perfect for the shy ones.",
            "Подтяни далёкого врага и оглуши. Для самых застенчивых."),
        Icon = new Icon().Shade(Box(8, -28, 6, 12))
            .Main(Box(7.5f, -18, 7, 28).With(Ring(-3, 9, 14, 7, 0, 180)).With(Outline(1, -25, 4, -10, 4, -17, -9))),
        Abilities = () => LynxLaunchers.OnTheLine(Model()),
        Demo = new() { Enemies = [new(0, 5.5f)], Seconds = 2.2f, StillAt = 0.7f },
    };

    internal static WebYankSkillModel Model()
    {
        var yank = WebSkills.Yank("reel in", Move.WebYankBegin, Move.WebYank, Outcomes.Pulled(pullTime: 0.4f, Move.Stun, seconds: 2.6f));
        yank.SearchConfig = VictimSearches.Movable(nearest: 2, LynxLaunchers.LineLength);
        yank.YankStun.Data.Damage = 12;
        return yank;
    }
}
