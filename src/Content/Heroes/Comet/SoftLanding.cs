using Arena.Game.Skills.Heroes.Air;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Comet;

public static class SoftLanding
{
    public static readonly SkillId Id = new("CometSoftLanding");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 150,
        OpenedBy = [],
        Buttons = [Tap(Controls.Power)],
        Name = new("Soft Landing", "Мягкая посадка"),
        About = new("Leap at a distant enemy. Soft for you, that is.", "Прыгни на далёкого врага. Мягко будет только тебе."),
        Icon = new Icon()
            .Flat(new Shape().Move(-28, -4).Bend(-24, -30, 0, -30).Bend(24, -30, 28, -4).Bend(20, -12, 14, -4).Bend(7, -12, 0, -4)
                .Bend(-7, -12, -14, -4).Bend(-20, -12, -28, -4).Close(), 0xF2596D).Ink(Line(-26, -5, -3, 18, 2.5f))
            .Ink(Line(26, -5, 3, 18, 2.5f)).Main(Box(-8, 15, 16, 14, 3)),
        Abilities = () => [Ability.Tap(Controls.Power, Model()) with { InterruptedBy = [] }],
        Demo = new() { Enemies = [new(0, 5)], Seconds = 2.6f },
    };

    private static JumpAndHitSkillModel Model() => MeleeSkills.Leap(
        "soft landing", cooldown: 7, Move.DropKickCrouch, Move.DropKickFlight, height: 0.6f,
        Finisher(Move.DropKick, 25).Sounding(Sfx.HitKick));
}
