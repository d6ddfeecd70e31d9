/*
 * Flies one projectile through a small physics world and checks whom it hits, when it stops and
 * what it carries over when it is used again. The constructor builds and activates the projectile
 * and adds the unit that fires it. A test then adds bodies, sets damage and a movement, starts the
 * flight and steps the world, often through Fly or Play. Hits are read back from the shooter's
 * fake combat manager, where Victims turns them into a line of team names. xUnit makes a new
 * instance for each case, so nothing is shared between tests.
 */
using Arena.Game.Foundation.Pools;
using Arena.Game.Foundation.Sounds;
using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Tests.Skills;

public class ProjectileTests
{
    private readonly SkillStage _stage = new();
    private readonly FakeSounds _sounds = new();
    private readonly Projectile _projectile;
    private readonly FakeUnit _shooter;

    /// <summary>
    /// The container has to know the world, the pools and the sounds before Build, since the
    /// projectile is built from it. Activate comes before any test sets damage or movement. The
    /// shooter belongs to the Enemy team, so for these tests "Enemy" victims are his own side.
    /// </summary>
    public ProjectileTests()
    {
        var container = new Container();
        container.Instance(_stage.Arena.World);
        container.Instance<IEffectsPoolsManger>(new EffectsPoolsManger(_stage.Arena.World, new()));
        container.Instance<ISoundsManager>(_sounds);
        _projectile = container.Build<Projectile>(new("bullet", root =>
        {
            root.Layer = root.World.Layers[ArenaLayers.Projectile];
            root.Add(new Rigidbody { IsKinematic = true });
            root.Add(new SphereCollider { Radius = 0.1f, IsEnabled = false });
            root.Add(new Projectile { HideTime = 5 });
        }));
        _projectile.Activate();
        _shooter = AddUnit(UnitType.Enemy, default);
    }

    /// <summary>
    /// The names come in the order of the hits, so the Enemy at 3 metres precedes the Player at 6.
    /// With hitsEnemies false only the Player is left, and with mustHit false nobody is, whatever
    /// the second flag says.
    /// </summary>
    [Theory]
    [InlineData(true, true, "Enemy Player")]
    [InlineData(true, false, "Player")]
    [InlineData(false, true, "")]
    public void Passes_through_those_whom_it_must_not_hit_and_hits_each_of_the_others_once(bool mustHit, bool hitsEnemies, string victims)
    {
        AddUnit(UnitType.Enemy, new(0, 0, 3));
        AddUnit(UnitType.Player, new(0, 0, 6));
        _projectile.SetDamage(Shot()).SetHitConditions(mustHit, hitsEnemies);
        Fly(speed: 20, stopOnHit: false);
        Assert.Equal(victims, Victims());
        // With stopOnHit false neither a hit nor the lack of one may end the flight.
        Assert.True(_projectile.Object.IsActive);
    }

    /// <summary>At 400 metres a second a frame is longer than a body is thick.</summary>
    [Fact]
    public void A_fast_one_still_stops_at_whom_it_hits()
    {
        AddUnit(UnitType.Player, new(0, 0, 9));
        _projectile.SetDamage(Shot());
        Fly(speed: 400, stopOnHit: true);
        Assert.Equal("Player", Victims());
        Assert.False(_projectile.Object.IsActive);
    }

    /// <summary>
    /// The runner starts at 4 metres and gains 9f / 60 a frame, while the shot starts at 0.6 with
    /// speed 24. The body is moved by hand before each step, so the shot has to catch one that
    /// shifts between steps.
    /// </summary>
    [Fact]
    public void Nobody_runs_away_from_a_shot()
    {
        var runner = AddUnit(UnitType.Player, new(0, 0, 4));
        _projectile.SetDamage(Shot()).SetMovement(new ForwardProjectileMovement(new() { Speed = 24 }, null));
        _projectile.StartMovement(new(0, 1, 0.6f), Vector3.UnitZ, stopOnHit: true);
        for (var frame = 0; frame < 60; frame++)
        {
            runner.Object.Transform.Position += Vector3.UnitZ * (9f / 60);
            _stage.Arena.Step();
        }

        Assert.Equal("Player", Victims());
    }

