using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Comet;

public static class ShootingStar
{
    public static readonly SkillId Id = new("CometShootingStar");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 8350,
        OpenedBy = [ScatteredRockets.Skill, HotHands.Skill],
        Buttons = [Hold(SkillFamilies.Ultimate)],
        Name = new("Shooting Star", "Падающая звезда"),
        About = new("Finisher: make a wish. He won't have the time.", "Добивание: загадай желание. Он уже не успеет."),
        Icon = new Icon().Shade(Line(26, -27, 4, -5, 6)).Shade(Line(10, -29, -4, -14, 5)).Shade(Line(29, -10, 13, 5, 5))
            .Accent(Star(-8, 9, 20, 5, 0.48f, 10)),
        Abilities = () => Finishers.Beating(Flurry(), gap: 0.25f),
        Demo = new() { Enemies = [new(0, 4)], Seconds = 3.2f },
        CutIn = new(Move.FinisherDash) { Distance = 4.2f },
    };

    private static ComboModel Flurry() => new()
    {
        AssetName = "shooting star",
        UseSingleAnimation = true,
        SingleAnimation = Play(Move.ShootingStar),
        Attacks =
        [
            .. Enumerable.Range(0, 6)
            .Select(i => Light(Move.ShootingStar, 10).Holding(i % 2 == 0 ? Move.PummelledRight : Move.PummelledLeft)),
            Special(Move.ShootingStar, 125, Outcomes.Launch(3)).Last(),
        ],
    };
}
