using System.Numerics;
using Arena.Common.Metagame.Core;
using Arena.Common.Metagame.Services;
using Arena.Content.Combat;
using Arena.Content.Moves;
using Arena.Content.Progress;
using Arena.Content.Settings;
using Arena.Content.Skills;
using Arena.Content.Sounds;
using Arena.Content.Units;
using Arena.Engine;
using Arena.Engine.Composition;
using Arena.Engine.Input;
using Arena.Engine.Logging;
using Arena.Engine.Maths;
using Arena.Engine.Physics;
using Arena.Engine.Scenes;
using Arena.Engine.Signals;
using Arena.Engine.Storage;
using Arena.Game.Combat;
using Arena.Game.Combat.Targets;
using Arena.Game.Combat.Weapons;
using Arena.Game.Foundation;
using Arena.Game.Foundation.Cameras;
using Arena.Game.Foundation.Localization;
using Arena.Game.Levels;
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Enemies;
using Arena.Game.Levels.Schemes;
using Arena.Game.Progress;
using Arena.Game.Services.Remote;
using Arena.Game.Skills;
using Arena.Game.Tests.Fakes;
using Arena.Game.Units;

namespace Arena.Content.Tests.Fights;

/// <summary>
/// A hero and enemies as the game builds them, on a bare floor and without a window. The player is a script; the enemies
/// stand where they are until a test has them strike.
/// </summary>
internal sealed class Fight : IUnitsDatabase, ICampaignLevelInfoProvider, ICurrentLevelService, ICloudAppService, IRemoteValues, IBotsBrainProvider, IBotsBrain
{
    private readonly Container _container = new();
    private readonly UnitPresets _presets;
    private IUnit[] _targets = [];

    public Fight(string hero, params IReadOnlyList<SkillId> obtained)
    {
        World = new(new() { Logger = Log, Seed = 1, Layers = ArenaLayers.CreateTable() });
        ArenaLayers.SetUp(World.Physics.Matrix, World.Layers);
        World.Input.Device = Player;
        AddFloor();

        var skins = new UnitSkins(new MoveLibrary());
        var phrases = Languages.Phrases();
        _presets = new(skins, phrases);
        Install(skins, phrases);
        _container.Resolve<GameOpener>().Open();
        World.Loop.Run(_container);
        foreach (var skill in obtained) _container.Resolve<ISkillService>().ObtainTemporary(skill);

        Hero = Enter(hero, default, bearing: 0, isBot: false);
        Hero.IsActive = true;
        _targets = [Hero];
        var cameras = _container.Resolve<ICameraManager>();
        cameras.PlayerCamera.SetFollowTarget(Hero);
        cameras.SetCamera(CameraType.Game);
        Step(10);
    }

    public World World { get; }
    public MemoryLogger Log { get; } = new();
    public ScriptedInput Player { get; } = new();
    public IUnit Hero { get; }

    /// <summary>Looks at the hero.</summary>
    public IUnit AddEnemy(string name, Vector3 position)
    {
        var enemy = Enter(name, position, Angles.BearingOf(Hero.Body.Position - position), isBot: true);
        var mind = enemy.Body.Transform.Object.Require<FakeMind>();
        mind.Prey = Hero;
        enemy.IsActive = true;
        _container.Resolve<IActiveEnemyProvider>().ActivateEnemy(mind);
        Step(10);
        return enemy;
    }

    public void Step(int frames = 1) => World.Loop.StepFrames(frames);

    public void Press(Key key)
    {
        Player.Hold(key);
        Step();
        Player.Release(key);
        Step();
    }

    private IUnit Enter(string name, Vector3 position, float bearing, bool isBot)
    {
        var preset = _presets.All.First(preset => preset.AssetName == name);
        var unit = _container.Resolve<IUnitFactory>().CreateUnit(preset, position, isBot);
        unit.Body.Transform.Rotation = Rotations.Euler(0, bearing, 0);
        unit.Body.Transform.Object.SetActive(true);
        return unit;
    }

    private void AddFloor()
    {
        var floor = new SceneObject(World, "floor") { Layer = World.Layers[ArenaLayers.Environment] };
        floor.Add(new BoxCollider { Size = new(100, 1, 100), Center = new(0, -0.5f, 0) });
        floor.SetActive(true);
    }

