/*
 * Carries the authored settings, one writable property for each kind, and lists them by name
 * through Entries. Entries reflects over the public properties declared here, skips those without
 * a setter, which leaves out Entries itself, sorts by metadata token because reflection promises
 * no order, and passes each name through EntryName. Values are read while the sequence is
 * enumerated, so a second pass sees what was set in between. Adding, moving or renaming a property
 * therefore changes the entries without any other edit.
 */
using System.Reflection;
using Arena.Common.Metagame.Configuration.Assets;
using Arena.Game.Cameras;
using Arena.Game.Combat.CounterReactions;
using Arena.Game.Combat.Handlers;
using Arena.Game.Combat.Messages;
using Arena.Game.Combat.Senders;
using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Localization;
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Schemes;
using Arena.Game.Levels.Tactics;
using Arena.Game.Services.Links;
using Arena.Game.Services.Remote;
using Arena.Game.Skills.Search;
using Arena.Game.Skills.Usage;
using Arena.Game.Tutorial;
using Arena.Game.Units.Movement;

namespace Arena.Game.App;

/// <summary>
/// All settings that content hands to the game. Each property is served by its type, the first one of a type where there are several,
/// so their order counts.
/// </summary>
[CloudConfigContainer]
public sealed class ConfigData : AuthoredAsset
{
    // Entry names are an exchange format, in which these begin with a small letter.
    private static readonly string[] SmallNames =
    [
        "loadSettings", "demoSettings", "serviceData", "buildSprites", "resourcesViewSettings", "languages", "playerPower",
        "combatMessagesView", "impactEffectsSettings",
    ];

    /// <summary>
    /// Comes first in Entries, under the name loadSettings. Like the other required properties, it
    /// can't be left out of an object initializer without a compile error.
    /// </summary>
    public required GameLoadSettings LoadSettings { get; set; }
    /// <summary>
    /// Not required: content that leaves it out gets default settings, so its entry is then still
    /// filled.
    /// </summary>
    public DemoLevelSettings DemoSettings { get; set; } = new();
    public required UnitTemplatesSettings TemplatesSettings { get; set; }
    public required PlayerInputSettings InputSettings { get; set; }

    [RemoteConfig]
    public required ServiceData ServiceData { get; set; }

    public required BuildSpritesConfig BuildSprites { get; set; }
    public required ResourcesViewSettings ResourcesViewSettings { get; set; }
    public required LanguagePresetDatabase Languages { get; set; }
    public required SceneIconsDictionary SceneIcons { get; set; }
    public required LevelsGeneratorConfig LevelsGenerator { get; set; }
    public required ThirdPersonCameraConfig CameraConfig { get; set; }
    public required UnitDamageHandlersConfig DamageHandlersConfig { get; set; }
    public required UnitDamageSendersConfig DamageSendersConfig { get; set; }
    public required UnitSettings Config { get; set; }
    public required TargetsSearchConfig SearchTargetConfig { get; set; }
    public required LayersConfig UnitlayersConfig { get; set; }
    public required CounterReactionsConfig CounterReactionsConfig { get; set; }
    public required UnitsSkillsDictionary SkillDecoders { get; set; }
    public required AttackPowerSettings PlayerPower { get; set; }
    public required FocusMultiplicationConfig FocusMultiplicationConfig { get; set; }
    public required BotGroupsList BotsBrainConfig { get; set; }
    public required MovementTacticConfigsPreset BotsMoveTacticsConfig { get; set; }
    public required MainThemesSettings MusicSettings { get; set; }
    public required SoundsDatabase SoundsDatabase { get; set; }
    public required TutorialConfiguration TutorialConfiguration { get; set; }
    public required GameConfig GameConfig { get; set; }
    public required AssetDatabase AssetDatabase { get; set; }
    public required CharacterSkinSetConfig CharacterSkinSetConfig { get; set; }
    public required CombatMessagesViewSettings CombatMessagesView { get; set; }
    public required ImpactEffectsSettings ImpactEffectsSettings { get; set; }

    /// <summary>Every property with its name, in the order in which they are written here.</summary>
    public IEnumerable<ConfigEntry> Entries =>
        typeof(ConfigData).GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly)
            .Where(property => property.CanWrite)
            .OrderBy(property => property.MetadataToken)
            .Select(property => new ConfigEntry(EntryName(property.Name), property.GetValue(this)));

    /// <summary>
    /// Compares without regard to case and returns the listed spelling, or the property's own name
    /// if none matches: LoadSettings becomes loadSettings, while SceneIcons is not listed and stays
    /// as it is. When a listed property is renamed, its small name has to follow, or the entry
    /// begins with a capital.
    /// </summary>
    public static string EntryName(string property) =>
        Array.Find(SmallNames, name => name.Equals(property, StringComparison.OrdinalIgnoreCase)) ?? property;
}
