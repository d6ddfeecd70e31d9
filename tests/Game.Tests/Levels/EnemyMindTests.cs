/*
 * Tests a single enemy's mind: how its tactic, signals from its unit and the tasks of its
 * behaviour tree act on the body and on its attack token. The Camp supplies enemy, hero and brain,
 * and results are read from the fake unit, the tree's variables or the log. Tasks are mostly run
 * by hand, after being loaded into a tree where they need one, so that one result can be checked
 * at a time. Signals and deaths are expected to work at once, without a frame in between.
 */
using Arena.Engine.Behaviours;
using Arena.Game.Levels.Behaviour;
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Enemies;
using Arena.Game.Units.Signals;

namespace Arena.Game.Tests.Levels;

public class EnemyMindTests
{
    /// <summary>
    /// One token in all, so each test sees plainly whether its enemy holds it.
    /// </summary>
    private readonly Camp _camp = new(new BrainConfig
    {
        MaxAttackers = 1, TickRate = 0.25f, BaseGroupConfigs = [new() { GroupId = new("melee"), MaxAttackers = 1 }],
    });

    [Fact]
    public void On_his_way_in_an_enemy_is_out_of_reach()
    {
        var enemy = _camp.AddEnemy(new(3, 0, 0));
        var attributes = enemy.Unit.State.Attributes;
        enemy.Tactic = EnemyTactic.Spawning;
        // Set twice on purpose: the attribute must count 1 and not 2, or a single change to Wait
        // would leave 1 behind.
        enemy.Tactic = EnemyTactic.Spawning;
        Assert.Equal((ArenaLayers.TransparentUnit, 1), (LayerOf(enemy), attributes.Power(UnitAttributesUtility.Spawning)));
        enemy.Tactic = EnemyTactic.Wait;
        Assert.Equal((ArenaLayers.Enemy, 0), (LayerOf(enemy), attributes.Power(UnitAttributesUtility.Spawning)));

        enemy.Tactic = EnemyTactic.Spawning;
        // A dead enemy who leaves the spawning tactic must not return to the enemy layer, so his
        // body stays out of reach.
        attributes.Apply(UnitAttributesUtility.Dead);
        enemy.Tactic = EnemyTactic.Wait;
        Assert.Equal(ArenaLayers.TransparentUnit, LayerOf(enemy));
    }

    /// <summary>Whether he loses his turn, and whether his tree hears of the hit.</summary>
    [Theory]
    [InlineData(true, false, true, true)]
    [InlineData(false, false, false, false)]
    [InlineData(true, true, true, false)]
    public void A_hit_that_stops_an_enemy_costs_him_his_turn(bool isInterrupt, bool blocks, bool losesToken, bool hears)
    {
        var heard = new Ear();
        var enemy = _camp.AddEnemy(new(1, 0, 0), tree: new("ear", _ => heard));
        enemy.Tactic = EnemyTactic.ReadyToAttack;
        _camp.Brain.Current.SetPlay(true);
        Assert.True(enemy.Bot.HasToken.Value);
        // A block keeps the hit from the tree but does not save the token: in the third case he
        // loses his turn and hears nothing.
        if (blocks) enemy.Unit.State.Attributes.Apply(UnitAttributesUtility.CanAutoMeleeBlock);
        ((FakeUnit)enemy.Unit).CanUseSkill = false;
        // No frame follows, so the token has to go through the signal itself and not at a tick of
        // the brain. In the second case he keeps it although he cannot use a skill, because the
        // hit does not interrupt.
        enemy.Unit.Events.Fire(new TakeDamageSignal(new(), isInterrupt));
        Assert.Equal(!losesToken, enemy.Bot.HasToken.Value);
        Assert.Equal(hears, heard.Events.Contains(TreeNames.TakeHit));
    }

    [Fact]
    public void The_tree_knows_whether_the_hero_lives()
    {
        var enemy = _camp.AddEnemy(new(1, 0, 0));
        _camp.Step();
        // Held across the restart below: the mind has to go on writing to this same variable after
        // its object was off and on again, and to hear of the hero's death and revival.
        var isDead = enemy.Object.Require<BehaviourTree>().Variables.Get<bool>(TreeNames.TargetDead);
        enemy.Object.SetActive(false);
        enemy.Object.SetActive(true);
        _camp.Hero.DeathHandler.Death();
        Assert.True(isDead.Value);
        _camp.Hero.DeathHandler.Revive();
        Assert.False(isDead.Value);
    }

    [Fact]
    public void Without_his_mind_an_enemy_stands_still_and_his_death_gives_the_turn_back()
    {
        var enemy = _camp.AddEnemy(new(1, 0, 0));
        enemy.Tactic = EnemyTactic.ReadyToAttack;
        _camp.Brain.Current.SetPlay(true);
        // Death returns the token within the call, before any tick.
        enemy.Unit.DeathHandler.Death();
        Assert.False(enemy.Bot.HasToken.Value);
        enemy.EnableAI = false;
        // Gives the body a direction first, so that the zero below shows that the switched-off
        // mind stops it.
        enemy.Unit.Movement.Move(Vector2.One, isRun: true);
        _camp.Step();
        Assert.Equal((Vector2.Zero, false), (((FakeUnit)enemy.Unit).FakeMovement.Direction, enemy.Unit.IsActive));
        enemy.Object.SetActive(false);
        Assert.Empty(_camp.Enemies.ActiveEnemy);
    }

