using Arena.Game.Combat.Reactions;
using Arena.Game.Skills.Heroes.Throwables;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

public static class LaughingGas
{
    public static readonly SkillId Id = new("JesterLaughingGas");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 480,
        OpenedBy = [BananaPeel.Skill],
        Buttons = [Hold(Controls.Gadget)],
        Name = new("Laughing Gas", "Веселящий газ"),
        About = new("Fun from a bottle. Nobody laughs for long.", "Веселье из бутылки. Смеются недолго."),
        Icon = new Icon().Main(Outline(4, -7, -28, 7, -28, 7, -8, 24, 22, 18, 28, -18, 28, -24, 22, -7, -8))
            .Flat(Outline(3, -12, 6, 12, 6, 20, 23, -20, 23), 0x62B834).Ink(Box(-10, -30, 20, 5, 2)).Flat(Circle(-4, 15, 3.5f), 0xD6F5B8)
            .Flat(Circle(6, 11, 2.5f), 0xD6F5B8),
        Abilities = () => [Ability.Hold(Controls.Gadget, Model())],
        Demo = new() { Enemies = [new(0, 4), new(1.2f, 4.6f), new(-1.1f, 4.8f)], Seconds = 4.5f, StillAt = 1.9f },
    };

    private static ThrowPoisonSkillModel Model()
    {
        // Each tick doubles its victim up, so that he hardly gets out of the cloud.
        var fit = Poison(5, Color.FromHex(0xFF8AE8)).Sounding(Sfx.CrySlim);
        fit.Reactions.Reactions.Insert(0, new HitReactionData { HitIndex = MoveTable.Find(Move.HitLow).Index });
        var gas = new PoisonSettings { Duration = 3.6f, AttacksCount = 6, Damage = fit };
        return new()
        {
            Key = "laughing gas",
            Cooldown = 7,
            BreakPriority = Priorities.HeavyBlow,
            SearchConfig = Searches.Target(11).ExceptThrown(),
            ThrowObject = Throwables.GasBottle(gas),
            ThrowTrigger = Play(Move.JugglerToss),
            OptimalThrowDistance = 6,
            FlyDuration = 0.75f,
            MaxHeight = 3.2f,
            HeightCurve = Throwables.Arc,
            PoisonSettings = gas,
        };
    }
}
