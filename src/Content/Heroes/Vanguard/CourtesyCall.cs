using Arena.Game.Skills.Heroes.Air;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Vanguard;

public static class CourtesyCall
{
    public static readonly SkillId Id = new("VanguardCourtesyCall");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 700,
        OpenedBy = [PardonMe.Skill, DoorToDoor.Skill],
        Buttons = [Hold(Controls.Gadget)],
        Name = new("Courtesy Call", "Визит вежливости"),
        About = new(
            "Drop in on a distant enemy, armour and all. Takes turns with Plan B.",
            "Загляни к далёкому врагу прямо в доспехах. Чередуется с «Планом Б»."),
        Icon = new Icon()
            .Main(new Shape().Move(-20, 24).Line(-22, -4).Bend(-20, -26, 0, -26).Bend(20, -26, 22, -4).Line(20, 24).Line(6, 24)
                .Line(4, 8).Line(-4, 8).Line(-6, 24).Close()).Ink(Box(-17, -7, 34, 6, 1))
            .Flat(Outline(2, -3, -28, 8, -34, 22, -24, 14, -14, 3, -22), 0xF2596D),
        Abilities = () => [Ability.Hold(Controls.Gadget, Model()) with { InterruptedBy = [], TakesTurns = true }],
        Demo = new() { Enemies = [new(0, 5)], Seconds = 2.6f, StillAt = 1 },
    };

    private static JumpAndHitSkillModel Model() => MeleeSkills.Leap(
        "courtesy call", cooldown: 7, Move.VisitCrouch, Move.VisitFlight, height: 2.3f,
        Special(Move.VisitStrike, 48, Outcomes.Slam()).Sounding(Sfx.HitMetal));
}
