using Arena.Content.Arenas;
using Arena.Game.Levels.Research;
using Arena.Game.Levels.Schemes;
using Arena.Game.Levels.Waves;
using static Arena.Game.Levels.Schemes.LevelLoopType;

namespace Arena.Content.Levels;

/// <summary>
/// The campaign: fights that tell a story, then rounds of others for ever. These go through the places in another order and another
/// light each time. The story and each round end with a boss.
/// </summary>
public static class LevelOrder
{
    public const string OldTown = "Location.OldTown", Waterfront = "Location.Waterfront", Underground = "Location.Underground";

    private static readonly (string Place, string Fight)[] Story =
    [
        ("rooftop", "welcome party"), ("rooftop", "the neighbours"), ("market", "loud music"), ("market", "the man in the hat"),
        ("harbour", "a big fellow"), ("harbour", "street circus"), ("site", "crossfire"),
        ("subway", "rush hour"), ("subway", "the doormen"), ("subway", "the furnace"),
    ];

    /// <summary>
    /// What follows the story, a round at a time: first an easy fight, last a long one and the boss. Between those that name their
    /// fight, others are drawn by chance. No five levels pass without something that the player hasn't seen.
    /// </summary>
    private static readonly (string Place, string? Fight)[][] Rounds =
    [
        [
            ("harbour, sunset", "curtain raiser"), ("harbour, sunset", null), ("site, sunset", "bull run"), ("site, sunset", null),
            ("market, morning", "flash mob"), ("market, morning", null), ("rooftop, night", "late show"), ("rooftop, night", null),
            ("rooftop, night", "night shift"), ("rooftop, night", "opening night"),
        ],
        [
            ("subway, morning", "matinee"), ("subway, morning", null), ("rooftop, morning", "acid rain"), ("rooftop, morning", null),
            ("market, sunset", "bodyguards"), ("market, sunset", null), ("harbour, night", "flash mob"), ("harbour, night", null),
            ("harbour, night", "night shift"), ("harbour, night", "pressure"),
        ],
        [
            ("market", "matinee"), ("market", null), ("subway, night", "batting practice"), ("subway, night", null),
            ("rooftop, morning", "late show"), ("rooftop, morning", null), ("site, night", "one by one"), ("site, night", null),
            ("site, night", "night shift"), ("site, night", "gala"),
        ],
        [
            ("subway", "fireworks"), ("subway", null), ("harbour", "matinee"), ("harbour", null),
            ("site", "bull run"), ("site", null), ("market, sunset", "flash mob"), ("market, sunset", null),
            ("market, sunset", "night shift"), ("market", "stampede"),
        ],
        [
            ("harbour, sunset", "matinee"), ("harbour, sunset", null), ("subway, morning", "family reunion"), ("subway, morning", null),
            ("site, sunset", "acid rain"), ("site, sunset", null), ("rooftop", "title fight"), ("rooftop", null),
            ("rooftop", "night shift"), ("rooftop, night", "duet"),
        ],
    ];

    /// <summary>Whether this level of the campaign ends the story or a round.</summary>
    public static bool HasBoss(int level) => LevelsUntilBoss(level) == 0;

    /// <summary>None for his own level.</summary>
    public static int LevelsUntilBoss(int level) => BossLevels().First(boss => boss >= level) - level;

    public static LevelsGeneratorConfig Create(UnitPresets units)
    {
        var schemes = new LevelSchemes(units);
        var drawnAfter = EnemyList.All.Where(enemy => enemy.DrawnAfterLevel is not null)
            .ToLookup(enemy => enemy.DrawnAfterLevel!.Value, units.Of);
        return new()
        {
            AssetName = "levels",
            Units = new([.. units.All]),
            BaseAvailableUnits = new([.. drawnAfter[0]]),
            NewEnemiesConditions = new()
            {
                LevelConditions =
                [
                    .. drawnAfter.Where(level => level.Key > 0).OrderBy(level => level.Key)
                        .Select(level => new LevelCondition(level.Key, [.. level])),
                ],
                SkillConditions =
                [
                    .. from skill in HeroList.Skills
                    let provoked = EnemyList.All.Where(enemy => enemy.IsProvokedBy(skill)).ToList()
                    where provoked.Count > 0
                    select new SkillCondition(skill.Id, 1, [.. provoked.Select(units.Of)]),
                ],
            },
            Levels = new()
            {
                AssetName = "levels",
                Schemes = schemes.All,
                LevelSchemes = [new([.. ArenaList.InEveryLight.Select(place => new SceneSelector(place.Name))], schemes.Repeated)],
                LevelFamilySet = new(
                [
                    .. GroupByLocation(Story.Select(level => Level(level.Place, level.Fight, FirstPassOnly))),
                    .. GroupByLocation(Rounds.SelectMany(round => round).Select(level => Level(level.Place, level.Fight, RepeatOnly))),
                ]),
            },
        };

        LevelStructure Level(string place, string? fight, LevelLoopType when)
        {
            var scheme = fight is null ? null : schemes.Named(fight);
            var boss = scheme is null ? null : BossOf(scheme);
            return new()
            {
                Scene = new(place), Scheme = scheme, IsBoss = boss is not null, OnLoopType = when,
                LevelImage = boss is null ? null : ImageOf(boss),
            };
        }
    }

    /// <summary>Marks his level on the strip of levels.</summary>
    public static Sprite ImageOf(EnemyDefinition boss) => FigureSprites.Level(boss.Figure, Inks.Coral);

    /// <summary>Null if there is none. Of two, the one who is there from the start.</summary>
    public static EnemyDefinition? BossOf(LevelScheme fight) => fight.Phases.OfType<WavesPhaseConfig>()
        .SelectMany(phase => phase.Waves).SelectMany(wave => wave.Units)
        .Select(unit => EnemyList.Bosses.FirstOrDefault(boss => boss.Id == unit.Preset?.Id)).FirstOrDefault(boss => boss is not null);

    /// <summary>Neighbours in the same part of the town are one way on the strip of levels.</summary>
    private static IEnumerable<LevelFamily> GroupByLocation(IEnumerable<LevelStructure> levels)
    {
        var together = new List<LevelStructure>();
        foreach (var level in levels)
        {
            if (together.Count > 0 && LocationOf(together[0]) != LocationOf(level))
            {
                yield return new(LocationOf(together[0]), [.. together]);
                together.Clear();
            }

            together.Add(level);
        }

        yield return new(LocationOf(together[0]), together);
    }

    private static string LocationOf(LevelStructure level) => level.Scene.Scene.Split(',')[0] switch
    {
        "rooftop" or "market" => OldTown,
        "harbour" or "site" => Waterfront,
        _ => Underground,
    };

    private static IEnumerable<int> BossLevels()
    {
        var level = Story.Length;
        yield return level;
        for (var round = 0; ; round++)
        {
            level += Rounds[round % Rounds.Length].Length;
            yield return level;
        }
    }

    public static SceneIconsDictionary Icons() => new()
    {
        DefaultSprite = LocationSprites.Unknown,
        Icons = [.. ArenaList.InEveryLight.Select(place => new SceneIcon(new(place.Name), LocationSprites.Of(place)))],
    };
}
