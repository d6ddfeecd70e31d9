using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Skills.Ultimates;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

/// <summary>Tears into whoever is ahead, leaps, and comes down on all of them.</summary>
public static class Catastrophe
{
    public static readonly SkillId Id = new("LynxCatastrophe");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 340,
        OpenedBy = [YoYo.Skill],
        Buttons = [Tap(SkillFamilies.Ultimate)],
        Name = new("Catastrophe", "Котастрофа"),
        About = new("Ultimate: blow after blow, no pause, no furniture left.", "Суперудар: серия без передышки. Мебель не уцелеет."),
        Icon = new Icon().Main(Ears).Main(Oval(0, 4, 25, 21)).Ink(Outline(1, -16, -4, -4, 3, -14, 7))
            .Ink(Outline(1, 16, -4, 4, 3, 14, 7)).Accent(Outline(1, -9, 13, 9, 13, 5, 21, 0, 16, -5, 21)),
        Abilities = () => Ultimates.Of(
            Id,
            Opener(Move.CatRoar),
            Light(Move.CatFlurry, 8).Around(1.8f, ahead: 1).Showing(UltimateEffects.Scratch),
            Heavy(Move.CatUppercut, 10).Around(2, ahead: 1),
            Finale(Move.CatSlam, 50).Around(2.8f, ahead: 0.6f)),
        Demo = Ultimates.Demo,
        CutIn = new(Move.CatRoar) { Side = 65, Height = 2.6f, Distance = 5.8f },
    };

    private static Shape Ears => Outline(2, -22, 2, -24, -27, -7, -17).With(Outline(2, 22, 2, 24, -27, 7, -17));
}
