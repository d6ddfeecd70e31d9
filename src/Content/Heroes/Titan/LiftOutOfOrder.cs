using Arena.Game.Skills.Heroes.Air;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Titan;

public static class LiftOutOfOrder
{
    public static readonly SkillId Id = new("TitanLiftOutOfOrder");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 3500,
        OpenedBy = [RushHour.Skill],
        Buttons = [Hold(Controls.Gadget)],
        Name = new("Lift Out of Order", "Лифт не работает"),
        About = new("Jump very high. Come down on somebody.", "Прыгни очень высоко. Приземлись на кого-нибудь."),
        Icon = new Icon().Shade(Box(-24, -28, 48, 56, 3)).Main(Box(-17, -14, 15, 40, 1)).Main(Box(2, -14, 15, 40, 1))
            .Accent(Outline(1, 0, -26, 9, -17, -9, -17)),
        Abilities = () => [Ability.Hold(Controls.Gadget, Model()) with { InterruptedBy = [] }],
        Demo = new() { Enemies = [new(0, 6), new(1.6f, 6.6f), new(-1.5f, 7)], Seconds = 3.8f, Room = 1.2f },
    };

    private static MagicJumpSkillModel Model() => MeleeSkills.SkyJump(
        "lift out of order", cooldown: 7, Move.Cannonball, radius: 2.8f, SlamEffects.Crater, Finisher(Move.CannonballLanding, 30));
}
