using Arena.Game.Skills.Graphs.GraphCore;
using Arena.Game.Skills.Graphs.Nodes.Attacks;
using Arena.Game.Skills.Graphs.Nodes.Flow;
using Arena.Game.Skills.Graphs.Nodes.Positions;
using Arena.Game.Skills.Graphs.Nodes.Shots;
using Arena.Game.Skills.Graphs.Variables;
using Arena.Game.Skills.Heroes.Combo;
using static Arena.Game.Skills.Graphs.Authoring.GraphSteps;

namespace Arena.Game.Tests.Skills.Graphs;

public class MotionNodeTests : GraphFixture
{
    private Transform Marker => field ??= new SceneObject(World, "marker").Transform;

    [Theory]
    [InlineData("watched node")]
    [InlineData("its branch")]
    [InlineData("watched branch")]
    public void A_follow_ends_with(string end)
    {
        var watched = Pause(end == "watched node" ? 0.2f : 5);
        var follow = new FollowTaskNode { MovedObject = new(Marker) }
            .Wire(FollowTaskNode.UntilRunPortName, watched)
            .Wire(PositionPorts.FollowPosition, new UnitRootPositionProvider { Unit = Target });
        Use(end == "watched branch"
            ? Chain(Meanwhile(watched), Meanwhile(Pause(0.2f), new StopParallelTaskNode()), follow)
            : Chain(Meanwhile(watched), Meanwhile(follow), Pause(end == "watched node" ? 5 : 0.2f), new StopParallelTaskNode()));
        Enemy.Transform.Position = Vector3.UnitX;
        Step(15);
        Enemy.Transform.Position = Vector3.UnitZ;
        Step(5);
        Assert.Equal(Vector3.UnitX, Marker.Position);
    }

    [Fact]
    public void A_curve_move_does_not_overshoot_and_outlives_an_interruption()
    {
        var near = new RandomPointProvider { Radius = 0.5f }
            .Wire(PositionPorts.SourcePoint, new TransformPositionProviderTaskNode { NewPosition = new(Enemy.Transform) });
        Use(new MoveByCurveTaskNode { MovedObject = new(Marker), Duration = 0.5f, Curve = Curve.Linear((0, 0), (1, 1.5f)) }
            .Wire(PositionPorts.StartPosition, Point(0, 0, 0)).Wire(PositionPorts.TargetPosition, near));
        Skill.Interrupt();
        Step(40);
        AssertNear(Enemy.Body.Position, Marker.Position, within: 0.5f);
        Assert.NotEqual(Enemy.Body.Position, Marker.Position);
    }

    [Fact]
    public void A_path_move_visits_each_unit_on_its_way()
    {
        Use(new MoveByPathTaskNode { MovedObject = new(Marker), Speed = 6 }
            .Wire(PositionPorts.StartPosition, Point(0, 1, 0))
            .Wire(PositionPorts.Path, new UnitsPathPositionProvider { Units = Graph.FoundTargets })
            .Wire(PositionPorts.TargetPosition, Point(3, 1, 5)));
        Step(59);
        AssertNear(new(0, 1, 5), Marker.Position, within: 0.3f);
        Step(35);
        AssertNear(new(3, 1, 5), Marker.Position, within: 0.11f);
        Assert.Equal(SkillStatus.Success, Skill.Status);
    }

    /// <summary>Shots leave to the right, where a bystander is; the enemy stands ahead.</summary>
    [Theory]
    [InlineData("forward", "bystander")]
    [InlineData("to unit", "enemy")]
    [InlineData("to list", "enemy")]
    [InlineData("to point", "enemy")]
    public void A_launched_projectile_flies_as_its_generator_says(string generator, string victim)
    {
        var bystander = AddUnit(UnitType.Enemy, new(generator == "to point" ? -3 : 3, 0, 0));
        Node movement = generator switch
        {
            "forward" => new ForwardProjectileMovementGeneratorTaskNode { MovementSpeed = 20 },
            "to unit" => new ToUnitProjectileMovementGeneratorTaskNode { MovementSpeed = 20, Target = Target },
            "to list" =>
                new ToUnitsListProjectileMovementGeneratorTaskNode { MovementSpeed = 20, Unit = Graph.Unit, Targets = new([Enemy]) },
            _ => new ToPointProjectileMovementGeneratorTaskNode { MovementSpeed = 20 }.Wire(PositionPorts.TargetPoint, Point(1, 1, 4)),
        };
        var right = new RotateVectorUtilityProvider { ExtraRotation = new Vector3(0, 90, 0) }
            .Wire(PositionPorts.VectorNode, new BoneDirectionProvider { Unit = Graph.Unit });
        Use(new LaunchProjectileTaskNode
        {
            ProjectileName = Bullet, ProjectileLifetime = 2, DestroyOnHit = true, ReceiveDamage = true,
            HitBots = true, Damage = new DamageObject(),
            EnableSpalash = generator == "to point", ExplosionTriggerDistance = 0.3f, SplashRadius = 1.5f,
        }.Wire(ProjectileTaskNode.MovementPortName, movement).Wire(PositionPorts.StartPosition, Point(0, 1, 0))
            .Wire(PositionPorts.Direction, right));
        Step(60);
        Assert.Same(victim == "enemy" ? Enemy : bystander, Assert.Single(Hero.FakeCombat.Sent).Targets[0]);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void A_spawned_projectile_hurts_only_with_a_stamped_damage(bool isStamped, int hits)
    {
        var stamped = Graph.Variable<DamageSharedVariable>("Stamped");
        Use(
            new DamageSelectorTaskNode { Combo = new ComboModel { Attacks = [new()] }, OutputDamage = stamped },
            new SpawnProjectileTaskNode
            {
                ProjectileName = Bullet, ProjectileLifetime = 2, ReceiveDamage = true, HitBots = true,
                SpawnPosition = Vector3.UnitY, SpawnDirection = Vector3.UnitZ, Damage = isStamped ? stamped : new DamageObject(),
            }.Wire(ProjectileTaskNode.MovementPortName, new ForwardProjectileMovementGeneratorTaskNode { MovementSpeed = 20 }));
        Step(60);
        Assert.Equal(hits, Hero.FakeCombat.Sent.Count);
    }
}
