using Arena.Game.Skills.Heroes.Air;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Comet;

public static class Reentry
{
    public static readonly SkillId Id = new("CometReentry");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 4000,
        OpenedBy = [HeatHaze.Skill],
        Buttons = [Hold(Controls.Power)],
        Name = new("Re-entry", "Вход в атмосферу"),
        About = new(
            "Go up, come down hot on somebody. Takes turns with Hot Pursuit.",
            "Взлети и рухни на врага, ещё дымясь. Чередуется с «По горячим следам»."),
        Icon = new Icon().Flat(new Shape().Move(26, -26).Bend(16, -4, 4, 18).Line(-16, -2).Bend(4, -16, 26, -30).Close(), 0xF58A3C)
            .Accent(new Shape().Move(14, -18).Bend(8, -2, 0, 12).Line(-11, 2).Bend(0, -8, 14, -18).Close()).Main(Circle(-9, 11, 15)),
        Abilities = () => [Ability.Hold(Controls.Power, Model()) with { InterruptedBy = [], TakesTurns = true }],
        Demo = new() { Enemies = [new(0, 6), new(1.6f, 6.6f), new(-1.5f, 7)], Seconds = 3.5f, Room = 1.2f },
    };

    private static MagicJumpSkillModel Model() =>
        MeleeSkills.SkyJump("reentry", cooldown: 7, Move.Meteor, radius: 2.8f, SlamEffects.Impact, Finisher(Move.MeteorLanding, 24));
}
