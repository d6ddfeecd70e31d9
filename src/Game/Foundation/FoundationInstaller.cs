/*
 * Registers the basic services of the game in the container, using the objects and templates that
 * content brings. Install goes through one group after another, and most entries only say how to
 * get a service. What is bound through Once, PlaceOnce or Getter is made or looked up when
 * somebody asks, so World and its logger need not be resolved during installation. The input
 * manager is the exception: which of the two is bound is decided here, from the settings.
 */
using Arena.Engine.Signals;
using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Localization;
using Arena.Game.Foundation.Pools;
using Arena.Game.Foundation.Presentation;
using Arena.Game.Foundation.Scenes;
using Arena.Game.Foundation.Signals;
using Arena.Game.Foundation.Storage;
using Arena.Game.Foundation.Timers;

namespace Arena.Game.Foundation;

/// <summary>
/// Settings, signals, input, sounds, pools, languages. The program binds the world and the preferences,
/// somebody else the features of the game configuration.
/// </summary>
public sealed class FoundationInstaller(FoundationContent content) : IInstaller
{
    public void Install(Container container)
    {
        InstallSettings(container);
        InstallSignals(container);
        InstallInput(container);
        InstallPresentation(container);
        InstallPools(container);
        // Nothing is kept between requests, unlike with Once, so whoever asks gets a runner of his
        // own.
        container.Getter<ICoroutineRunner>(asking => new CoroutineRunnerRoot(asking.Resolve<World>()));
        container.Single<TimerManager>();
        container.Single<SceneLoader>().AsInterfaces();
        // Its constructor takes the sounds and the music, so creating it is what gets both
        // templates placed.
        container.Single<FoundationStart>().AsInterfaces();
    }

    private void InstallSettings(Container container)
    {
        container.Instance<ISaveLoadConfigService>(new SaveLoadConfigService(content.Settings));
        container.Single<ConfigProviderService>().AsInterfaces();
        container.Single<DevelopmentSettings>().AsInterfaces();
        container.Instance(content.GameSettings);
        container.Instance(content.Encryption);
        container.Single<PreferenceCipher>();
        container.Single<EncryptedPreferences>().AsInterfaces();
        // Looked up among the settings through IConfigProviderService, not created here.
        container.Setting<AssetDatabase>().As<IAssetDatabase>();
    }

    private static void InstallSignals(Container container)
    {
        container.Getter(asking => asking.Resolve<World>().Logger);
        // All share one bus, and both input signals are declared before anybody can get hold of
        // it. The input managers fire exactly these two.
        container.Once(() =>
        {
            var signals = new SignalBus(container.Resolve<ILogger>());
            signals.Declare<ButtonInputSignal>();
            signals.Declare<DirectionInputSignal>();
            return signals;
        });
        container.Single<GameSignalBus>().AsInterfaces();
    }

    private void InstallInput(Container container)
    {
        // One touchscreen entry is enough for the screen manager. Settings without any
        // PlayerInputSettings, or none at all, give the keyboard. A later change of InputType does
        // not swap the manager.
        var isKeyboard = content.Settings.All(entry => entry.Config is not PlayerInputSettings { InputType: InputType.TOUCHSCREEN });
        if (isKeyboard) container.Single<KeyboardInputManager>().AsInterfaces();
        else container.Single<ScreenInputManager>().AsInterfaces();
        container.Single<InputLocker>();
    }

    private void InstallPresentation(Container container)
    {
        // The template is built and activated on the first request, and later requests get the
        // same component.
        container.PlaceOnce<SoundsManager>(content.Sounds).As<ISoundsManager>();
        container.PlaceOnce<MusicManager>(content.Music).As<IMusicManager>();
        container.Instance(content.Localization);
        container.Instance(content.DeviceLanguage);
        container.Single<LanguageController>();
        container.Single<Vibrate>();
    }

    private void InstallPools(Container container)
    {
        container.Instance(content.Effects);
        container.Single<EffectsPoolsManger>().As<IEffectsPoolsManger>();
        container.Instance(content.Pools);
        container.Single<PoolsManager>().As<IPoolsManager>();
    }
}
