using Arena.Common.Metagame.Core;
using Arena.Common.Metagame.Services;
using Arena.Content.Combat;
using Arena.Content.Progress;
using Arena.Content.Settings;
using Arena.Content.Skills;
using Arena.Content.Sounds;
using Arena.Content.Units;
using Arena.Engine.Composition;
using Arena.Engine.Signals;
using Arena.Engine.Storage;
using Arena.Game.Combat;
using Arena.Game.Foundation;
using Arena.Game.Foundation.Localization;
using Arena.Game.Levels;
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Schemes;
using Arena.Game.Progress;
using Arena.Game.Services.Remote;
using Arena.Game.Skills;
using Arena.Game.Units;

namespace Arena.Training;

/// <summary>The game without its levels. What they would know is answered here.</summary>
internal sealed class TrainingInstaller(UnitSkins skins, LocalizedFrasesDatabase phrases, UnitPresets presets) : IInstaller
{
    public void Install(Container container)
    {
        container.Instance<IPreferenceStore>(new MemoryStore());
        container.Install(
            new FoundationInstaller(Foundation()), new MetaInstaller(typeof(TrainingInstaller).Assembly),
            new UnitsInstaller(), new CombatInstaller(), new SkillsInstaller(new()));
        container.Instance(WebTemplates.Create());
        container.Instance(new NoLevels(presets)).AsInterfaces();
        var signals = container.Resolve<SignalBus>();
        signals.Declare<SkillObtainedSignal>();
        signals.Declare<CharacterUpgradedSignal>();
    }

    private FoundationContent Foundation()
    {
        var sounds = new SoundLibrary();
        return new()
        {
            Settings =
            [
                new("GameConfig", ProgressConfig.Create()),
                new("InputSettings", Controls.Create()),
                new("CameraConfig", Cameras.Orbits()),
                new("SoundsDatabase", SoundTable.Create(sounds)),
                new("TemplatesSettings", UnitTemplates.Create()),
                new("Config", UnitRules.Create()),
                new("UnitlayersConfig", UnitRules.Layers()),
                new("CharacterSkinSetConfig", skins.OfHeroes()),
                new("SkillDecoders", Skillbook.Create(presets)),
                new("SearchTargetConfig", CombatTuning.SearchTarget()),
                new("CounterReactionsConfig", CounterRules.Create()),
                new("DamageHandlersConfig", DamageChains.Handlers()),
                new("DamageSendersConfig", DamageChains.Senders()),
                new("PlayerPower", CombatTuning.PlayerPower()),
                new("FocusMultiplicationConfig", CombatTuning.FocusMultiplications()),
                new("combatMessagesView", FightWords.Create()),
                new("ImpactEffectsSettings", CombatTuning.ImpactEffects()),
            ],
            Cameras = Cameras.Manager(),
            Sounds = SoundTable.Sounds(),
            Music = SoundTable.Music(sounds),
            Effects = EffectPools.Effects(),
            Pools = new() { PoolableElements = EffectPools.Elements() },
            Localization = Languages.Create(phrases),
            DeviceLanguage = new(LanguageCode.English),
        };
    }

    private sealed class NoLevels(UnitPresets presets) : IUnitsDatabase, ICampaignLevelInfoProvider, ICurrentLevelService, ICloudAppService,
        IRemoteValues, IBotsBrainProvider
    {
        public IReadOnlyList<UnitPreset> AllUnits { get; } = [.. presets.All];
        public int LevelNumber => 1;
        public Level Current => throw new NotSupportedException("There are no levels on the training ground.");
        public bool IsBoss => false;
        public bool IsInitialized => true;

        public IReadOnlyList<UnitPreset> FindAll(Predicate<UnitPreset> predicate) => [.. AllUnits.Where(unit => predicate(unit))];
        public UnitPreset? Find(UnitId unitId) => AllUnits.FirstOrDefault(unit => unit.Id == unitId);
        public IReadOnlyList<IResource> GetLoot() => [];
        public Task Initialize() => Task.CompletedTask;
        public string GetText(string key) => "{}";

        public void CompleteLevel()
        {
        }

        public void Reset()
        {
        }

        IBotsBrain IBotsBrainProvider.Current => throw new NotSupportedException("Nobody thinks on the training ground.");
    }
}
