using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Skills.Ultimates;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Vanguard;

/// <summary>Advances behind a row of shields that reaches far ahead, and breaks what is left with one charge.</summary>
public static class LastStand
{
    public static readonly SkillId Id = new("VanguardLastStand");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 1000,
        OpenedBy = [KneelPlease.Skill, CourtesyCall.Skill],
        Buttons = [Tap(SkillFamilies.Ultimate)],
        Name = new("Last Stand", "Последний рубеж"),
        About = new("Ultimate: a whole battle line, performed by one.", "Суперудар: целый боевой строй в одном лице."),
        Icon = new Icon().Shade(Box(-22, -29, 6, 58, 2))
            .Flat(new Shape().Move(-16, -25).Bend(0, -32, 10, -24).Bend(20, -18, 28, -22).Line(28, 4).Bend(18, 10, 8, 3)
                .Bend(-2, -4, -16, 2).Close(), 0xF2596D).Accent(Star(5, -10, 8, 5, 0.48f)),
        Abilities = () => Ultimates.Of(
            Id,
            Opener(Move.LineSalute),
            Push(Move.LineShield),
            Push(Move.LineFist),
            Push(Move.LineShield),
            Push(Move.LineFist),
            Finale(Move.LineCharge, 100).Around(3, ahead: 2)),
        Demo = Ultimates.Demo,
        CutIn = new(Move.LineSalute) { Side = 75, Height = 3, Distance = 5.6f, Ahead = 1.4f },
    };

    private static DamageObject Push(string move) => Heavy(move, 12).Around(2.4f, ahead: 1.8f).Sounding(Sfx.HitMetal);
}
