/*
 * Tells the container how to supply the saved game, the configuration, the rules, the services and
 * the roster. What keeps state in its own fields, such as GameStateStorage with the loaded game
 * and GameConfigProvider with the patched configuration, is registered as Single, so that all who
 * ask share it. Classes that only work on that state are mostly Transient. Before changing one
 * from Single to Transient, check whether it holds something between calls.
 */
using System.Reflection;
using Arena.Common.Metagame.Entities;
using Arena.Common.Metagame.Serialization;
using Arena.Common.Metagame.Utils;
using Arena.Game.Progress.Roster;

namespace Arena.Game.Progress;

/// <summary>
/// The whole game between the battles. From elsewhere it needs the world, the preferences, the settings, the signal bus,
/// the cloud, the units
/// and somebody who knows the level that was played.
/// </summary>
/// <param name="program">Tells version and build.</param>
public sealed class MetaInstaller(Assembly program) : IInstaller
{
    public void Install(Container container)
    {
        InstallSavedGame(container);
        InstallConfiguration(container);
        InstallRules(container);
        InstallServices(container);
        InstallRoster(container);
    }

    private void InstallSavedGame(Container container)
    {
        // The version and the build info are made right here, because they are read from the
        // assembly that this installer was given.
        container.Instance(ApplicationVersion.Of(program));
        container.Instance(new AppBuildInfoProvider(program)).AsInterfaces();
        // JsonSerializer takes these settings in its constructor, so they decide the text form of
        // both saves and configuration.
        container.Instance(new DefaultSerializerSettings());
        container.Single<JsonSerializer>().AsInterfaces();
        container.Single<DeviceSettingsProvider>().AsInterfaces();
        // Must be one: it holds the loaded game and the remembered read failure. With a second
        // instance, a save through one would leave the other with its old game.
        container.Single<GameStateStorage>().AsInterfaces();
        // GameOpener takes the migration and the repair, and the repair takes the start pack. The
        // opener, the migration and the repair keep nothing between calls, so a new instance loses
        // nothing.
        container.Transient<GameStateMigration>();
        container.Transient<StartPack>();
        container.Transient<ImpossibleValuesRepair>();
        container.Transient<GameOpener>();
    }

    private static void InstallConfiguration(Container container)
    {
        // GameConfigModifier takes this to try out a patched configuration before it is handed on.
        container.Transient<AssetTrial>();
        container.Transient<GameConfigModifier>().AsInterfaces();
        // Must be one: it caches the modified configuration. A second instance would run patch and
        // trial again, and could end up with another result if the remote values arrived between
        // the two.
        container.Single<GameConfigProvider>().AsInterfaces();

        // AssetTrial builds CharacterConfiguration, SkillConfiguration, ShopProductConfiguration,
        // ShopConfiguration and DefaultCharacterSkinSetConfiguration by hand from a candidate
        // configuration. A new constructor parameter in one of them has to be supplied there as
        // well.
        container.Transient<GameConfiguration>().AsInterfaces();
        container.Transient<InAppPurchaseConfiguration>().AsInterfaces();
        container.Transient<ContentPackConfiguration>().AsInterfaces();
        container.Transient<ChestConfiguration>().AsInterfaces();
        container.Transient<CharacterConfiguration>().AsInterfaces();
        container.Transient<SkillConfiguration>().AsInterfaces();
        container.Transient<EnemyConfiguration>().AsInterfaces();
        container.Transient<OfferConfiguration>().AsInterfaces();
        container.Transient<ShopProductConfiguration>().AsInterfaces();
        container.Transient<ShopConfiguration>().AsInterfaces();
        container.Transient<DailyRewardsConfiguration>().AsInterfaces();
        container.Transient<GoldenChestConfiguration>().AsInterfaces();
        container.Transient<StarterPackOfferConfiguration>().AsInterfaces();
        container.Transient<CampaignConfiguration>().AsInterfaces();
        container.Transient<GameSettingsConfiguration>().AsInterfaces();
        container.Transient<GameFeaturesConfiguration>().AsInterfaces();
        container.Transient<RateUsConfiguration>().AsInterfaces();
        container.Transient<AttributionEventsConfiguration>().AsInterfaces();
        container.Transient<CharacterUnlockConfiguration>().AsInterfaces();
        container.Transient<RouletteConfiguration>().AsInterfaces();
        container.Transient<PremiumSubscriptionConfiguration>().AsInterfaces();
        container.Transient<PromoCharactersConfiguration>().AsInterfaces();
        container.Transient<AdConfiguration>().AsInterfaces();
        container.Transient<MediationAdConfiguration>().AsInterfaces();
        container.Transient<DefaultCharacterSkinSetConfiguration>().AsInterfaces();
    }

