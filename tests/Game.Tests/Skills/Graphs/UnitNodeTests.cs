using Arena.Game.Combat.Targets;
using Arena.Game.Combat.Weapons;
using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Graphs.Nodes.Animations;
using Arena.Game.Skills.Graphs.Nodes.Attacks;
using Arena.Game.Skills.Graphs.Nodes.Flow;
using Arena.Game.Skills.Graphs.Nodes.Movement;
using Arena.Game.Skills.Graphs.Nodes.Positions;
using Arena.Game.Skills.Graphs.Nodes.Queries;
using Arena.Game.Skills.Graphs.Nodes.UnitChanges;
using Arena.Game.Skills.Graphs.Nodes.Visuals;
using Arena.Game.Skills.Graphs.Variables;
using Arena.Game.Skills.Heroes.Combo;
using Arena.Game.Skills.States;
using Arena.Game.Units.Animation;
using Arena.Game.Units.Signals;
using static Arena.Game.Skills.Graphs.Authoring.GraphSteps;

namespace Arena.Game.Tests.Skills.Graphs;

public class UnitNodeTests : GraphFixture
{
    private static readonly Curve Straight = Curve.Linear((0, 0), (1, 1));

    private MoveToUnitTaskNode Walk => new() { Unit = Graph.Unit, Target = Target };

    [Fact]
    public void A_dash_ends_before_its_moving_target_and_hits_only_while_it_runs()
    {
        Use(Pause(0), new DashTaskNode { Unit = Graph.Unit, Target = Target, DashConfig = new DashConfig { JumpToTargetOffset = 0.2f } });
        Hero.FakeAnimator.Call(AnimatorEventsConfig.CHECK_FOR_HIT);
        Step(10);
        Enemy.Transform.Position = new(0, 0, 8);
        Step(30);
        Hero.FakeAnimator.Call(AnimatorEventsConfig.CHECK_FOR_HIT);
        AssertNear(new(0, 0, 7), Hero.Body.Position);
        Assert.Same(Skill, Assert.Single(Hero.FakeCombat.Sent).Damage.TemporaryData.Skill);
    }

    [Theory]
    [InlineData(-2, 0, 7)]
    [InlineData(2, 0, 3)]
    [InlineData(0, -2, 3)]
    public void A_jump_takes_only_the_length_of_its_offset_and_the_sign_of_its_x(float x, float z, float landing)
    {
        Use(new JumpToUnitTaskNode
        {
            Unit = Graph.Unit, Target = Target, Duration = 0.5f, TargetPositionOffset = new Vector3(x, 0, z), VerticalOffset = 2,
            HorizontalAxisCurve = Straight, VerticalAxisCurve = Curve.Linear((0, 0), (0.5f, 1), (1, 0)),
        });
        Step(15);
        AssertNear(new(0, 2, landing / 2), Hero.Body.Position);
        Step(20);
        AssertNear(new(0, 0, landing), Hero.Body.Position);
    }

    [Theory]
    [InlineData("arrival", "after")]
    [InlineData("time limit", "after")]
    [InlineData("interruption", "")]
    [InlineData("stopped branch", "after")]
    public void However_a_walk_ends_the_stick_works_again(string end, string trace)
    {
        var walk = end == "stopped branch" ? Chain(Meanwhile(Walk), Pause(0.5f), new StopParallelTaskNode()) : TimeLimit(0.5f, Walk);
        Use(walk, Mark("after"), Pause(5));
        Step();
        Assert.Equal((true, 1, new Vector2(0, 5)),
            (Hero.State.DisableInput, Count(UnitAttributesUtility.ForceMoving), Hero.FakeMovement.Direction));

        if (end == "arrival") Hero.Transform.Position = new(0, 0, 4.1f);
        if (end == "interruption") Skill.Interrupt();
        Step(end is "arrival" or "interruption" ? 1 : 31);
        Assert.Equal((false, 0, trace), (Hero.State.DisableInput, Count(UnitAttributesUtility.ForceMoving), Trace));
    }

