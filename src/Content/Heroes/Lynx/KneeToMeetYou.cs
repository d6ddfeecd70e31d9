using Arena.Game.Skills.Heroes.Finishers;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class KneeToMeetYou
{
    public static readonly SkillId Id = new("LynxKneeToMeetYou");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 1400,
        OpenedBy = [Claws.Skill, Catastrophe.Skill],
        Buttons = [Hold(SkillFamilies.Ultimate)],
        Name = new("Knee to Meet You", "Привет от колена"),
        About = new(
            "Finisher: your knee says hello. Takes turns with Return to Sender.",
            "Добивание: вот и познакомились. Чередуется с «Вернуть отправителю»."),
        Icon = new Icon().Main(Outline(4, -26, -20, -12, -26, 20, -8, 20, 6, 2, 27, -12, 27, -14, 22, 0, 2, -22, -6))
            .Accent(Star(21, -10, 11, 8, 0.5f)),
        Abilities = () => LynxLaunchers.Finishing(Model()),
        Demo = new() { Enemies = [new(0, 5)], Seconds = 2.6f },
        CutIn = new(Move.FlyingKneePrepare) { Side = 90 },
    };

    internal static KneeFinishSkillModel Model() => new()
    {
        Key = "knee to meet you",
        PrepareAnimation = Play(Move.FlyingKneePrepare),
        JumpAnimation = new(Play(Move.FlyingKneeJump), default, Curve.OutQuad, Curve.OutQuad),
        JumpOffset = new(0, -1.1f, 0),
        AttackAnimation = Play(Move.FlyingKnee),
        LandAnimation = Play(Move.FlyingKneeDrop),
        LandCompleteAnimation = Play(Move.Land),
        WebImpactDamage = WebSkills.Splat(5, new()).Holding(Move.WebCaught),
        MainDamage = Finisher(Move.FlyingKnee, 160).Last(),
    };
}