    /// <summary>
    /// Play passes the frame length itself, so 20 frames a second means 40 steps of 0.05 s and 144
    /// means 288 shorter ones. All must cover the same way. The curve has neither target nor
    /// directions here and must fly straight ahead like the forward movement.
    /// </summary>
    [Theory]
    [InlineData(20, false)]
    [InlineData(30, false)]
    [InlineData(144, false)]
    [InlineData(20, true)]
    public void A_shot_keeps_its_speed_at_any_frame_rate(int framesPerSecond, bool isCurve)
    {
        var config = new ProjectileMovementConfig { Speed = 24 };
        _projectile.SetMovement(
            isCurve ? new MultipleTargetsProjectileCurveMovement(config, null) : new ForwardProjectileMovement(config, null));
        _projectile.StartMovement(new(0, 1, 1), Vector3.UnitZ, stopOnHit: true);
        Play(seconds: 2, framesPerSecond);
        // Start at 1 plus 24 metres a second for 2 seconds gives 49.
        Assert.Equal(49, _projectile.Transform.Position.Z, 0.1f);
    }

    /// <summary>Contacts are found in physics steps, and there may be several in a frame or none.</summary>
    [Theory]
    [InlineData(20)]
    [InlineData(240)]
    public void A_fast_shot_hits_a_unit_behind_one_that_it_passes_at_any_frame_rate(int framesPerSecond)
    {
        // The two bodies are 0.8 metres thick and stand one metre apart. At 20 frames a second the
        // shot covers 20 metres a frame, so both lie within one frame; at 240 it covers about 1.7.
        // The Enemy must be passed over without ending the search for the Player behind him.
        AddUnit(UnitType.Enemy, new(0, 0, 8));
        AddUnit(UnitType.Player, new(0, 0, 9));
        _projectile.SetDamage(Shot()).SetHitConditions(mustHit: true, hitEnemy: false);
        _projectile.SetMovement(new ForwardProjectileMovement(new() { Speed = 400 }, null));
        _projectile.StartMovement(new(0, 1, 0.6f), Vector3.UnitZ, stopOnHit: true);
        Play(seconds: 1, framesPerSecond);
        Assert.Equal("Player", Victims());
    }

    /// <summary>At 15 frames a second it covers more than a body's width in each.</summary>
    [Theory]
    [InlineData(15)]
    [InlineData(30)]
    [InlineData(240)]
    public void A_shot_on_a_curve_misses_nobody_at_any_frame_rate(int framesPerSecond)
    {
        // Twenty targets stand behind the shooter, from -4 to -7.8 metres, while the shot leaves
        // forwards and must turn round. The 0.2 metre spacing varies where a frame's end falls
        // relative to the body: at 15 frames a second each frame covers 18 / 15 = 1.2 metres
        // against a width of 0.8.
        for (var i = 0; i < 20; i++)
        {
            var target = AddUnit(UnitType.Player, new(0, 0, -4 - 0.2f * i));
            // The hit of the previous pass has switched the projectile off, so it is activated and
            // given damage and movement anew.
            _projectile.Activate();
            _projectile.SetDamage(Shot()).SetMovement(new MultipleTargetsProjectileCurveMovement(
                new() { Speed = 18, Target = target, ForwardDirection = Vector3.UnitZ, SideDirection = Vector3.UnitX },
                new LivingTarget([target])));
            _projectile.StartMovement(new(0, 1, 0.6f), Vector3.UnitZ, stopOnHit: true);
            Play(seconds: 1, framesPerSecond);
            // Sent grows over all the passes, so only its last entry belongs to this shot.
            Assert.Same(target, _shooter.FakeCombat.Sent[^1].Targets[0]);
            // A target left standing would be in the way of the shots at those behind it.
            target.Object.Destroy();
        }
    }

