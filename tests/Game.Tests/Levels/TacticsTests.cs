/*
 * Checks how enemies choose a movement tactic, where each tactic sends them and how a path is
 * found around walls. A tactic is entered first and then updated; it leaves its goal in
 * TargetPoint and steers the unit's movement. The hero stands at the origin in these tests, so the
 * length of a target point is its distance from him and its bearing the direction seen from him.
 * Time passes through Camp.Step, at 60 steps to the second.
 */
using Arena.Engine.Drawing;
using Arena.Engine.Navigation;
using Arena.Game.Levels.Behaviour;
using Arena.Game.Levels.Enemies;
using Arena.Game.Levels.Tactics;
using Arena.Game.Units.Animation;

namespace Arena.Game.Tests.Levels;

public class TacticsTests
{
    private readonly Camp _camp = new();

    [Fact]
    public void The_settings_decide_the_tactic()
    {
        var factory = new MovementTacticFactory(_camp.AddEnemy(Vector3.One));
        Assert.IsType<RandomMoveTactic>(factory.Build(new RandomMoveTacticConfig()));
        Assert.IsType<EmptyMovementTactic>(factory.Build(null));
        // One threshold splits the draw between two values: Arr holds one number fewer than
        // Values.
        var chances = new EnemyWalkList { Arr = [0.5f], Values = [EnemyMovementTactic.Retreat, EnemyMovementTactic.Idle] };
        var settings =
            new EnemyMovementTacticSettings { UseCustomSettings = true, CustomConfigSet = _camp.Manner, WaitTacticList = chances };
        // Configs are told apart by reference, so two with equal contents would still count as
        // two. Thirty draws make it all but sure that both come up.
        var drawn = Enumerable.Range(0, 30).Select(_ => settings.GetRandomWaitTactic(_camp, _camp.Arena.World.Random))
            .ToHashSet(ReferenceEqualityComparer.Instance);
        Assert.Equal(2, drawn.Count);
        // A list that nobody filled in still offers one tactic, standing idle.
        Assert.Equal([EnemyMovementTactic.Idle], new EnemyWalkList().Values);
    }

    /// <summary>The enemy's place east of the hero, and where he goes: the band reaches from 3.5 to 4.5 metres.</summary>
    [Theory]
    [InlineData(2, 3.5f)]
    [InlineData(4, null)]
    [InlineData(9, 4.5f)]
    public void An_enemy_keeps_his_distance(float from, float? to)
    {
        var enemy = _camp.AddEnemy(new(from, 0, 0));
        var tactic = Enter(new KeepDistanceTactic(enemy, new()));
        tactic.Update(0);
        tactic.Update(0);
        if (to is { } place) Assert.Equal(place, tactic.TargetPoint.X, 1e-4f);
        // The sign of the way still to go is the expected direction: from 2 to 3.5 is +1, from 9
        // to 4.5 is -1, and inside the band the enemy stands still with 0.
        Assert.Equal(to is null ? 0 : MathF.Sign(to.Value - from), MathF.Sign(((FakeUnit)enemy.Unit).FakeMovement.Direction.X));
    }

    [Fact]
    public void A_wanderer_stays_in_reach_of_the_hero_and_rests_where_he_arrives()
    {
        var enemy = _camp.AddEnemy(new(3, 0, 0));
        // The target must lie 2 to 4 metres from the hero, while each move takes the enemy 1 to 2
        // metres from his own place. Equal ends fix the rest at exactly one second.
        var tactic = Enter(new RandomMoveTactic(enemy,
            new() { TargetAreasRadius = new(2, 4), UnitAreasRadius = new(1, 2), StayInPointDuration = new(1, 1) }));
        tactic.Update(0);
        Assert.InRange(tactic.TargetPoint.Length(), 2, 4);
        // Putting the enemy on his target makes the next update notice the arrival, and the rest
        // begins.
        enemy.Transform.Position = tactic.TargetPoint;
        tactic.Update(0);
        var before = tactic.TargetPoint;
        // After 30 steps, half a second, the old target must stand; 40 more make 70 steps, past
        // the second of rest, and a new one is chosen.
        _camp.Step(30);
        tactic.Update(0);
        Assert.Equal(before, tactic.TargetPoint);
        _camp.Step(40);
        tactic.Update(0);
        Assert.NotEqual(before, tactic.TargetPoint);
    }