    [Fact]
    public void A_unit_is_turned_to_a_point_to_the_nearest_enemy_and_by_the_stick()
    {
        var nearest = Graph.Variable<UnitSharedVariable>("Nearest");
        var aside = new SceneObject(World, "aside") { Transform = { Position = new(-3, 0, 0) } }.Transform;
        Hero.Events.Fire(new StickInputSignal(Vector2.Zero));
        Use(
            new LookAtTaskNode { Unit = Graph.Unit, Target = new(aside) },
            new TurnToClosestUnitTaskNode { Unit = Graph.Unit, IsRangeSkill = true, OutputTarget = nearest },
            new RestoreBaseDirectionTaskNode(), new SetStateTaskNode(), new StopMoveTaskNode { Unit = Graph.Unit },
            new RotateUnitTaskNode { Unit = Target }, new RotateUnitTaskNode { Unit = Graph.Unit, Input = Graph.Joystick, Speed = 180 });
        AssertNear(-Vector3.UnitX, Hero.Body.Forward);
        Hero.Events.Fire(new StickInputSignal(new(0.5f, 0)));
        Step(60);
        Assert.Same(Enemy, Read(nearest));
        AssertNear(Vector3.UnitX, Hero.Body.Forward);
    }

    [Theory]
    [InlineData(6, true)]
    [InlineData(3, false)]
    public void After_a_miss_the_forward_ray_forgets_its_target_and_the_free_ray_keeps_it(float length, bool isHit)
    {
        var (ahead, inRay) = (Graph.Variable("Ahead", new UnitSharedVariable(Hero)), Graph.Variable("InRay", new UnitSharedVariable(Hero)));
        var enemies = World.Layers.Mask(ArenaLayers.Enemy);
        Step();
        Use(
            new GetForwardTargetTaskNode { Unit = Graph.Unit, Distance = length, Layer = enemies, OutputTarget = ahead },
            new GetTargetInRayFromBoneTaskNode
            {
                Unit = Graph.Unit, Length = length, Layer = enemies, OutputTarget = inRay,
                ExtraRotation = new Vector3(0, -90, 0), EnableGizmo = true,
            }.Wire(PositionPorts.StartPosition, new BonePositionProvider { Unit = Graph.Unit })
                .Wire(PositionPorts.Direction, Point(1, 0, 0)));
        Assert.Equal(isHit ? (Enemy, Enemy) : (null, Hero), (Read(ahead), Read(inRay)));
    }

    [Fact]
    public void Units_are_measured_and_changed()
    {
        var (gap, chest) = (Graph.Variable<FloatSharedVariable>("Gap"), Graph.Variable<Vector3SharedVariable>("Chest"));
        var weapon = Graph.Variable("Weapon", new WeaponSharedVariable(new MeleeWeapon()));
        Hero.State.InitAttackPower(50);
        Use(
            new GetUnitsDistanceTaskNode { Unit = Graph.Unit, Target = Target, BetweenColliders = true, Distance = gap },
            new UnitParametersTaskNode { Unit = Target, BonePosition = chest },
            Set(add: true, isTry: true), Set(add: true, isTry: true), Set(add: true, isTry: false), Set(add: true, isTry: false),
            Set(add: false, isTry: true),
            new SetUnitGravityTaskNode { Unit = Graph.Unit }, new SetUnitIsTriggerTaskNode { Unit = Graph.Unit, IsTrigger = true },
            new SpendAttackPowerTaskNode { Unit = Graph.Unit, AttackPower = 20 },
            new DropWeaponTaskNode { Unit = Graph.Unit }, new EquipWeaponTaskNode { Unit = Graph.Unit, EquipedWeapon = weapon });

        Assert.Equal(4.2f, Read(gap), 0.001f);
        Assert.Equal((new Vector3(0, 1, 5), 2, null), (Read(chest), Count(UnitAttributesUtility.Waiting), Read(weapon)));
        Assert.Equal((false, true, 30), (Hero.Body.Gravity, Hero.Body.IsTrigger, Hero.State.AttackPower.Value));

        SetUnitAttributeTaskNode Set(bool add, bool isTry) =>
            new() { Unit = Graph.Unit, AttributeSharedVariable = UnitAttributesUtility.Waiting, AddAttribute = add, TrySet = isTry };
    }

