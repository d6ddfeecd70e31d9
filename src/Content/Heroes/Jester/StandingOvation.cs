using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Skills.Ultimates;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

/// <summary>Kicks all round him, throws the whole audience into the air and takes the applause.</summary>
public static class StandingOvation
{
    public static readonly SkillId Id = new("JesterStandingOvation");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 600,
        OpenedBy = [PartyPopper.Skill],
        Buttons = [Tap(SkillFamilies.Ultimate)],
        Name = new("Standing Ovation", "Овация"),
        About = new("Ultimate: the full programme. Nobody stays in his seat.", "Суперудар: вся программа сразу. Усидеть не сможет никто."),
        Icon = new Icon().Accent(Star(0, -5, 23, 5, 0.48f)).Main(Star(-21, 19, 10, 5, 0.48f)).Main(Star(21, 19, 10, 5, 0.48f)),
        Abilities = () => Ultimates.Of(
            Id,
            Opener(Move.OvationBow),
            Wheel(),
            Wheel(),
            Wheel(),
            Heavy(Move.OvationSomersault, 12).Around(3.4f),
            Special(Move.OvationFinale, 70, Outcomes.Launch(2.2f)).Around(4.2f).Sounding(Sfx.HitCritical)),
        Demo = Ultimates.Demo,
        CutIn = new(Move.OvationBow) { Side = 70, Height = 2.6f, Distance = 5.6f },
    };

    private static DamageObject Wheel() => Light(Move.OvationWheel, 10).Around(3).Showing(HitEffects.Medium).Sounding(Sfx.HitKick);
}