    private static void InstallRules(Container container)
    {
        // Each run of this function draws a number from the random source of the World and makes a
        // new service with it. The World is looked up only then, so it need not be registered yet
        // while this installer runs, but must be by the time somebody asks for random numbers.
        container.Getter<IRandomService>(asking => new DefaultRandomService(asking.Resolve<World>().Random.Range(0, int.MaxValue)));
        container.Single<WorldTimeProvider>().AsInterfaces();
        container.Transient<ResourceModel>().AsInterfaces();
        container.Transient<PriceModel>().AsInterfaces();
        container.Transient<ContentModel>().AsInterfaces();
        container.Transient<ChestModel>().AsInterfaces();
        container.Transient<SkillTreeModel>().AsInterfaces();

        // They know the heroes and skills that are not held yet, so there must be one of each.
        container.Single<CharacterFactory>().AsInterfaces();
        container.Single<SkillFactory>().AsInterfaces();
    }

    private static void InstallServices(Container container)
    {
        // As these are Transient, whatever has to outlast a call belongs in the GameState or in a
        // Single, not in a field of a service. GameOpener depends on four of them at start: the
        // game, skill, character and chest services.
        container.Transient<GameService>().AsInterfaces();
        container.Transient<CharacterProvider>().AsInterfaces();
        container.Transient<CharacterService>().AsInterfaces();
        container.Transient<SkillService>().AsInterfaces();
        container.Transient<InventoryService>().AsInterfaces();
        container.Transient<ChestService>().AsInterfaces();
        container.Transient<WelcomeChestService>().AsInterfaces();
        container.Transient<GoldenChestService>().AsInterfaces();
        container.Transient<OfferService>().AsInterfaces();
        container.Transient<StarterPackOfferService>().AsInterfaces();
        container.Transient<ShopService>().AsInterfaces();
        container.Transient<PriceService>().AsInterfaces();
        container.Transient<PromoCharactersService>().AsInterfaces();
        container.Transient<DailyRewardsService>().AsInterfaces();
        container.Transient<SubscriptionInfoProvider>().AsInterfaces();
        container.Transient<PremiumSubscriptionProvider>().AsInterfaces();
        container.Transient<PremiumSubscriptionService>().AsInterfaces();
        container.Transient<CampaignProgressProvider>().AsInterfaces();
        container.Transient<CharacterUnlockProvider>().AsInterfaces();
        container.Transient<CampaignService>().AsInterfaces();
        container.Transient<TutorialService>().AsInterfaces();
        container.Transient<CampaignStatsProvider>().AsInterfaces();
        container.Transient<InAppPurchaseStatsProvider>().AsInterfaces();
        container.Transient<InternalStatsProvider>().AsInterfaces();
    }

    private static void InstallRoster(Container container)
    {
        // Here each class is registered under one named interface instead of all that it
        // implements, so a further interface on one of them needs a registration of its own.
        container.Single<CharactersProvider>().As<ICharactersProvider>();
        container.Single<ViewCharactersProvider>().As<IViewCharactersProvider>();
        container.Single<CharacterUpgradeService>().As<ICharacterUpgradeService>();
        container.Single<VisualNotificationsService>().As<IVisualNotificationsService>();
        // Registered only as something to initialize, so other classes can't ask for it by an
        // interface of its own.
        container.Single<AvailableCharacterUpgradesCalculator>().As<INeedInitialize>();
    }
}
