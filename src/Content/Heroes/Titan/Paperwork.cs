using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Titan;

public static class Paperwork
{
    public static readonly SkillId Id = new("TitanPaperwork");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 5400,
        OpenedBy = [ThickSkin.Skill, DemolitionDay.Skill, HammerThrow.Skill],
        Buttons = [Hold(SkillFamilies.Ultimate)],
        Name = new("Paperwork", "Бумажная работа"),
        About = new("Finisher: fold, staple, file.", "Добивание: сложить, скрепить, подшить."),
        Icon = new Icon().Main(Outline(2, -20, -28, 10, -28, 21, -17, 21, 28, -20, 28)).Shade(Outline(1, 10, -28, 21, -17, 10, -17))
            .Ink(Box(-13, -8, 27, 3)).Ink(Box(-13, 1, 27, 3)).Ink(Box(-13, 10, 18, 3)).Flat(Box(-16, -25, 14, 5, 2), 0xF2596D),
        Abilities = () => Finishers.Beating(Filing(), gap: 0.35f),
        Demo = new() { Enemies = [new(0, 4)], Seconds = 3.2f },
        CutIn = new(Move.FinisherDash) { BetterSide = -1, Distance = 4.3f },
    };

    private static ComboModel Filing() => new()
    {
        AssetName = "paperwork",
        Attacks =
        [
            Heavy(Move.PaperworkFold, 30).Holding(Move.Folded),
            Heavy(Move.PaperworkStaple, 24).Sounding(Sfx.HitMetal).Holding(Move.FoldedFurther),
            Heavy(Move.PaperworkStaple, 24).Sounding(Sfx.HitMetal).Holding(Move.FoldedFurther),
            Finisher(Move.Boot, 120).Last(),
        ],
    };
}
