/*
 * Registers what the level code needs in the container. Configurations come through getters that
 * ask the config service, and the services are registered as singles under their interfaces.
 * Phases aren't listed, because PhaseFactory creates them from their settings.
 */
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Loop;
using Arena.Game.Levels.Research;
using Arena.Game.Levels.Schemes;
using Arena.Game.Levels.Spawning;

namespace Arena.Game.Levels;

/// <summary>Levels, waves and enemy AI. Needs the foundation, the meta-game and units.</summary>
public sealed class LevelsInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Getter(Settings<LevelsGeneratorConfig>);
        // The unit database and the conditions are parts of the generator's config, so they are
        // reached through it and not asked for as configs of their own.
        container.Getter<IUnitsDatabase>(asking => Settings<LevelsGeneratorConfig>(asking).Units);
        container.Getter(asking => Settings<LevelsGeneratorConfig>(asking).NewEnemiesConditions);
        // GameFactory receives this one as its base and uses it until a prepared level brings its
        // own.
        container.Getter<IBrainConfig>(Settings<BotGroupsList>);

        container.Single<BotGroupsFactory>().AsInterfaces();
        container.Single<BotsBrainProvider>().AsInterfaces();
        container.Single<SpawnPointsManager>().AsInterfaces();
        container.Single<PhaseFactory>().AsInterfaces();
        container.Single<LevelSchemeProvider>().AsInterfaces();
        container.Single<LevelsStructureProvider>().AsInterfaces();
        container.Single<StoredUnits>().AsInterfaces();
        container.Single<AvailableUnitsPool>().AsInterfaces();
        container.Single<LevelsGenerator>().AsInterfaces();
        container.Single<CurrentLevelProvider>().AsInterfaces();
        container.Single<CurrentLevelService>().AsInterfaces();
        container.Single<NewEnemiesResearcher>().AsInterfaces();
    }

    private static T Settings<T>(Container asking) where T : class => asking.Resolve<IConfigProviderService>().Get<T>();
}
