using Arena.Game.Skills.Heroes.Webs;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

public static class Marionette
{
    public static readonly SkillId Id = new("JesterMarionette");

    private const float Nearest = 5, Farthest = 14;

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 700,
        OpenedBy = [LaughingGas.Skill],
        Buttons = [Hold(Controls.Gadget)],
        Name = new("Marionette", "Марионетка"),
        About = new(
            "Pull the strings and a distant enemy comes dancing.",
            "Дёрни за ниточки, и далёкий враг придёт сам, пританцовывая."),
        Icon = new Icon().Shade(Line(-24, -26, 24, -20, 6)).Ink(Line(-18, -24, -15, 8, 2)).Ink(Line(18, -20, 15, 8, 2))
            .Ink(Line(0, -22, 0, -8, 2))
            .Main(Outline(2, -19, 4, 19, 4, 19, 10, 7, 12, 12, 28, 4, 28, 0, 18, -4, 28, -12, 28, -7, 12, -19, 10))
            .Main(Circle(0, -5, 9)),
        Abilities = () => WebSkills.OnHold(Model(), WebEffects.Bow, VictimSearches.Distant(Nearest, Farthest)),
        Demo = new() { Enemies = [new(0, 6)], Seconds = 3, StillAt = 0.95f },
    };

    /// <summary>For distant enemies. With somebody beside him the button is left to the gas.</summary>
    private static WebYankSkillModel Model()
    {
        var yank = WebSkills.Yank("marionette", Move.StringPull, Move.StringPlay,
            Outcomes.Pulled(pullTime: 0.55f, Move.PuppetDance, seconds: 4), WebEffects.Bow);
        yank.SearchConfig = VictimSearches.Movable(nearest: 0, Farthest); // he may run up while the string is on its way
        yank.Cooldown = 7;
        yank.YankStun.Data.Damage = 28;
        return yank;
    }
}