    /// <summary>Gap between the bodies, and which way the enemy walks to strike from 0 to 1.7 metres.</summary>
    [Theory]
    [InlineData(1.5f, 0)]
    [InlineData(-0.2f, 0)]
    [InlineData(4, -1)]
    public void An_enemy_steps_up_until_he_can_strike(float gap, float step)
    {
        // The 0.8 is the room the two bodies take up between their centres, so the enemy stands at
        // 2.3 for a gap of 1.5. At -0.2 the bodies overlap, which counts as near enough.
        var enemy = _camp.AddEnemy(new(gap + 0.8f, 0, 0));
        var task = new MoveToValidDistanceAction(enemy, new TreeVariable<IUnit>(_camp.Hero), new Vector2(0, 1.7f));
        Assert.Equal(step == 0 ? TreeStatus.Success : TreeStatus.Running, task.Run());
        // The hero is at the origin and the enemy on the positive side, so -1 is the way towards
        // him.
        Assert.Equal(step, ((FakeUnit)enemy.Unit).FakeMovement.Direction.X, 1e-4f);
        // While the hero is in the air the task keeps running, even at a distance that would do.
        _camp.Hero.FakeMovement.IsOnGround = false;
        Assert.Equal(TreeStatus.Running, task.Run());
    }

    [Fact]
    public void A_series_of_attacks_is_followed_by_a_long_rest_that_nothing_shortens()
    {
        TreeVariable<double> until = 0.0;
        TreeVariable<int> attacks = 1;
        // Rests are 1 second and 5 seconds, and the long one is due at 2 attacks.
        var task = new AddGlobalCooldown(1, 5, until, attacks, 2);
        _camp.AddEnemy(Vector3.Zero).Object.Require<BehaviourTree>().Load(new("cooldown", _ => task));
        task.Run();
        // One attack is short of 2, so the short rest is set and the count stays. Rounding takes
        // in the little time the world has already run.
        Assert.Equal((1, 1), (Math.Round(until.Value), attacks.Value));
        attacks.Value = 2;
        task.Run();
        // At 2 attacks the long rest is set and the count starts over at 0.
        Assert.Equal((5, 0), (Math.Round(until.Value), attacks.Value));
        // With the count at 0 this run would set the short rest, ending at about 1; the later end
        // at 5 has to stand.
        task.Run();
        Assert.Equal(5, Math.Round(until.Value));
    }

    /// <summary>Names in content reach what is meant for them, and nothing else.</summary>
    [Theory]
    [InlineData(nameof(EnemyController), nameof(EnemyController.LookAtTarget), null)]
    [InlineData(nameof(EnemyController), nameof(EnemyController.SetSettings),
        "Unable to invoke method SetSettings on component EnemyController")]
    [InlineData("SceneObject", "Destroy", "Unable to invoke - type is null")]
    public void Trees_call_only_what_is_marked_for_them(string component, string method, string? warning)
    {
        var enemy = _camp.AddEnemy(new(0, 0, 3));
        // Component and method are found by name. SetSettings is public and exists, yet is refused
        // for want of the mark, while "SceneObject" is not even found as a type.
        var task = new EnemyInvokeMethod(enemy, component, method);
        enemy.Object.Require<BehaviourTree>().Load(new("call", _ => task));
        Assert.Equal(warning is null ? TreeStatus.Success : TreeStatus.Failure, task.Run());
        if (warning is null) Assert.Equal(_camp.Hero.Body.Position, ((FakeUnit)enemy.Unit).FakeMovement.LooksAt);
        else Assert.Contains(warning, string.Join('\n', _camp.Arena.Log.Lines));
    }

    [Fact]
    public void A_reset_task_forgets_its_settings_and_leaves_the_variables_of_its_tree_alone()
    {
        var enemy = _camp.AddEnemy(new(0, 0, 3));
        SharedTactic tactic = EnemyTactic.Wait;
        var compare = new CompareSharedTactic(tactic, EnemyTactic.Spawning);
        var invoke = new EnemyInvokeMethod(enemy, nameof(EnemyController), nameof(EnemyController.LookAtTarget));
        enemy.Object.Require<BehaviourTree>().Load(new("both", _ => new Sequence(compare, invoke)));
        Assert.Equal((TreeStatus.Failure, TreeStatus.Success), (compare.Run(), invoke.Run()));

        compare.OnReset();
        invoke.OnReset();
        // Without its settings the comparison has two equal empty sides and succeeds, and the call
        // has no method and fails. The variable still says Wait, so the reset let go of it instead
        // of clearing it.
        Assert.Equal((TreeStatus.Success, TreeStatus.Failure, EnemyTactic.Wait), (compare.Run(), invoke.Run(), tactic.Value));
    }

    /// <summary>
    /// Turns the layer number back into a name for readable failures. Single throws if the object
    /// is on neither layer.
    /// </summary>
    private static string LayerOf(EnemyController enemy)
    {
        string[] layers = [ArenaLayers.TransparentUnit, ArenaLayers.Enemy];
        return layers.Single(name => enemy.World.Layers[name] == enemy.Object.Layer);
    }

    private sealed class Ear : TreeTask
    {
        public List<string> Events { get; } = [];

        /// <summary>
        /// Stays running so that it is still the active task when an event arrives; the test then
        /// looks the event up by name.
        /// </summary>
        protected override TreeStatus OnUpdate() => TreeStatus.Running;
        protected override void OnEvent(string eventName) => Events.Add(eventName);
    }
}
