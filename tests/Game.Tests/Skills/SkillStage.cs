/*
 * Sets up an arena whose units have real skill managers, with fakes for weapons and reactions. Add
 * makes such a unit, Give teaches it a skill and GiveButtons puts it under a player's control. The
 * stage is also the config provider: it registers itself in the container that the skill managers
 * are given, so skills read their settings from it.
 */
using Arena.Game.Combat.Senders;
using Arena.Game.Skills.Passive;
using Arena.Game.Skills.Search;
using Arena.Game.Skills.Usage;
using Arena.Game.Units.Conditions;

namespace Arena.Game.Tests.Skills;

/// <summary>Units with real skills. All else about them does only as a test says.</summary>
internal sealed class SkillStage : IConfigProviderService
{
    private readonly Container _container = new();
    private readonly SkillRotations _rotations;

    /// <summary>
    /// Arena is declared further down but is already set here, because property initializers run
    /// before the constructor's body.
    /// </summary>
    public SkillStage()
    {
        _container.Instance(this).AsInterfaces();
        _rotations = new(Arena.World);
    }

    /// <summary>For a service that a skill asks for.</summary>
    public T Bind<T>(T service) where T : class
    {
        // One container serves all the units of the stage, so a service bound here is shared by
        // them.
        _container.Instance(service).AsInterfaces();
        return service;
    }

    public TestArena Arena { get; } = new();
    /// <summary>
    /// Handed out as the same object each time, so a test can change the ranking in place.
    /// </summary>
    public TargetsSearchConfig Ranking { get; } = new() { DistanceFactor = 1 };

    public FakeUnit Add(UnitType team, Vector3 position = default, int health = 100)
    {
        var unit = Arena.AddUnit(team, position, health);
        unit.Weapons = new FakeWeapons();
        unit.FakeCombat.ActiveSkills = new ActiveSkillsManager(unit, _container);
        unit.FakeCombat.PassiveSkills = new PassiveSkillsManager(unit);
        unit.FakeCombat.ReactionManager = new FakeReactionManager();
        // ActiveSkills must be set before this line, which passes it on. Every unit gets the
        // enemy's task manager whatever its team, until GiveButtons replaces it.
        unit.FakeCombat.SkillTaskManager = new EnemySkillTaskManager(unit, unit.FakeCombat.ActiveSkills, []);
        return unit;
    }

    public IActiveSkill Give(FakeUnit unit, ActiveSkillModel model)
    {
        // Add returns the key under which Get finds the finished skill.
        var skills = unit.CombatManager.ActiveSkills;
        return skills.Get(skills.Add(model));
    }

    public PlayerSkillTaskManager GiveButtons(FakeUnit unit, ActiveSkillsUsageSequence rules)
    {
        var manager = new PlayerSkillTaskManager(unit, unit.CombatManager.ActiveSkills, [], rules, _rotations, this);
        unit.FakeCombat.SkillTaskManager = manager;
        return manager;
    }

    /// <summary>Everybody within some metres, whichever way the unit looks.</summary>
    public static SearchUnitConfig Around(float distance, int fewest = 0, int most = 99) => new()
    {
        TargetsCount = new(fewest, most),
        UnitConditions = new UnitAndCondition(),
        TargetConditions = new UnitAndCondition(),
        AllowObstaclesBetween = true,
        AngleScanVolumeConfig = new() { AvailableDistance = new(0, distance), HorizontalViewAngle = 180, VerticalViewAngle = 180 },
    };

    /// <summary>
    /// The detour through object lets the compiler accept a cast to an open T. Apart from the
    /// ranking only AttackPowerSettings can be had, new on each call; asking for an unrelated type
    /// ends in an InvalidCastException.
    /// </summary>
    T IConfigProviderService.Get<T>() => (T)(object)(typeof(T) == typeof(TargetsSearchConfig) ? Ranking : new AttackPowerSettings());
    T IConfigProviderService.Get<T>(string name) => throw new NotSupportedException();
}
