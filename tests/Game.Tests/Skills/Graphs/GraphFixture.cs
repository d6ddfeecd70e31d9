/*
 * Sets up the scene and helpers on which the graph tests are built. Use turns steps into a graph,
 * Give wraps a graph in a skill of the hero and stores it in Skill, and Step moves the arena on by
 * frames. One of Use and Give has to come before Read, which asks that skill for a value. Marks
 * write into one list for the whole test, so Trace keeps growing over repeated uses.
 */
using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Configuration.Assets;
using Arena.Game.Foundation.Pools;
using Arena.Game.Foundation.Sounds;
using Arena.Game.Skills.Graphs;
using Arena.Game.Skills.Graphs.Authoring;
using Arena.Game.Skills.Graphs.Nodes.Positions;
using Arena.Game.Skills.Graphs.Variables;
using Arena.Game.Skills.Projectiles;
using static Arena.Game.Skills.Graphs.Authoring.GraphSteps;

namespace Arena.Game.Tests.Skills.Graphs;

/// <summary>A hero at the origin, an enemy 5 m ahead of him, and one graph that the hero uses.</summary>
public abstract class GraphFixture : IGameConfigProvider
{
    protected const string Bullet = "bullet";

    private readonly SkillStage _stage = new();
    private readonly List<string> _trace = [];
    private readonly PoolsManager _pools;

    protected GraphFixture()
    {
        // The hero has to come first: AddUnit enters each enemy in the hero's combat list and
        // would meet a null Hero otherwise.
        Hero = AddUnit(UnitType.Player, default);
        Enemy = AddUnit(UnitType.Enemy, new(0, 0, 5));
        var container = new Container();
        container.Instance(World);
        container.Instance<IEffectsPoolsManger>(new EffectsPoolsManger(World, new()));
        container.Instance<ISoundsManager>(new FakeSounds());
        _pools =
            new(World, container, new() { PoolableElements = [PoolableElementContainer.Of<Projectile>(Bullet, new(Bullet, BuildBullet))] });
    }

    protected GraphBuilder Graph { get; } = new("test");

    protected FakeUnit Hero { get; }

    protected FakeUnit Enemy { get; }

    protected ContextBasedSkill Skill { get; private set; } = null!;

    protected World World => _stage.Arena.World;

    protected MemoryLogger Log => _stage.Arena.Log;

    /// <summary>The marks that have been entered, in their order.</summary>
    protected string Trace => string.Join(' ', _trace);

    /// <summary>
    /// Wraps Enemy in a new variable at each access, so nodes that use it do not share one.
    /// </summary>
    protected UnitSharedVariable Target => new(Enemy);

    GameConfig IGameConfigProvider.Get() => new() { GameFeatures = { IsAutoMoveToEnemyEnabled = true } };

    protected FakeUnit AddUnit(UnitType team, Vector3 position)
    {
        var unit = _stage.Add(team, position);
        // Centred at half its height, the capsule has its foot at the unit's origin.
        unit.Object.Add(new CapsuleCollider { Radius = 0.4f, Height = 1.8f, Center = new(0, 0.9f, 0) });
        unit.FakeAnimator.Skin = new SceneObject(unit.Object, "chest") { Transform = { LocalPosition = Vector3.UnitY } }.Transform;
        unit.FakeMovement.Body = unit.Body;
        if (team == UnitType.Enemy) Hero.FakeCombat.Enemies.Add(unit);
        return unit;
    }

    /// <summary>
    /// `energy` is a share of the attack power, not an amount: 0.255 with a power of 100 costs 25.
    /// The search of 20 decides which units end up in FoundTargets.
    /// </summary>
    protected ContextBasedSkill Give(SkillContext graph, float energy = 0)
    {
        var search = SkillStage.Around(20);
        search.RequiredEnergy = energy;
        return Skill = new(Hero, new() { Context = graph, SearchConfig = search }, new GameFeaturesConfiguration(this), _stage, _pools);
    }

    protected void Use(params ReadOnlySpan<GraphStep> steps) => Give(Graph.OnStart(steps).Build()).Use();

    protected void Step(int frames = 1) => _stage.Arena.Step(frames);

    /// <summary>
    /// Goes by name because the values of a run live in the skill's context; the variable passed in
    /// serves as name and type. The graph must declare that name.
    /// </summary>
    protected T? Read<T>(GenericSharedVariable<T> variable) => (T?)Skill.Context.GetVariable(variable.Name)!.GetValue();

    /// <summary>
    /// The name also labels the node, so messages that mention it can be checked.
    /// </summary>
    protected Act Mark(string name) => new(() => _trace.Add(name)) { Name = name };

    /// <summary>
    /// Each pass through the step adds one word, `yes` or `no`.
    /// </summary>
    protected GraphStep Decide(ConditionTaskNode condition) => If(condition, Mark("yes"), Mark("no"));

    protected int Count(UnitAttribute attribute) => Hero.State.Attributes.Power(attribute);

    /// <summary>
    /// Measures the distance between the points, so the tolerance covers the three axes together
    /// and not each by itself.
    /// </summary>
    protected static void AssertNear(Vector3 expected, Vector3 actual, float within = 0.001f) =>
        Assert.True(Vector3.Distance(expected, actual) <= within, $"Expected {expected}, but it is {actual}.");

    protected static Vector3PositionProviderTaskNode Point(float x, float y, float z) => new() { Vector = new Vector3(x, y, z) };

    private static void BuildBullet(SceneObject bullet)
    {
        bullet.Layer = bullet.World.Layers[ArenaLayers.Projectile];
        bullet.Add(new Rigidbody { IsKinematic = true });
        bullet.Add(new SphereCollider { Radius = 0.1f, IsTrigger = true });
        bullet.Add(new Projectile());
    }

    /// <summary>
    /// Acts on entry alone and adds no waiting, so the trace shows the order in which nodes are
    /// entered.
    /// </summary>
    protected sealed class Act(Action action) : TwoSideSkillNode
    {
        protected override void OnEnter() => action();
    }
}
