using Arena.Game.Skills.Heroes.Finishers;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class ReturnToSender
{
    public static readonly SkillId Id = new("LynxReturnToSender");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 1700,
        OpenedBy = [Catastrophe.Skill, Chandelier.Skill],
        Buttons = [Hold(SkillFamilies.Ultimate)],
        Name = new("Return to Sender", "Вернуть отправителю"),
        About = new(
            "Finisher: back by air mail. Takes turns with Knee to Meet You.",
            "Добивание: обратно авиапочтой. Чередуется с «Приветом от колена»."),
        Icon = new Icon().Main(Box(-27, -17, 54, 38, 3)).Shade(Outline(2, -27, -17, 27, -17, 0, 6)).Accent(Circle(0, 4, 7)),
        Abilities = () => LynxLaunchers.Finishing(Model()),
        Demo = new() { Enemies = [new(0, 5)], Seconds = 3.6f },
        CutIn = new(Move.SlingshotShot) { Side = 85 },
    };

    internal static WebFlipStrikeSkillModel Model() => new()
    {
        Key = "return to sender",
        ShootAnimation = Play(Move.SlingshotShot),
        PoolAnimation = Play(Move.SlingshotPull),
        JumpAnimation = new(Play(Move.SlingshotFlip), default, Curve.OutQuad, Curve.OutQuad),
        EndAnimation = Play(Move.SlingshotKicks),
        WebImpactDamage = WebSkills.Splat(5, new()).Holding(Move.WebCaught),
        StrikeDamage = Heavy(Move.SlingshotKicks, 55).Sounding(Sfx.HitKick).Holding(Move.Folded),
        LaunchDamage = Special(Move.SlingshotKicks, 125, Outcomes.Launch(1.7f)).Last(),
    };
}