    [Fact]
    public void An_explosion_reaches_everything_in_its_radius()
    {
        // A grid of ten by ten crates, x from 0 to 9 and z from 2 to 11, using integer division
        // for the row. The farthest, at (9, 0, 11), is about 14.2 metres from the origin and so
        // within 20. A count of exactly 1 rules out both missed crates and crates hit twice.
        var crates = Enumerable.Range(0, 100).Select(i => AddCrate(new(i % 10, 0, 2 + i / 10))).ToList();
        _projectile.SetDamage(Shot()).Explode(splashRadius: 20);
        Assert.All(crates, crate => Assert.Equal(1, crate.HitCount));
    }

    [Fact]
    public void An_explosion_without_a_radius_still_ends_the_flight()
    {
        _projectile.StartMovement();
        _projectile.Explode(splashRadius: 0);
        Assert.False(_projectile.Object.IsActive);
    }

    /// <summary>
    /// Every setting of the fuse is changed, then the projectile goes through Deactivate and
    /// Activate as it does on reuse. The second ExplodeNear must not show any of the old values.
    /// </summary>
    [Fact]
    public void A_reused_fuse_starts_with_default_settings()
    {
        var point = new PositionProjectileTarget(new(0, 1, 5), isEnabled: true);
        var fuse = _projectile.ExplodeNear(point);
        (fuse.DistanceToExplode, fuse.SplashRadiusExplode, fuse.ActivateDelay) = (1, 2, 3);
        (fuse.ExplodeSound, fuse.DisableDistanceControlledExplosion) = ("boom", true);
        _projectile.Deactivate();
        _projectile.Activate();

        fuse = _projectile.ExplodeNear(point);
        Assert.Equal((0, 0, 0), (fuse.DistanceToExplode, fuse.SplashRadiusExplode, fuse.ActivateDelay));
        Assert.Equal((default(SoundKey), false), (fuse.ExplodeSound, fuse.DisableDistanceControlledExplosion));
    }

    [Fact]
    public void A_pause_does_not_set_a_bomb_off()
    {
        var point = new PositionProjectileTarget(new(0, 1, 15), isEnabled: true);
        // ExplodeNear returns the fuse, which is why its radius can be set at the end of the
        // chain. The point lies 14.4 metres from the start, 0.72 seconds of flight at speed 20.
        _projectile.SetMovement(new ForwardProjectileMovement(new() { Speed = 20 }, point)).ExplodeNear(point).SplashRadiusExplode = 1;
        _projectile.StartMovement(new(0, 1, 0.6f), Vector3.UnitZ, stopOnHit: true);
        _stage.Arena.Step(10);
        // With the time scale at zero the steps go on but the projectile makes no way, and
        // standing still must not count as arrival.
        _stage.Arena.World.Clock.TimeScale = 0;
        _stage.Arena.Step(10);
        Assert.True(_projectile.Object.IsActive);
    }

    [Fact]
    public void A_shot_that_stops_hits_one_of_two_who_stand_together()
    {
        // Both bodies occupy the same place and are met together, so a second hit would show up as
        // "Player Player".
        for (var i = 0; i < 2; i++) AddUnit(UnitType.Player, new(0, 0, 3));
        _projectile.SetDamage(Shot());
        Fly(speed: 20, stopOnHit: true);
        Assert.Equal("Player", Victims());
    }

    /// <summary>
    /// The Player stands nearer and in the line of flight, yet only the unit given as Target may be
    /// hit. The chosen one is of the shooter's own team, and no hit conditions are set.
    /// </summary>
    [Fact]
    public void Only_the_selected_target_counts()
    {
        AddUnit(UnitType.Player, new(0, 0, 3));
        var chosen = AddUnit(UnitType.Enemy, new(0, 0, 6));
        _projectile.SetDamage(Shot())
            .SetMovement(new AimProjectileMovement(new() { Speed = 20, Target = chosen }, new TransformProjectileTarget(chosen.Transform)));
        _projectile.StartMovement(new(0, 1, 0.6f), Vector3.UnitZ, stopOnHit: true);
        _stage.Arena.Step(60);
        Assert.Equal("Enemy", Victims());
    }

