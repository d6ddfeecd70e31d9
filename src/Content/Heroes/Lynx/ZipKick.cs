using Arena.Game.Skills.Heroes.Webs;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class ZipKick
{
    public static readonly SkillId Id = new("LynxZipKick");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 100,
        OpenedBy = [],
        Buttons = [Tap(Controls.Gadget)],
        Name = new("Zip Kick", "Пинок с доставкой"),
        About = new(
            "Shoot a line, follow it, arrive boots first. Or fist first.",
            "Выстрели тросом и лети следом, сапогами вперёд. Или кулаком."),
        Icon = new Icon().Shade(Line(-29, -28, -4, -6, 5)).Main(Outline(1.5f, -10, -16, 8, -18, 11, 1, 25, 7, 28, 16, 27, 20, -8, 20))
            .Accent(Outline(1.5f, -11, -17, 9, -19, 10, -12, -10, -11)),
        Abilities = () => LynxLaunchers.OnTheLine(BootsFirst(), FistFirst()),
        Demo = new() { Enemies = [new(0, 5)], Seconds = 2.2f, StillAt = 0.72f },
    };

    internal static WebStrikeSkillModel BootsFirst() =>
        Strike("boots first", Move.WebLeap, Finisher(Move.WebLeapStrike, 26).Sounding(Sfx.HitKick));

    internal static WebStrikeSkillModel FistFirst() => Strike("fist first", Move.WebDive, Heavy(Move.WebDivePunch, 26));

    private static WebStrikeSkillModel Strike(string key, string leap, DamageObject blow) => new()
    {
        Key = key,
        BreakPriority = Priorities.Leap,
        SearchConfig = VictimSearches.Standing(LynxLaunchers.LineLength),
        Jump = new()
        {
            JumpPrepareTrigger = Play(Move.WebLeapPrepare),
            JumpTrigger = Play(leap),
            JumpDamageTrigger = blow.AttackTrigger,
            DamageAnimationTimeScale = 0.7f,
            JumpAceleration = Curve.Smooth((0, 0), (0.4f, 0.36f), (1, 1)),
            JumpHeight = 0.8f,
            JumpMaxHeightFunction = Curve.Linear((1, 0.2f), (8, 1)),
            StrikeDamage = blow,
        },
    };
}