    [Fact]
    public void Retreating_leads_aside_and_away()
    {
        var enemy = _camp.AddEnemy(new(0, 0, 2));
        // With equal ends in both ranges only the side is left to chance, which is why the bearing
        // is compared without its sign. The distance of 5 is measured from the hero, not from the
        // enemy at 2: one possible target is (2.5, 0, 4.33).
        var tactic = Enter(new RetreatMovementTactic(enemy, new() { AngleRange = new(30, 30), DistanceRange = new(5, 5) }));
        tactic.Update(0);
        Assert.Equal(5, tactic.TargetPoint.Length(), 1e-3f);
        Assert.Equal(30, MathF.Abs(Angles.BearingOf(tactic.TargetPoint)), 0.01f);
    }

    /// <summary>East of him the hero needs a turn to the right; a little off he lets it be.</summary>
    [Theory]
    [InlineData(90, 1)]
    [InlineData(-90, -1)]
    [InlineData(44, 0)]
    public void A_watcher_turns_to_the_hero(float bearing, float direction)
    {
        // The enemy is placed opposite to the bearing so that the hero lies at that bearing from
        // him: for 90 he stands at (-3, 0, 0) and has the hero to his east.
        var enemy = _camp.AddEnemy(-Angles.DirectionOf(bearing) * 3);
        Enter(new IdleTactic(enemy, new() { LookAtTarget = true })).Update(0);
        _camp.Step(2);
        var animator = ((FakeUnit)enemy.Unit).FakeAnimator;
        Assert.Equal(direction, animator.GetAnimatorFloat(AnimatorUtility.RotateDirectionIsRight), 0.01f);
        // The body is turned straight at the hero by hand; the rotation must then switch itself
        // off.
        enemy.Unit.Body.Forward = -enemy.Transform.Position;
        _camp.Step(10);
        Assert.False(animator.Booleans[AnimatorUtility.RotationEnabled]);
    }

    [Fact]
    public void Places_that_others_take_are_moved_aside()
    {
        var enemy = _camp.AddEnemy(new(5, 0, 0));
        _camp.AddEnemy(new(1, 0, 0));
        // The point is 0.5 from the other enemy at x = 1 and is pushed on along the same line
        // until it is 0.8 away, at 1.8. The point at 3 is far enough and stays as it is.
        Assert.Equal(new(1.8f, 0, 0), enemy.EnemyMovement.ValidatePoint(new(1.5f, 0, 0)));
        Assert.Equal(new(3, 0, 0), enemy.EnemyMovement.ValidatePoint(new(3, 0, 0)));
    }

    /// <summary>
    /// A wall with a way in that only those may use who are on their way. Whoever can't get there goes as near as he can, wherever it is.
    /// </summary>
    [Fact]
    public void The_path_is_looked_for_anew_and_keeps_to_the_ground_that_is_allowed()
    {
        AddGround();
        var enemy = _camp.AddEnemy(new(0, 0, 5));
        var movement = enemy.EnemyMovement;
        movement.SetTactic(EnemyTactic.Wait);
        // Waiting enemies may not use the way in, so the path has to end on the near side of the
        // wall, close to it.
        movement.GetDirection(new(0, 0, -5), 1);
        Assert.InRange(movement.Path[^1].Z, 0, 2);
        // A new goal replaces the old path at once: the direction now points east along the wall.
        Assert.True(movement.GetDirection(new(5, 0, 5), 1).X > 0.9f);
        movement.SetTactic(EnemyTactic.Spawning);
        movement.GetDirection(new(0, 0, -5), 1);
        Assert.Equal(-5, movement.Path[^1].Z, 0.2f);
    }

    [Fact]
    public void Argument_errors_name_what_is_missing()
    {
        // UseCustomSettings is not set, so the custom set is passed over and the id is looked up
        // in Manners, whose preset has no entry for it.
        var settings = new EnemyMovementTacticSettings { ConfigId = new("drunk"), CustomConfigSet = _camp.Manner };
        var configs = new Manners();
        Assert.Contains("'drunk'", Assert.Throws<ArgumentNullException>(
            "Movement tactic config set", () => settings.GetRandomWaitTactic(configs, _camp.Arena.World.Random)).Message);

        var enemy = _camp.AddEnemy(Vector3.One);
        var provider = enemy.Object.Require<EnemyBehaviourProvider>();
        // The first argument is the ParamName that the exception must carry, here a readable
        // phrase and not an identifier.
        Assert.Throws<ArgumentNullException>("Behaviour tree", () => provider.InitBehaviour(null!, enemy));
        Assert.Throws<ArgumentNullException>("Enemy controller", () => provider.InitBehaviour(enemy.BehaviourSettings!.Behaviour, null!));
        Assert.Throws<ArgumentNullException>("Bot", () => _camp.Brain.Current.RegisterBot(null!));
        Assert.Throws<ArgumentNullException>("Bot", () => _camp.Brain.Current.RemoveBot(null!));
    }

