using Arena.Content.Enemies;
using Arena.Game.Levels.Research;
using Arena.Game.Levels.Schemes;
using Arena.Game.Units;
using static Arena.Content.Levels.Fights;
using static Arena.Content.Levels.Places;

namespace Arena.Content.Levels;

/// <summary>What happens in each fight. The first ones introduce enemies one by one.</summary>
public sealed class LevelSchemes
{
    public LevelSchemes(IReadOnlyList<UnitPreset> enemies)
    {
        var fights = new Fights(enemies);
        FirstPass =
        [
            Fight("welcome party", Turns.Gentle,
                Waiting(fights.From(Inside, "Thug"), fights.From(Inside, "Thug")),
                Wave(0.5f, fights.From(North, "Thug"), fights.From(West, "Thug").After(3))),
            Fight("the neighbours", Turns.Gentle,
                Waiting(fights.From(Inside, "Thug"), fights.From(Inside, "Hood")),
                Wave(0.6f, fights.From(East, "Thug"), fights.From(North, "Hood").After(2)),
                Wave(0.8f, fights.From(West, "Thug"))),
            Fight("loud music", Turns.Usual,
                Wave(0, fights.From(North, "Punk"), fights.From(North, "Thug")),
                Wave(0.5f, fights.From(West, "Hood"), fights.From(East, "Thug")),
                Wave(0.7f, fights.From(South, "Punk"), fights.From(BackDoor, "Thug").After(2))),
            Fight("the man in the hat", Turns.Usual,
                Waiting(fights.From(Inside, "Thug"), fights.From(Inside, "Thug")),
                Wave(0.4f, fights.From(North, "Gunman"), fights.From(East, "Hood")),
                Wave(0.7f, fights.From(West, "Punk"), fights.From(West, "Hood").After(1), fights.From(North, "Gunman").After(4))),
            Fight("a big fellow", Turns.Usual,
                Wave(0, fights.From(East, "Thug"), fights.From(West, "Thug"), fights.From(North, "Hood").After(1)),
                Wave(0.7f, fights.From(North, "Brute"), fights.From(South, "Thug").After(3), fights.From(East, "Hood").After(5))),
            Fight("street circus", Turns.Usual,
                Waiting(fights.From(Inside, "Acrobat")),
                Wave(0.5f, fights.From(North, "Acrobat"), fights.From(West, "Punk"), fights.From(East, "Punk").After(2)),
                Wave(0.6f, fights.From(BackDoor, "Acrobat"), fights.From(South, "Thug"), fights.From(North, "Gunman").After(3))),
            Fight("crossfire", Turns.Usual,
                Wave(0, fights.From(North, "Gunman"), fights.From(East, "Thug"), fights.From(West, "Thug")),
                Wave(0.5f, fights.From(East, "Gunner"), fights.From(West, "Hood"), fights.From(South, "Hood").After(1)),
                Wave(0.7f, fights.From(West, "Gunman"), fights.From(North, "Acrobat"), fights.From(BackDoor, "Punk").After(2))),
            Fight("rush hour", Turns.Pressing,
                Wave(0, fights.From(North, "Hood"), fights.From(East, "Hood"), fights.From(West, "Hood")),
                Wave(0.4f, fights.From(South, "Punk"), fights.From(BackDoor, "Punk"), fights.From(North, "Acrobat").After(2)),
                Wave(0.5f, fights.From(East, "Thug 2"), fights.From(West, "Thug 2"), fights.From(North, "Hood").After(2)),
                Wave(0.7f, fights.From(South, "Acrobat"), fights.From(North, "Punk").After(1))),
            Fight("the doormen", Turns.Pressing,
                Waiting(fights.From(Inside, "Brute")),
                Wave(0.5f, fights.From(North, "Thug 2"), fights.From(East, "Hood"), fights.From(West, "Gunner")),
                Wave(0.6f, fights.From(South, "Brute"), fights.From(BackDoor, "Acrobat").After(2), fights.From(North, "Punk").After(3))),
            Boss("the furnace", Turns.Pressing,
                Wave(0, fights.From(North, "Thug 2"), fights.From(East, "Hood 2"), fights.From(West, "Punk")),
                Wave(0.7f, fights.From(North, "Furnace"), fights.From(West, "Thug 2").After(12), fights.From(East, "Gunman").After(20), fights.From(South, "Hood 2").After(28))),
        ];

        Repeated =
        [
            Fight("open house", Turns.Usual,
                Waiting(Somebody(Inside, RandomEnemyType.RandomMelee), Somebody(Inside, RandomEnemyType.RandomMelee)),
                Wave(0.5f, Somebody(North), Somebody(East), Somebody(West).After(2)),
                Wave(0.6f, Somebody(South), Somebody(BackDoor), Somebody(North).After(2))),
            Fight("all sides", Turns.Pressing,
                Wave(0, Somebody(North), Somebody(East), Somebody(South), Somebody(West)),
                Wave(0.6f, Somebody(North), Somebody(East).After(1), Somebody(South).After(2), Somebody(West).After(3)),
                Wave(0.8f, fights.From(BackDoor, "Brute 2"))),
            Fight("shooting gallery", Turns.Pressing,
                Wave(0, Somebody(North, RandomEnemyType.RandomRange), Somebody(West, RandomEnemyType.RandomMelee), Somebody(East, RandomEnemyType.RandomMelee)),
                Wave(0.5f, Somebody(East, RandomEnemyType.RandomRange), Somebody(South, RandomEnemyType.RandomMelee), Somebody(North, RandomEnemyType.RandomMelee)),
                Wave(0.6f, Somebody(West, RandomEnemyType.RandomRange), Somebody(BackDoor, RandomEnemyType.RandomMelee), Somebody(South).After(2))),
            Fight("heavy weather", Turns.Pressing,
                Waiting(fights.From(Inside, "Brute 2"), fights.From(Inside, "Brute")),
                Wave(0.4f, Somebody(East), Somebody(West), Somebody(North).After(2)),
                Wave(0.7f, fights.From(North, "Brute 2"), Somebody(South), Somebody(BackDoor).After(2))),
        ];

        RepeatedBoss = Boss("boiler room", Turns.Pressing,
            Waiting(fights.From(Inside, "Furnace"), Somebody(Inside, RandomEnemyType.RandomMelee), Somebody(Inside, RandomEnemyType.RandomMelee)),
            Wave(0.3f, Somebody(North), Somebody(East).After(6), Somebody(West).After(12)),
            Wave(0.6f, fights.From(South, "Brute 2"), Somebody(North).After(4)));
    }

    /// <summary>In their order. The last one is a boss's.</summary>
    public IReadOnlyList<LevelScheme> FirstPass { get; }

    /// <summary>For the endless rest of the campaign, with whoever may come by then.</summary>
    public IReadOnlyList<LevelScheme> Repeated { get; }

    public LevelScheme RepeatedBoss { get; }

    public IReadOnlyList<LevelScheme> All => [.. FirstPass, .. Repeated, RepeatedBoss];

    private static LevelScheme Boss(string name, Game.Levels.Brain.IBrainConfig turns, params IReadOnlyList<Game.Levels.Waves.WaveConfig> waves)
    {
        var scheme = Fight(name, turns, waves);
        scheme.IsBoss = true;
        scheme.CanBeSelectedForNewCharacters = false;
        return scheme;
    }
}
