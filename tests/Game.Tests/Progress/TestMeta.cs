/*
 * Wires the real meta-game services into a container over an in-memory store and log, so that
 * tests can run the game's progress without a window or a network. The object registers itself for
 * the configuration, level, unit and cloud interfaces, which lets a test steer those services
 * through its properties. Get resolves a service, and Open also runs GameOpener, which most tests
 * need before there is a game state. Handing one instance's Preferences to the next imitates a
 * restart.
 */
using Arena.Common.Metagame.Configuration.Assets;
using Arena.Common.Metagame.Services;
using Arena.Common.Metagame.Tests;
using Arena.Engine.Composition;
using Arena.Engine.Signals;
using Arena.Engine.Storage;
using Arena.Game.Foundation.Settings;
using Arena.Game.Foundation.Signals;
using Arena.Game.Foundation.Storage;
using Arena.Game.Levels;
using Arena.Game.Progress;
using Arena.Game.Services;
using Arena.Game.Services.Remote;

namespace Arena.Game.Tests.Progress;

/// <summary>The meta-game as the program wires it, over preferences that can be taken into a next run.</summary>
internal sealed class TestMeta : IConfigProviderService, ICampaignLevelInfoProvider, IUnitsDatabase, ICloudAppService, IRemoteValues
{
    private readonly Container _container = new();
    private readonly UnitPreset[] _units;

    /// <summary>
    /// Each argument left null is replaced by a fresh one. A config that is passed in is shared,
    /// not copied, so later edits reach every TestMeta built on it.
    /// </summary>
    public TestMeta(IPreferenceStore? preferences = null, GameConfig? config = null)
    {
        Preferences = preferences ?? new MemoryStore();
        Config = config ?? new TestConfig().Config;
        // One unit for each hero, made once here. Heroes added to Config afterwards have none.
        _units = [.. Config.CharacterSet.Select(hero => new UnitPreset { Id = hero.Id })];
        var signals = new SignalBus(Log);
        signals.Declare<SkillObtainedSignal>();
        signals.Declare<CharacterUpgradedSignal>();

        _container.Instance(new World(new() { Logger = Log, Seed = 1 }));
        _container.Instance<ILogger>(Log);
        _container.Instance(Preferences);
        _container.Instance(signals);
        _container.Instance(new EncryptionSettings());
        _container.Single<PreferenceCipher>();
        _container.Single<EncryptedPreferences>().AsInterfaces();
        _container.Single<GameSignalBus>().AsInterfaces();
        _container.Instance(new World(new() { Logger = Log }));
        // The services installer asks for three window templates. One that builds nothing serves
        // for all of them.
        var noWindow = new Template("none", _ => { });
        _container.Install(new ServicesInstaller(new() { AdCard = noWindow, StoreDialog = noWindow, DebugPanel = noWindow }));
        _container.Instance(new AssetDatabase()).AsInterfaces();
        _container.Instance(new CharacterSkinSetConfig()).AsInterfaces();
        // The interface members are mostly explicit, so services reach them by interface and tests
        // do not see them on this class.
        _container.Instance(this).AsInterfaces();
        // The assembly passed here supplies the version written into saved games.
        _container.Install(new MetaInstaller(typeof(TestMeta).Assembly));
    }

    public MemoryLogger Log { get; } = new();
    public IPreferenceStore Preferences { get; }
    public GameConfig Config { get; }
    /// <summary>
    /// The remote patch as JSON. While it is null the cloud counts as not initialized, and it has
    /// to be set before the configuration is first asked for.
    /// </summary>
    public string? Transformation { get; set; }

    /// <summary>What the level just won was.</summary>
    public bool IsBoss { get; set; }

    public T Get<T>() where T : class => _container.Resolve<T>();

    public static TestMeta Open(IPreferenceStore? preferences = null, GameConfig? config = null)
    {
        var meta = new TestMeta(preferences, config);
        meta.Get<GameOpener>().Open();
        return meta;
    }

    /// <summary>
    /// The compiler allows no direct cast from GameConfig to an open T, hence the way through
    /// object. Asking for a type that GameConfig does not fit throws InvalidCastException.
    /// </summary>
    T IConfigProviderService.Get<T>() => (T)(object)Config;
    T IConfigProviderService.Get<T>(string name) => (T)(object)Config;

    IReadOnlyList<IResource> ICampaignLevelInfoProvider.GetLoot() => [];

    IReadOnlyList<UnitPreset> IUnitsDatabase.AllUnits => _units;
    IReadOnlyList<UnitPreset> IUnitsDatabase.FindAll(Predicate<UnitPreset> predicate) => Array.FindAll(_units, predicate);
    UnitPreset? IUnitsDatabase.Find(UnitId unitId) => Array.Find(_units, unit => unit.Id == unitId);

    bool ICloudAppService.IsInitialized => Transformation is not null;
    Task ICloudAppService.Initialize() => Task.CompletedTask;
    /// <summary>
    /// Only the key for the GameConfig patch has a value. Any other key gives empty text.
    /// </summary>
    string IRemoteValues.GetText(string key) => key == "config_transform_GameConfig" ? Transformation! : "";
}
