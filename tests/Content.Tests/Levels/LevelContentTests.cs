using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Services;
using Arena.Content.Arenas;
using Arena.Content.Levels;
using Arena.Content.Tests.Flow;
using Arena.Content.Texts;
using Arena.Engine.Navigation;
using Arena.Game.App.States;
using Arena.Game.Foundation.Values;
using Arena.Game.Levels;
using Arena.Game.Levels.Research;
using Arena.Game.Levels.Schemes;
using Arena.Game.Levels.Spawning;
using Arena.Game.Levels.Waves;

namespace Arena.Content.Tests.Levels;

/// <summary>Everything that levels name is there. What is missing would be noticed by players only, as a battle without an end.</summary>
public class LevelContentTests
{
    private readonly ArenaGame _game = new(ArenaGame.CreateWorld(1, new MemoryLogger()), new MemoryStore(),
        new GameSet(typeof(LevelContentTests).Assembly));

    public static TheoryData<string> Places => [.. ArenaList.All.Select(place => place.Name)];

    private LevelsGeneratorConfig Config => _game.Set.Settings.LevelsGenerator;

    [Fact]
    public void Every_enemy_of_every_fight_can_think_and_strike()
    {
        var named = Config.Levels.Schemes.SelectMany(UnitsOf).Select(unit => unit.Preset).OfType<UnitPreset>();
        var conditions = Config.NewEnemiesConditions;
        var researched = conditions.LevelConditions.SelectMany(condition => condition.NewUnits)
            .Concat(conditions.SkillConditions.SelectMany(condition => condition.NewUnits));
        foreach (var preset in named.Concat(researched).Concat(Config.BaseAvailableUnits.AllUnits).Distinct())
        {
            Assert.Contains(preset, Config.Units.AllUnits);
            var mind = preset.Behaviour!;
            Assert.NotNull(_game.Set.Settings.BotsMoveTacticsConfig.GetSettings(mind.MovementTactics.ConfigId));
            Assert.All(Config.Levels.Schemes,
                scheme => Assert.Contains(mind.GroupId, scheme.BrainConfig!.GroupConfigs.Select(group => group.GroupId)));
            Assert.All(AttacksOf(preset),
                attack => Assert.True(CanBeReached(attack), $"{preset} never gets where he could use {attack.Key}."));
        }

        Assert.Equal(2, Config.BaseAvailableUnits.AllUnits.Select(unit => unit.UnitType).Distinct().Count());
    }

    [Fact]
    public void Whoever_learns_an_ultimate_has_a_rival()
    {
        var flow = new FlowFixture(level: 2).SkipTo<GamePreparedState>();
        var rival = flow.Game.Set.Units.Of(Acrobat.Second);
        Assert.DoesNotContain(rival, flow.Get<IAvailableUnits>().Units);
        flow.Game.SkipTo(level: 2, allSkills: true);
        Assert.Contains(rival, flow.Get<IAvailableUnits>().Units);
    }

    /// <summary>
    /// Any fight may take place anywhere, so every place has all doors; whoever comes in finds the way, and stands on free ground.
    /// </summary>
    [Theory]
    [MemberData(nameof(Places))]
    public void Every_place_has_all_doors_and_ways_in(string place)
    {
        _game.Open();
        var world = _game.World;
        world.Scenes.Load(place);
        world.Loop.StepFrames(3);
        var points = _game.Container.Resolve<ISpawnPointsProvider>();
        var path = new NavigationPath();
        foreach (var id in Config.Levels.Schemes.SelectMany(UnitsOf).Select(unit => unit.SpawnPoint).Distinct())
        {
            var point = points.Get(id)!;
            Assert.NotEmpty(point.PointsOfInterest);
            foreach (var target in point.PointsOfInterest)
            {
                Assert.True(world.Navigation.Nearest(target.Position, 0.3f, NavigationArea.Walkable, out _),
                    $"{place}: {target.Position} of '{id}' is taken.");
                world.Navigation.FindPath(point.Position, target.Position, NavigationArea.All, path);
                Assert.True(path.Status == PathStatus.Complete, $"{place}: nobody gets from '{id}' to {target.Position}.");
            }
        }

        var start = world.Objects.Find<PlayerSpawnPoint>()!;
        Assert.All(Config.Levels.Schemes,
            scheme => Assert.Equal(scheme.PlayerSpawnPoint, start.Get(scheme.PlayerSpawnPoint).Object.Require<SpawnPoint>().Key));
        Assert.Empty(((MemoryLogger)world.Logger).Errors);
    }

    [Fact]
    public void The_campaign_goes_on_for_ever_and_knows_its_places()
    {
        var levels = new LevelsStructureProvider(Config);
        var schemes = new LevelSchemeProvider(Config, _game.World);
        for (var number = 1; number <= 100; number++)
        {
            var level = levels.Get(number);
            Assert.True(_game.World.Scenes.Knows(level.Scene.Scene));
            Assert.NotNull(level.Scheme ?? schemes.Get(level.Scene.Scene));
            Assert.NotNull(levels.GetLevelFamily(number));
        }

        Assert.True(Config.Levels.LevelFamilies.Count(family => family.Levels.Any(level => level.OnLoopType != LevelLoopType.FirstPassOnly))
            > 1);
        Assert.All(Config.Levels.LevelFamilies,
            family => Assert.NotEqual("", Languages.Phrases().GetFrase(family.FamilyId)?.DefaultStr ?? ""));
    }