    /// <summary>A second shot of the same gun carries the same authored damage.</summary>
    [Fact]
    public void Each_shot_hits_anew()
    {
        var victim = AddUnit(UnitType.Player, new(0, 0, 3));
        _projectile.SetDamage(Shot());
        // Records on the victim the very damage that the projectile sends, as if it had just been
        // hit by it. Sent runs only if the first CanHit is true. After that the same shot must
        // refuse the victim, and a new Shot must accept him again.
        victim.Stats.LastHit = new(_projectile.CanHit(victim) ? Sent() : new(), 0, 0);
        Assert.False(_projectile.CanHit(victim));
        _projectile.SetDamage(Shot());
        Assert.True(_projectile.CanHit(victim));
    }

    [Fact]
    public void It_outlives_its_shooter_but_hurts_nobody_for_him()
    {
        AddUnit(UnitType.Player, new(0, 0, 3));
        _projectile.SetDamage(Shot());
        // The inflictor goes before the flight begins, so the projectile passes the Player with
        // nobody to send damage for. That must yield neither a hit nor a logged error.
        _shooter.Object.Destroy();
        Fly(speed: 20, stopOnHit: false);
        Assert.Equal("", Victims());
        Assert.Empty(_stage.Arena.Log.Errors);
    }

    [Fact]
    public void A_bomb_goes_off_near_its_point_and_leaves_the_projectile_ready_for_others()
    {
        // Measured from the point at (0, 1, 5), the first Player and the crate are 1 metre aside,
        // within the splash radius of 2, and the second Player is 4 metres aside, outside it.
        AddUnit(UnitType.Player, new(1, 0, 5));
        AddUnit(UnitType.Player, new(4, 0, 5));
        var crate = AddCrate(new(-1, 0, 5));
        var point = new PositionProjectileTarget(new(0, 1, 5), isEnabled: true);
        _projectile.SetDamage(Shot()).SetMovement(new ForwardProjectileMovement(new() { Speed = 20 }, point));
        var fuse = _projectile.ExplodeNear(point);
        (fuse.DistanceToExplode, fuse.SplashRadiusExplode, fuse.ExplodeSound) = (0.5f, 2, "boom");
        _projectile.StartMovement(new(0, 1, 0.6f), Vector3.UnitZ, stopOnHit: true);
        _stage.Arena.Step(60);
        Assert.Equal(("Player", 1, "boom"), (Victims(), crate.HitCount, Assert.Single(_sounds.Played)));

        // The second flight passes the same point without a fuse. Its line is x = 0, and the
        // Player at x = 1 with a radius of 0.4 does not touch it, so a victim or a second sound
        // could only come from the old fuse.
        _shooter.FakeCombat.Sent.Clear();
        _projectile.Activate();
        _projectile.SetDamage(Shot());
        Fly(speed: 20, stopOnHit: false);
        Assert.Equal("", Victims());
        Assert.Single(_sounds.Played);
    }

    [Fact]
    public void A_curve_reaches_somebody_aside_and_goes_on_to_the_next_when_he_dies()
    {
        var first = AddUnit(UnitType.Player, new(6, 0, 0));
        var second = AddUnit(UnitType.Player, new(6, 0, 6));
        IUnit[] targets = [first, second];
        _projectile.SetDamage(Shot()).SetMovement(new MultipleTargetsProjectileCurveMovement(
            new() { Speed = 10, Target = first, Targets = targets, ForwardDirection = Vector3.UnitZ, SideDirection = Vector3.UnitX },
            new LivingTarget(targets)));
        _projectile.StartMovement(new(0, 1, 0.6f), Vector3.UnitZ, stopOnHit: true);
        _stage.Arena.Step(20);
        // The first target is straight to the side, so having gone past 1 from a start at 0.6
        // shows that the curve leaves along ForwardDirection before it bends.
        Assert.True(_projectile.Transform.Position.Z > 1);

        // Takes all of the default 100 health. LivingTarget then passes on to the second unit, who
        // must receive the only hit.
        first.State.SpendHealth(100);
        _stage.Arena.Step(180);
        Assert.Same(second, Assert.Single(_shooter.FakeCombat.Sent).Targets[0]);
    }