    [Fact]
    public void The_animator_plays_and_tells_durations()
    {
        var length = Graph.Variable<FloatSharedVariable>("Length");
        var effect = new SceneObject(World, "effect").Add<EffectPoolableElement>();
        effect.Activate();
        Use(
            new GetAnimationDurationTaskNode { Unit = Graph.Unit, Animation = new AnimatorTriggerInfo("Kick"), DurationOutput = length },
            new PlayAnimationTaskNode { Unit = Graph.Unit, Animation = new AnimatorTriggerInfo("Punch") },
            new SetAnimationTriggerTaskNode { Unit = Graph.Unit, Parameter = "Jump" },
            new SetAnimationTriggerTaskNode { Unit = Graph.Unit, Parameter = "Fall", Reset = true },
            new SetAnimationBoolTaskNode { Unit = Graph.Unit, Parameter = "Defend", Value = true },
            new ShakeCameraTaskNode { Unit = Graph.Unit },
            new CreateEffectTaskNode { Unit = Graph.Unit }, new CreatePoolEffectTaskNode { Unit = Graph.Unit },
            new ReturnEffectTaskNode(), new ReturnEffectTaskNode { Effect = new(effect) });
        Assert.Equal(["Punch", "Jump"], Hero.FakeAnimator.Triggers.Select(trigger => trigger.ParameterName));
        Assert.Equal((0.5f, true, false), (Read(length), Hero.FakeAnimator.Booleans["Defend"], effect.Object.IsActive));
        Assert.Contains("CamShake", Hero.FakeAnimator.Shown);
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(2, 9)]
    [InlineData(3, 3)]
    public void The_kill_attack_is_the_next_that_knocks_down(int current, int expected)
    {
        var index = Graph.Variable<IntSharedVariable>("Index", 9);
        var combo =
            new ComboModel { Attacks = [new(), new(), new() { Data = { Attributes = [DamageAttributesUtility.KnockDown] } }, new()] };
        Use(new GetKillAttackTaskNode { Combo = combo, CurrentAttackIndex = current, OutputAttackIndex = index });
        Assert.Equal(expected, Read(index));
    }

    [Fact]
    public void Hits_are_stamped_and_a_splash_reaches_the_edge_of_a_body()
    {
        var struck = Graph.Variable<UnitListSharedVariable>("Struck");
        var beyond = AddUnit(UnitType.Enemy, new(0, 0, 5.2f));
        Hero.FakeCombat.InReach = [beyond];
        DamageSharedVariable damage = new DamageObject();
        Use(
            new SplashDamageTaskNode { Sender = Graph.Unit, Damage = damage, Radius = 2, ExplosionPoint = new Vector3(0, 0, 2.7f) },
            new SendDamageTaskNode { Sender = Graph.Unit, Damage = damage },
            new SendDamageTaskNode { Sender = Graph.Unit, Damage = damage, Receiver = Target },
            new CheckForHitTaskNode { Sender = Graph.Unit, Damage = damage, OutputDamageReceivers = struck },
            new DamageSelectorTaskNode { Combo = new ComboModel { AssetName = "kicks", Attacks = [new()] }, AttackIndex = 5 });
        Assert.Equal([Enemy, Enemy, beyond], Hero.FakeCombat.Sent.Select(hit => Assert.Single(hit.Targets)));
        Assert.All(Hero.FakeCombat.Sent, hit => Assert.Same(Hero, hit.Damage.TemporaryData.Inflictor));
        Assert.Equal([beyond], Read(struck));
        Assert.Contains("combo kicks has only 1 attacks, but you try get 5", Assert.Single(Log.Errors));
    }

    [Fact]
    public void A_long_attack_is_found_on_a_child_of_the_body()
    {
        var child = new SceneObject(Hero.Object, "long attack");
        child.Add<LongAttackController>();
        Use(new StartLongAttackTaskNode { Unit = Graph.Unit, Damage = new DamageObject() }, Pause(0),
            new StopLongAttackTaskNode { Unit = Graph.Unit });
        Assert.True(child.Require<BoxCollider>().IsEnabled);
        Step();
        Assert.False(child.Require<BoxCollider>().IsEnabled);
    }
}
