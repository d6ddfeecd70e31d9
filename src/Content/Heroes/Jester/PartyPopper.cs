using Arena.Game.Skills.Heroes.Throwables;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

public static class PartyPopper
{
    public static readonly SkillId Id = new("JesterPartyPopper");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 500,
        OpenedBy = [JugglingAct.Skill, BananaPeel.Skill],
        Buttons = [Tap(Controls.Gadget)],
        Name = new("Party Popper", "Хлопушка"),
        About = new("Throw a surprise. It goes bang.", "Брось сюрприз. Он бабахнет."),
        Icon = new Icon().Main(Circle(-4, 8, 20)).Shade(Box(4, -17, 12, 9, 2).Turned(38, new(10, -12)))
            .Accent(Star(20, -20, 11, 8, 0.45f)).Ink(Ring(-4, 8, 12, 4, 180, 80)),
        Abilities = () => [Ability.Tap(Controls.Gadget, Model())],
        Demo = new() { Enemies = [new(0, 4.5f), new(1.2f, 5.1f), new(-1.1f, 5.3f)] },
    };

    private static ThrowGrenadeSkillModel Model() => new()
    {
        Key = "party popper",
        Cooldown = 7,
        BreakPriority = Priorities.HeavyBlow,
        SearchConfig = Searches.StandingTarget(11).ExceptThrown(),
        ThrowObject = Throwables.PartyPopper(),
        ThrowTrigger = Play(Move.JugglerToss),
        OptimalThrowDistance = 6,
        FlyDuration = 0.75f,
        MaxHeight = 3.2f,
        HeightCurve = Throwables.Arc,
        Damage = Blast(30, size: 3.8f, UsualFocus).Showing(HitEffects.Light),
    };
}