    /// <summary>
    /// Steps the world's loop with a frame length of its own choosing, for tests in which the frame
    /// rate matters. The number of steps is seconds * framesPerSecond, so the time played is the
    /// same at any rate.
    /// </summary>
    private void Play(int seconds, int framesPerSecond)
    {
        for (var i = 0; i < seconds * framesPerSecond; i++) _stage.Arena.World.Loop.Step(1f / framesPerSecond);
    }

    private void Fly(float speed, bool stopOnHit)
    {
        _projectile.SetMovement(new ForwardProjectileMovement(new() { Speed = speed }, null));
        // At 0.6 the projectile of radius 0.1 starts clear of a shooter's capsule of radius 0.4 at
        // the origin. A height of 1 crosses the bodies, which reach from 0 to 1.8.
        _projectile.StartMovement(new(0, 1, 0.6f), Vector3.UnitZ, stopOnHit);
        _stage.Arena.Step(60);
    }

    private FakeUnit AddUnit(UnitType team, Vector3 position)
    {
        var unit = _stage.Add(team, position);
        unit.Object.Add(new CapsuleCollider { Radius = 0.4f, Height = 1.8f, Center = new(0, 0.9f, 0) });
        return unit;
    }

    private Crate AddCrate(Vector3 position)
    {
        var crate = new SceneObject(_stage.Arena.World, "crate") { Layer = _stage.Arena.World.Layers[ArenaLayers.DestroyableObject] };
        crate.Transform.Position = position;
        crate.Add(new BoxCollider { Size = Vector3.One, Center = new(0, 0.5f, 0) });
        crate.SetActive(true);
        return crate.Add<Crate>();
    }

    /// <summary>
    /// Makes a new damage object on each call, which is what tells one shot from the next. Hits are
    /// credited to the inflictor, and so they land in the shooter's Sent list.
    /// </summary>
    private DamageObject Shot() => new() { TemporaryData = { Inflictor = _shooter } };

    /// <summary>
    /// Sends the current damage to a bystander far off at (50, 0, 50) and wraps what arrived. This
    /// leaves the unit under test untouched.
    /// </summary>
    private DamageObject Sent()
    {
        _projectile.SendDamage(AddUnit(UnitType.Player, new(50, 0, 50)));
        return new(_shooter.FakeCombat.Sent[^1].Damage);
    }

    /// <summary>
    /// Flattens the targets of all the hits in the order they were sent. A unit hit twice appears
    /// twice, and no hits give an empty string.
    /// </summary>
    private string Victims() => string.Join(' ', _shooter.FakeCombat.Sent.SelectMany(sent => sent.Targets).Select(unit => unit.Team));

    private sealed class Crate : Component, IDamagable
    {
        public int HitCount { get; private set; }

        public void TakeHit(DamageObject damageObject) => HitCount++;
    }

    private sealed class LivingTarget(IUnit[] units) : IProjectileTarget
    {
        /// <summary>
        /// Looked up again on each read, so the target changes as soon as the current one has no
        /// health left. The order of the array decides who is next, and with nobody alive Position
        /// falls back to the origin.
        /// </summary>
        private IUnit? Living => Array.Find(units, unit => unit.Health.CurrentHp > 0);

        public bool HasTarget => Living is not null;
        public Vector3 Position => Living?.Body.ColliderCenter ?? default;
    }
}
