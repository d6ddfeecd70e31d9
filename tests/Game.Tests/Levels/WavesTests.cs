/*
 * Checks how waves of enemies are prepared, let in, beaten and cleared away. Prepare makes the
 * units and leaves the phase waiting; the test calls Enter, steps the camp and fells units with
 * Kill. Units are addressed by their index in _camp.Made, which counts on through all waves in the
 * order they were made. Completions are counted in _completeCount.
 */
using System.Collections;
using Arena.Game.Foundation.Routines;
using Arena.Game.Levels.Enemies;
using Arena.Game.Levels.Spawning;
using Arena.Game.Levels.Waves;

namespace Arena.Game.Tests.Levels;

public class WavesTests
{
    private static readonly Vector3 Door = new(0, 0, 8), Square = new(0, 0, 2);

    private readonly Camp _camp = new();
    private int _completeCount;

    /// <summary>
    /// Runs before each case and sets up one door, whose single target on the square is turned
    /// round to face -Z.
    /// </summary>
    public WavesTests()
    {
        var target = new SceneObject(_camp.Arena.World, "target");
        target.Transform.Position = Square;
        target.Transform.Rotation = Rotations.Euler(0, 180, 0);
        var door = new SceneObject(_camp.Arena.World, "door");
        door.Transform.Position = Door;
        door.Add(new SpawnPoint { Key = new("door"), Targets = [target.Transform] });
        _camp.Places.Add(door.Require<SpawnPoint>());
    }

    [Fact]
    public void Many_at_one_door_stand_in_rings()
    {
        // The first number is the start condition, so this makes seven units, all without delay.
        var phase = Prepare(Wave(0, 0, 0, 0, 0, 0, 0, 0));
        Assert.All(_camp.Made, enemy => Assert.False(enemy.Object.IsActive));
        phase.Enter();
        _camp.Step(2);
        var radius = _camp.Made[0].Body.Radius;
        Assert.Equal(Door, _camp.Made[0].Body.Position);
        for (var i = 1; i < 7; i++)
        {
            var way = _camp.Made[i].Body.Position - Door;
            // Unit 0 takes the door itself and units 1 to 5 stand two radii away at 60, 120 and so
            // on up to 300 degrees. Unit 6 begins the next ring at four radii, where 6 * 60 = 360
            // is the same bearing as 0.
            Assert.Equal(i == 6 ? 4 * radius : 2 * radius, way.Length(), 1e-4f);
            Assert.Equal(0, Angles.Difference(i * 60, Angles.BearingOf(way)), 0.01f);
        }

        Assert.All(_camp.Made, enemy => Assert.Equal(EnemyTactic.Spawning, MindOf(enemy).Tactic));
    }

    [Fact]
    public void Who_waits_inside_stands_idle_until_his_wave_begins()
    {
        var phase = Prepare(Wave(0, 0, 5) with { InstantSpawnOnPoints = true });
        // One unit already stands on the square after preparation, with his AI off; the other
        // stays inactive until his delay of 5 seconds is over.
        var (inside, late) = (_camp.Made[0], _camp.Made[1]);
        Assert.Equal((true, false), (inside.Object.IsActive, late.Object.IsActive));
        Assert.Equal(Square, inside.Body.Position);
        Assert.Equal(-1, inside.Body.Forward.Z, 1e-4f);
        Assert.False(MindOf(inside).EnableAI);
        phase.Enter();
        _camp.Step(2);
        // Who is inside already starts with Wait, while the late one comes through the door and
        // starts with Spawning.
        Assert.Equal((true, EnemyTactic.Wait), (MindOf(inside).EnableAI, MindOf(inside).Tactic));
        _camp.Step(5 * 60);
        Assert.Equal((true, EnemyTactic.Spawning), (late.Object.IsActive, MindOf(late).Tactic));
    }

    [Fact]
    public void A_death_calls_the_next_one_in_and_enough_of_them_the_next_wave()
    {
        var phase = Prepare(
            new WaveConfig
            {
                Units = [Unit(0), Unit(60), Unit(60) with { InterruptDelay = true }, Unit(60) with { InterruptDelay = true }],
            },
            Wave(0.5f, 0));
        phase.Enter();
        _camp.Step(2);
        Kill(0);
        // One death calls one unit, and the choice skips unit 1, whose delay may not be
        // interrupted.
        Assert.Equal([false, true, false, false], _camp.Made.Skip(1).Select(enemy => enemy.Object.IsActive));
        Kill(2);
        _camp.Step(2);
        // The second death brings in unit 3, and also unit 4 of the next wave: 2 of 4 dead reaches
        // its condition of 0.5.
        Assert.Equal([false, true, true, true], _camp.Made.Skip(1).Select(enemy => enemy.Object.IsActive));
        // Each wave counts alike, whatever its size: (2 / 4 + 0) / 2 = 0.25, not 2 of 5 units.
        Assert.Equal(0.25f, phase.Progress.Value);
        // Units 0 and 2 are struck a second time and unit 1 before he has come in; the phase must
        // still complete exactly once.
        for (var i = 0; i < 5; i++) Kill(i);
        _camp.Step();
        Assert.Equal(1, _completeCount);
    }