    [Fact]
    public void Every_round_ends_with_a_boss_who_leaves_his_stash()
    {
        var levels = new LevelsStructureProvider(Config);
        var games = _game.Set.Settings.GameConfig.Campaign.MetaGameTypeSet;
        for (var number = 1; number <= 120; number++)
        {
            var isBoss = levels.Get(number).IsBoss;
            Assert.True(isBoss == LevelOrder.HasBoss(number), $"Level {number}: the last fight of a round is a boss's, and no other.");
            if (isBoss) Assert.Equal((number, MetaGameType.Cases), (number, games.GetInTurn(number).MetaGameType));
        }
    }

    /// <summary>A place in another light, a fight, an enemy or a hero.</summary>
    [Fact]
    public void Until_level_60_no_five_levels_pass_without_something_new()
    {
        var levels = new LevelsStructureProvider(Config);
        var seen = new HashSet<string>();
        var last = 0;
        for (var number = 1; number <= 60; number++)
        {
            var level = levels.Get(number);
            var isNew = seen.Add(level.Scene.Scene);
            if (level.Scheme is { } fight) isNew |= seen.Add(fight.AssetName);
            isNew |= EnemyList.All.Any(enemy => enemy.DrawnAfterLevel == number - 1);
            isNew |= HeroList.All.Any(hero => hero.Growth.PartsUntil == number - 1);
            if (isNew) last = number;
            Assert.True(number - last < 5, $"Level {number} ends a dull stretch.");
        }
    }

    [Fact]
    public void Every_fight_of_the_story_takes_place_once()
    {
        var story = Config.Levels.LevelFamilies.SelectMany(family => family.Levels)
            .Where(level => level.OnLoopType == LevelLoopType.FirstPassOnly);
        Assert.Equal(new LevelSchemes(_game.Set.Units).FirstPass.Select(fight => fight.AssetName).Order(),
            story.Select(level => level.Scheme!.AssetName).Order());
    }

    [Fact]
    public void A_level_pays_exactly_what_the_reward_screens_show()
    {
        _game.Open();
        var inventory = _game.Container.Resolve<IInventoryService>();
        for (var level = 1; level <= 20; level++)
        {
            var before = inventory.GetCash().Amount;
            _game.SkipTo(level + 1);
            var shown = _game.Container.Resolve<ICampaignProgressProvider>().Get().GetLastRegularResourceReward<Cash>();
            Assert.Equal(shown.Amount, inventory.GetCash().Amount - before);
        }
    }

    [Fact]
    public void A_level_stays_the_same_until_the_next_one_is_asked_for_and_its_loot_is_handed_out_as_copies()
    {
        _game.Open(level: 11);
        var current = _game.Container.Resolve<ICurrentLevelService>();
        var level = current.Current;
        Assert.Same(level, current.Current);
        level.Scheme.UnitLootSet = [new HeroToken(3), new Cash(5)];
        var loot = Assert.Single(_game.Container.Resolve<ICampaignLevelInfoProvider>().GetLoot());
        Assert.Equal((typeof(Cash), 5), (loot.GetType(), loot.Amount));
        Assert.NotSame(level.Scheme.UnitLootSet[1], loot);
        current.CompleteLevel();
        Assert.Equal(12, current.LevelNumber);
        Assert.Same(level, current.Current);
        current.Reset();
        Assert.NotSame(level, current.Current);
    }

    private static IEnumerable<WaveUnitConfig> UnitsOf(LevelScheme scheme) =>
        scheme.Phases.OfType<WavesPhaseConfig>().SelectMany(phase => phase.Waves).SelectMany(wave => wave.Units);

    private static IEnumerable<ActiveSkillModel> AttacksOf(UnitPreset preset)
    {
        var attacks = preset.Skills.ActiveSkills.Concat(preset.Stages.SelectMany(stage => stage.SkillsOnStage))
            .Select(entry => entry.SkillModel).Where(skill => skill.SkillFamily == SkillFamilies.Attack).ToArray();
        Assert.NotEmpty(attacks);
        return attacks;
    }

    /// <summary>Enemies aim at a certain gap between the bodies. It has to lie in the range of the skill.</summary>
    private static bool CanBeReached(ActiveSkillModel attack)
    {
        const float radius = 0.38f;
        var gap = 0.7f * attack.UsageRange.Length() - radius;
        var search = attack.SearchConfig!;
        var reach = search.AngleVolume?.AvailableDistance ?? search.MeshScanVolumeConfig!.AvailableDistance;
        return !attack.UsageRange.IsZero() && attack.UsageRange.IsBetween(gap) && reach.Y >= 8;
    }
}