    private void Install(UnitSkins skins, LocalizedFrasesDatabase phrases)
    {
        var sounds = new SoundLibrary();
        _container.Instance(World);
        _container.Instance<IPreferenceStore>(new MemoryStore());
        _container.Install(
            new FoundationInstaller(new()
            {
                Settings =
                [
                    new("TemplatesSettings", Templates()),
                    new("InputSettings", Controls.Create()),
                    new("CameraConfig", Cameras.Orbits()),
                    new("DamageHandlersConfig", DamageChains.Handlers()),
                    new("DamageSendersConfig", DamageChains.Senders()),
                    new("Config", UnitRules.Create()),
                    new("SearchTargetConfig", CombatTuning.SearchTarget()),
                    new("UnitlayersConfig", UnitRules.Layers()),
                    new("CounterReactionsConfig", CounterRules.Create()),
                    new("SkillDecoders", Skillbook.Create(_presets)),
                    new("PlayerPower", CombatTuning.PlayerPower()),
                    new("FocusMultiplicationConfig", CombatTuning.FocusMultiplications()),
                    new("SoundsDatabase", SoundTable.Create(sounds)),
                    new("GameConfig", ProgressConfig.Create()),
                    new("CharacterSkinSetConfig", skins.OfHeroes()),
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
            }),
            new MetaInstaller(typeof(Fight).Assembly), new UnitsInstaller(), new CombatInstaller(), new SkillsInstaller(new()));
        _container.Instance(this).AsInterfaces();
        _container.Instance(WebTemplates.Create());
        var signals = _container.Resolve<SignalBus>();
        signals.Declare<SkillObtainedSignal>();
        signals.Declare<CharacterUpgradedSignal>();
    }

    private static UnitTemplatesSettings Templates() => new()
    {
        PlayerTemplate = new("Player", unit =>
        {
            UnitTemplates.BuildHero(unit);
            unit.Add<PlayerCombatManager>();
            unit.Add<WeaponsManager>();
        }),
        EnemyTemplate = new("Enemy", unit =>
        {
            UnitTemplates.BuildEnemy(unit);
            unit.Add<EnemyCombatManager>();
            unit.Add<WeaponsManager>();
            unit.Add<FakeMind>();
        }),
    };

    IReadOnlyList<UnitPreset> IUnitsDatabase.AllUnits => [.. _presets.All];
    IReadOnlyList<UnitPreset> IUnitsDatabase.FindAll(Predicate<UnitPreset> predicate) => [.. _presets.All.Where(unit => predicate(unit))];
    UnitPreset? IUnitsDatabase.Find(UnitId unitId) => _presets.All.FirstOrDefault(unit => unit.Id == unitId);
    bool ICampaignLevelInfoProvider.IsBoss => false;
    IReadOnlyList<IResource> ICampaignLevelInfoProvider.GetLoot() => [];
    Level ICurrentLevelService.Current => throw new NotSupportedException();
    int ICurrentLevelService.LevelNumber => 1;
    bool ICloudAppService.IsInitialized => false;
    Task ICloudAppService.Initialize() => Task.CompletedTask;
    string IRemoteValues.GetText(string key) => "";
    IBotsBrain IBotsBrainProvider.Current => this;
    IReadOnlyList<IUnit> IBotsBrain.Targets => _targets;
    int IBotsBrain.TokensLimit => 0;
    int IBotsBrain.TotalAvailableTokens => 0;
    IReadOnlyList<IBotGroup> IBotsBrain.Groups => [];

    void ICurrentLevelService.CompleteLevel()
    {
    }

    void ICurrentLevelService.Reset()
    {
    }

    void IBotsBrainProvider.Reset()
    {
    }

    void IBotsBrain.SetConfiguration(IBrainConfig config)
    {
    }

    void IBotsBrain.DeclareTargets(params IUnit[] targets)
    {
    }

    void IBotsBrain.ClearTargets()
    {
    }

    void IBotsBrain.SetPlay(bool isPlaying)
    {
    }

    void IBotsBrain.RegisterBot(IBot bot)
    {
    }

    void IBotsBrain.RemoveBot(IBot bot)
    {
    }

    void IBotsBrain.ReturnToken(IAttackToken? token)
    {
    }
}