    /// <summary>A misspelt id must not leave the hero in an empty arena for ever.</summary>
    [Theory]
    [InlineData("window")]
    [InlineData("door")]
    public void A_wave_that_nobody_comes_in_is_beaten_but_not_before_it_has_begun(string place)
    {
        // "door" stands for a phase without waves, "window" for a wave whose spawn point is not
        // registered.
        var phase = Prepare(place == "door" ? [] : [new WaveConfig { Units = [Unit(0) with { SpawnPoint = new(place) }] }]);
        _camp.Step(10);
        Assert.Equal(0, _completeCount);
        phase.Enter();
        // Completion does not come from within Enter but on a later step.
        Assert.Equal(0, _completeCount);
        _camp.Step(10);
        Assert.Equal(1, _completeCount);
    }

    [Fact]
    public void A_wave_that_is_beaten_before_it_begins_does_not_block_the_next()
    {
        var phase = Prepare(Wave(0, 0), Wave(1, 0) with { InstantSpawnOnPoints = true }, Wave(1, 0));
        phase.Enter();
        // Unit 1 stands inside already and falls while his wave still waits for the first. When
        // unit 0 dies the second wave starts out beaten, and the third must follow.
        Kill(1);
        _camp.Step(5);
        Kill(0);
        _camp.Step(5);
        Assert.True(_camp.Made[2].Object.IsActive);
    }

    [Fact]
    public void Who_fell_before_his_wave_stays_down()
    {
        var phase = Prepare(Wave(0, 0), Wave(1, 0) with { InstantSpawnOnPoints = true });
        phase.Enter();
        var idle = _camp.Made[1];
        // Dying without Dead is the state between: the wave starts while he is falling, and that
        // must not wake his AI or change his layer.
        idle.State.Attributes.Apply(UnitAttributesUtility.Dying);
        var layer = idle.Object.Layer;
        Kill(0);
        _camp.Step(5);
        Assert.Equal((false, layer), (MindOf(idle).EnableAI, idle.Object.Layer));
    }

    /// <summary>Although a death is noticed on the way.</summary>
    [Fact]
    public void Clearing_leaves_nobody_and_calls_nobody_in()
    {
        var phase = Prepare(new WaveConfig { Units = [Unit(0), Unit(60) with { InterruptDelay = true }] });
        phase.Enter();
        _camp.Step(2);
        // Without a step in between, the phase has not yet noticed this death when clearing
        // starts. Normally it would call in unit 1.
        _camp.Made[0].State.SpendHealth(100);
        Run(phase.Clear());
        for (var i = 0; i < 10; i++)
        {
            // Looked at in every frame, because a unit called in for a moment and then destroyed
            // would not show at the end.
            Assert.False(_camp.Made[1].Object.IsActive);
            _camp.Step();
        }

        Assert.All(_camp.Made, enemy => Assert.True(enemy.Object.IsDestroyed));
        Assert.Empty(_camp.Enemies.ActiveEnemy);
        Assert.Equal(0, _completeCount);
    }

    /// <summary>
    /// Returns the phase prepared but not entered, so that a test can look at the units in between.
    /// The listener is added before anything runs and so counts an early completion too.
    /// </summary>
    private WavesPhase Prepare(params WaveConfig[] waves)
    {
        var phase = new WavesPhase(new(waves), _camp, _camp.Places, _camp.Know(Camp.Preset("Thug")), _camp.Arena.World);
        phase.OnComplete += () => _completeCount++;
        Run(phase.Prepare());
        _camp.Step(12);
        return phase;
    }

    /// <summary>
    /// Starts the routine without waiting for its end; the caller has to step the camp.
    /// </summary>
    private void Run(IEnumerator routine) => new CoroutineContainer(_camp.Arena.World).Start(routine);

    /// <summary>
    /// Takes the health, marks the unit as dead and steps once so that the phase can react. It may
    /// be called again for a unit that is dead already.
    /// </summary>
    private void Kill(int index)
    {
        var enemy = _camp.Made[index];
        enemy.State.SpendHealth(100);
        enemy.State.Attributes.TryApply(UnitAttributesUtility.Dead);
        _camp.Step();
    }

    private static EnemyController MindOf(FakeUnit unit) => unit.Object.Require<EnemyController>();
    /// <summary>
    /// The condition is the share of the wave before that must be dead for this one to begin: 0.5
    /// asks for half, 1 for all of it. Each further number makes one unit with that delay in
    /// seconds.
    /// </summary>
    private static WaveConfig Wave(float when, params float[] delays) =>
        new() { SpawnNextCondition = when, Units = [.. delays.Select(Unit)] };
    private static WaveUnitConfig Unit(float delay) => new() { SpawnPoint = new("door"), SpawnDelay = delay };
}
