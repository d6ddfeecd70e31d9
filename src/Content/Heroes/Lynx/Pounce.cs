using Arena.Game.Skills.Heroes.Air;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class Pounce
{
    public static readonly SkillId Id = new("LynxPounce");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 200,
        OpenedBy = [ZipKick.Skill],
        Buttons = [Tap(Controls.Power)],
        Name = new("Pounce", "Кошачий прыжок"),
        About = new(
            "Leap at whoever thinks he stands far enough away, and toss him into the air.",
            "Прыгни на того, кто решил, что стоит далеко, и подбрось его."),
        Icon = new Icon().Main(Arrow(20, 9, -175, 165)).Accent(Star(-20, 16, 11, 6, 0.5f)).Shade(Box(2, 22, 26, 6, 3)),
        Abilities = () => [Ability.Tap(Controls.Power, Model()) with { InterruptedBy = [] }],
        Demo = new() { Enemies = [new(0, 5)], Seconds = 2.6f },
    };

    private static JumpAndHitSkillModel Model() => MeleeSkills.Leap(
        "pounce", cooldown: 7, Move.PounceCrouch, Move.PounceFlight, height: 1.1f, MeleeSkills.Launching(Move.PounceStrike, 34));
}
