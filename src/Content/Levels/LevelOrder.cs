using Arena.Content.Arenas;
using Arena.Game.Levels.Research;
using Arena.Game.Levels.Schemes;
using static Arena.Game.Levels.Schemes.LevelLoopType;

namespace Arena.Content.Levels;

/// <summary>
/// The campaign: ten fights that tell a story, then the same places again and again with fights drawn by chance.
/// </summary>
public static class LevelOrder
{
    public const string OldTown = "Location.OldTown", Waterfront = "Location.Waterfront", Underground = "Location.Underground";

    public static readonly Sprite BossImage = FigureSprites.Level(Furnace.Boss.Figure, Inks.Coral);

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
                    new(OldTown,
                    [
                        Story("rooftop", "welcome party"), Story("rooftop", "the neighbours"),
                        Story("market", "loud music"), Story("market", "the man in the hat"),
                        Again("rooftop"), Again("rooftop"), Again("market"), Again("market"),
                    ]),
                    new(Waterfront,
                    [
                        Story("harbour", "a big fellow"), Story("harbour", "street circus"), Story("site", "crossfire"),
                        Again("harbour"), Again("harbour"), Again("site"),
                    ]),
                    new(Underground,
                    [
                        Story("subway", "rush hour"), Story("subway", "the doormen"), Story("subway", "the furnace"),
                        Again("subway"), Again("subway"), AgainBoss("subway"),
                    ]),
                ]),
            },
        };

        LevelStructure Story(string place, string fight)
        {
            var scheme = schemes.FirstPass.SingleOrDefault(scheme => scheme.AssetName == fight)
                ?? throw new InvalidOperationException($"The story has no fight '{fight}'.");
            return new()
            {
                Scene = new(place), Scheme = scheme, IsBoss = scheme.IsBoss, OnLoopType = FirstPassOnly,
                LevelImage = scheme.IsBoss ? BossImage : null,
            };
        }

        LevelStructure Again(string place) => new() { Scene = new(place), OnLoopType = RepeatOnly };
        LevelStructure AgainBoss(string place) =>
            new() { Scene = new(place), Scheme = schemes.RepeatedBoss, IsBoss = true, OnLoopType = RepeatOnly, LevelImage = BossImage };
    }

    public static SceneIconsDictionary Icons() => new()
    {
        DefaultSprite = LocationSprites.Unknown,
        Icons = [.. ArenaList.InEveryLight.Select(place => new SceneIcon(new(place.Name), LocationSprites.Of(place)))],
    };
}
