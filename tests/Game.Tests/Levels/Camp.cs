/*
 * Builds the surroundings for tests of enemies, brains and waves: a TestArena with a hero, a brain
 * that has him as its target, and real EnemyController minds on fake units. Tests call AddEnemy to
 * get an enemy that is switched on and thinking, then Step to let frames pass. Waves ask for units
 * through IUnitFactory instead and get them switched off. Both ways go through MakeEnemy, which
 * records the unit in Made. The camp also hands itself to each mind as its config provider, but it
 * answers no request.
 */
using Arena.Engine.Behaviours;
using Arena.Engine.Storage;
using Arena.Game.Foundation.Storage;
using Arena.Game.Levels.Behaviour;
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Enemies;
using Arena.Game.Levels.Research;
using Arena.Game.Levels.Schemes;
using Arena.Game.Levels.Spawning;
using Arena.Game.Levels.Tactics;

namespace Arena.Game.Tests.Levels;

/// <summary>
/// Enemies with real minds in bodies that do only as a test says, and a hero whom they mean. It also makes units for waves.
/// </summary>
internal sealed class Camp : IUnitFactory, IConfigProviderService
{
    private static readonly IdleTacticConfig Idle = new() { ExecuteDuration = new(1, 1), LookAtTarget = true };

    /// <summary>
    /// Property initializers have run by now, so Arena is there. The brain comes before the hero,
    /// who is then declared as its target; without that, enemies would have nobody to attack.
    /// </summary>
    public Camp(IBrainConfig? turns = null)
    {
        Preferences = new(new MemoryStore(), new(new()), Arena.Log);
        Brain = new(turns ?? new BrainConfig(), new BotGroupsFactory(Arena.World), Arena.World);
        Hero = AddUnit(UnitType.Player, Vector3.Zero);
        Brain.Current.DeclareTargets(Hero);
    }

    /// <summary>
    /// Subscribers are not kept, because the camp announces no spawns.
    /// </summary>
    public event Action<IUnit>? OnSpawnUnit
    {
        add { }
        remove { }
    }

    public TestArena Arena { get; } = new();
    public EncryptedPreferences Preferences { get; }
    public BotsBrainProvider Brain { get; }
    public ActiveEnemyProvider Enemies { get; } = new();
    public SpawnPointsManager Places { get; } = new();
    public FakeUnit Hero { get; }
    public IUnit? Player => Hero;

    /// <summary>In the order in which waves or tests have asked for them.</summary>
    public List<FakeUnit> Made { get; } = [];

    /// <summary>
    /// Read at the moment an enemy is made, so a test that wants another manner has to set it
    /// before AddEnemy. All fields start filled.
    /// </summary>
    public MovementTacticConfigSet Manner { get; set; } = new()
    {
        IdleConfig = Idle, KeepDistance = new(), RandomMoveInAttackReady = new(), RandomMoveInAttackRecovery = new(), Retreat = new(),
    };

    public static UnitPreset Preset(string name, EnemyType type = EnemyType.Melee) =>
        new() { Id = new(name), AssetName = name, UnitType = type };

    /// <summary>
    /// The same kinds serve as the full list and as those available from the start, with no levels
    /// that could unlock more.
    /// </summary>
    public AvailableUnitsPool Know(params UnitPreset[] kinds) =>
        new(new LevelsGeneratorConfig { Units = new(kinds), BaseAvailableUnits = new(kinds), Levels = new() }, Preferences, Arena.Log);

    public EnemyController AddEnemy(Vector3 position, string group = "melee", TreeRecipe? tree = null)
    {
        var mind = MakeEnemy(position, group, tree);
        // The object has to be on before the mind is enabled; MakeEnemy leaves it off.
        mind.Object.SetActive(true);
        mind.EnableAI = true;
        return mind;
    }

    public void Step(int frames = 1) => Arena.Step(frames);

    IUnit IUnitFactory.CreateUnit(UnitPreset preset, Vector3 position, bool isBot)
    {
        // A request for a player returns the one hero and ignores the position.
        if (!isBot) return Hero;
        var unit = MakeEnemy(position, "melee", tree: null).Unit;
        // The asset name ends up on the object, so a test can tell which preset a wave asked for.
        unit.Body.Transform.Object.Name = preset.AssetName;
        return unit;
    }

    void IUnitFactory.InitUnitSkillsManagers(UnitPreset preset, IUnit unit)
    {
    }

    void IUnitFactory.InitUnitStats(UnitPreset preset, IUnit unit)
    {
    }

    /// <summary>
    /// A mind that looked for shared settings would fail its test here; MakeEnemy gives each one
    /// settings of its own.
    /// </summary>
    T IConfigProviderService.Get<T>() => throw new NotSupportedException();
    T IConfigProviderService.Get<T>(string name) => throw new NotSupportedException();

    /// <summary>
    /// Switches the unit off before adding components, so that the mind does not start without its
    /// services and settings. The tree and the behaviour provider are added ahead of the mind,
    /// which is constructed before it gets settings. Without a recipe the tree is an empty
    /// Sequence, leaving the test to set the tactic.
    /// </summary>
    private EnemyController MakeEnemy(Vector3 position, string group, TreeRecipe? tree)
    {
        var unit = AddUnit(UnitType.Enemy, position);
        unit.Object.SetActive(false);
        // The fake combat finds nobody by itself, so the hero is listed as an enemy by hand.
        unit.FakeCombat.Enemies.Add(Hero);
        Made.Add(unit);
        unit.Object.Add(new BehaviourTree());
        unit.Object.Add(new EnemyBehaviourProvider());
        var mind = new EnemyController();
        unit.Object.Add(mind);
        mind.Construct(Enemies, Brain, this);
        mind.SetSettings(new()
        {
            GroupId = new(group), AggroRange = 5, Behaviour = tree ?? new("nothing", _ => new Sequence()),
            MovementTactics = new() { UseCustomSettings = true, CustomConfigSet = Manner },
        });
        return mind;
    }

    /// <summary>
    /// Hero and enemies alike get fake skills and reactions, which tests can reach and set.
    /// </summary>
    private FakeUnit AddUnit(UnitType team, Vector3 position)
    {
        var unit = Arena.AddUnit(team, position);
        unit.FakeCombat.ActiveSkills = new FakeSkillsManager();
        unit.FakeCombat.ReactionManager = new FakeReactionManager();
        return unit;
    }
}
