using System.Globalization;
using System.Reflection;
using Arena.Content.Arenas;
using Arena.Content.Interface;
using Arena.Content.Interface.Windows;
using Arena.Content.Levels;
using Arena.Content.Progress;
using Arena.Content.Services;
using Arena.Game.App;
using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Localization;

namespace Arena.Content;

/// <summary>Everything authored, put together for one run of the game.</summary>
public sealed class GameSet
{
    private readonly LocalizedFrasesDatabase _phrases = Languages.Phrases();
    private readonly GameConfig _progress = ProgressConfig.Create();
    private readonly UnitSkins _skins = new();

    /// <param name="program">Tells version and build.</param>
    /// <param name="language">The system's, unless told.</param>
    /// <param name="inputType">What the game is played with.</param>
    public GameSet(Assembly program, DeviceLanguage? language = null, InputType inputType = InputType.KEYBOARD)
    {
        Units = new(_skins, _phrases);
        Settings = CreateSettings(inputType);
        Content = new()
        {
            Foundation = FoundationSet.Create(Settings.Entries, Sounds, _phrases, language
                ?? DeviceLanguage.Of(CultureInfo.CurrentUICulture), Projectiles.All),
            Cameras = Cameras.Manager(),
            Interface = WindowSet.Create(Settings.InputSettings),
            Stand = HeroStand.Template,
            Hints = Hints.Service,
            Services = ServiceSet.Create(_phrases),
            AnimatorPreset = _skins.AnimatorPreset,
            Webs = WebTemplates.Create(),
            Loot = Loot.Create(),
            Program = program,
        };
    }

    public UnitPresets Units { get; }
    public ConfigData Settings { get; }
    public GameContent Content { get; }

    /// <summary>Makes its sounds when it is told to.</summary>
    public SoundLibrary Sounds { get; } = new();

    /// <summary>Builds the pictures of arenas when they are first entered.</summary>
    public PlaceLibrary Scenery { get; } = new();

    public IEnumerable<SceneRecipe> Scenes =>
    [
        // Interface, cameras and services outlive every scene, so these have no objects of their own.
        new(Settings.LoadSettings.PreloaderScene.Scene), new(Settings.LoadSettings.GameScene.Scene),
        new(Settings.LoadSettings.TestScene.Scene),
        .. ArenaList.InEveryLight.Select(place => LevelScene.Of(place, Scenery, Sounds)),
    ];

    private ConfigData CreateSettings(InputType inputType) => new()
    {
        AssetName = "settings",
        LoadSettings = new(),
        TemplatesSettings = UnitTemplates.Create(),
        InputSettings = Controls.Create(inputType),
        ServiceData = new(),
        BuildSprites = new() { LoadingScreen = SplashSprites.Ground },
        ResourcesViewSettings = Pictures.Resources(),
        Languages = Languages.Presets(),
        SceneIcons = LevelOrder.Icons(),
        LevelsGenerator = LevelOrder.Create(Units),
        CameraConfig = Cameras.Orbits(),
        DamageHandlersConfig = DamageChains.Handlers(),
        DamageSendersConfig = DamageChains.Senders(),
        Config = UnitRules.Create(),
        SearchTargetConfig = CombatTuning.SearchTarget(),
        UnitlayersConfig = UnitRules.Layers(),
        CounterReactionsConfig = CounterRules.Create(),
        SkillDecoders = Units.Skills,
        PlayerPower = CombatTuning.PlayerPower(),
        FocusMultiplicationConfig = CombatTuning.FocusMultiplications(),
        BotsBrainConfig = AttackTokens.Usual,
        BotsMoveTacticsConfig = EnemyTactics.All,
        MusicSettings = SoundTable.Themes(),
        SoundsDatabase = SoundTable.Create(Sounds),
        GameConfig = _progress,
        AssetDatabase = Pictures.Of(_progress),
        CharacterSkinSetConfig = _skins.OfHeroes(),
        CombatMessagesView = FightWords.Create(),
        TutorialConfiguration = Lessons.Create(),
        ImpactEffectsSettings = CombatTuning.ImpactEffects(),
    };
}