    [Fact]
    public void A_random_move_clamps_its_rings_and_its_pause()
    {
        // A radius below 0 becomes 0 and its upper end is raised to the lower, so (3, 1) gives (3,
        // 3). The pause is merely kept from going below 0, and (2, -1) gives (2, 0) with its ends
        // still reversed.
        var config = new RandomMoveTacticConfig
        {
            TargetAreasRadius = new(3, 1), UnitAreasRadius = new(-2, -1), StayInPointDuration = new(2, -1),
        };
        Assert.Equal([new(3, 3), new(0, 0), new(2, 0)],
            new[] { config.TargetAreasRadius, config.UnitAreasRadius, config.StayInPointDuration });
    }

    [Fact]
    public void A_walking_enemy_shows_his_direction_in_the_ground_view()
    {
        var enemy = _camp.AddEnemy(Vector3.Zero);
        var lines = _camp.Arena.World.Drawing.DebugLines;
        lines.Shown = DebugViews.Ground;
        enemy.EnemyMovement.MoveToPosition(new(9, 0, 0), isRun: false);
        var ray = Assert.Single(lines.All.ToArray());
        // The ray shows the direction at a length of 3; it does not reach to the goal at 9.
        Assert.Equal(new(3, 0, 0), ray.To - ray.From);
    }

    [Fact]
    public void The_empty_config_is_all_zero()
    {
        var empty = new EmptyMovementConfig();
        Assert.Equal((0, 0, 0, 0),
            (empty.AngleToStartRotation, empty.AngleToStopRotation, empty.AngleOfRotateAnimation, empty.RotateSpeed));
    }

    /// <summary>
    /// Enters the tactic, which has to happen before its first Update, and returns the same
    /// instance so that calls can be chained.
    /// </summary>
    private static T Enter<T>(T tactic) where T : IMovementTactic
    {
        tactic.Enter();
        return tactic;
    }

    /// <summary>
    /// Builds a 20 by 20 metre floor with its surface at height 0 and a wall along z = 0 that parts
    /// north from south. Everything is active before the final step, so the paths asked for
    /// afterwards take it into account.
    /// </summary>
    private void AddGround()
    {
        var world = _camp.Arena.World;
        var ground = new SceneObject(world, "ground") { Layer = world.Layers[ArenaLayers.Environment] };
        ground.Add(new BoxCollider { Size = new(20, 1, 20), Center = new(0, -0.5f, 0) });
        ground.Add(new NavigationGround { Size = new(20, 4, 20) });
        ground.SetActive(true);
        // Nine metres of wall around x = -5.5 and 5.5 reach from 1 to 10 on each side and leave a
        // gap two metres wide in the middle.
        foreach (var (x, width) in (ReadOnlySpan<(float, float)>)[(-5.5f, 9), (5.5f, 9)])
            AddWall(x, width, ArenaLayers.Stage);
        // The gap is filled by a piece on another layer, marked as a spawn zone: this is the way
        // in that the tactic Spawning may use and Wait may not.
        AddWall(0, 2, ArenaLayers.AreaCollider).Add(new NavigationZone { Area = NavigationArea.SpawnZone });
        _camp.Step();

        SceneObject AddWall(float x, float width, string layer)
        {
            var wall = new SceneObject(world, "wall") { Layer = world.Layers[layer] };
            wall.Transform.Position = new(x, 0, 0);
            wall.Add(new BoxCollider { Size = new(width, 4, 1), Center = new(0, 2, 0) });
            wall.SetActive(true);
            return wall;
        }
    }

    /// <summary>
    /// Answers each request, whatever the name, with a new preset that nobody filled in. The cast
    /// goes through object because T is open; asking for an unrelated type would throw an
    /// InvalidCastException.
    /// </summary>
    private sealed class Manners : Game.Foundation.Settings.IConfigProviderService
    {
        public T Get<T>() where T : class => (T)(object)new MovementTacticConfigsPreset();
        public T Get<T>(string name) where T : class => Get<T>();
    }
}
