/*
 * Checks ThirdPersonMovement on a floor with colliders: speed, turning, falling and the tie
 * between body and skin. The constructor assembles the unit and lets it settle for two frames.
 * Steer gives an order before each frame, and Tick runs the movement's fixed update ahead of the
 * arena's step, so a test decides how many frames pass. Speed and Bearing measure the outcome from
 * the unit's transform.
 */
using Arena.Engine.Storage;
using Arena.Game.Foundation.Storage;
using Arena.Game.Foundation.Values;
using Arena.Game.Units.Movement;

using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Game.Tests.Units;

public class MovementTests
{
    /// <summary>
    /// The second coordinate of a direction becomes z in the world, so going north shows in
    /// Speed().Z.
    /// </summary>
    private static readonly Vector2 North = new(0, 1);
    private static readonly Vector2 East = new(1, 0);

    private readonly TestArena _arena = new();
    private readonly FakeReactionManager _reactions = new();
    private readonly FakeSkillsManager _skills = new();
    private readonly FakeUnit _unit;
    private readonly ThirdPersonMovement _movement = new();
    private readonly DevelopmentSettings _settings = new(new EncryptedPreferences(new MemoryStore(), new(new()), new MemoryLogger()));

    public MovementTests()
    {
        var floor = new SceneObject(_arena.World, "floor") { Layer = _arena.World.Layers[ArenaLayers.Environment] };
        // One metre thick and centred half a metre down, the floor has its top at height 0.
        floor.Add(new BoxCollider { Size = new(100, 1, 100), Center = new(0, -0.5f, 0) });
        floor.SetActive(true);

        _unit = _arena.AddUnit(UnitType.Enemy);
        _unit.Animator = new FakeAnimator { Skin = new SceneObject(_unit.Object, "skin").Transform };
        _unit.CombatManager = new FakeCombatManager { ReactionManager = _reactions, ActiveSkills = _skills };
        _unit.Movement = _movement;
        _unit.Object.Add(new CharacterController { Radius = 0.4f, Height = 1.8f });
        var body = new UnitBody();
        _unit.Object.Add(body);
        _unit.Body = body;
        _unit.Object.Add(_movement);
        _movement.Construct(new LayersConfig { WalkableLayer = _arena.World.Layers.Mask(ArenaLayers.Environment) }, _settings);
        _movement.SetSettings(new() { RotateAcceleration = 720, MovementSpeedAcceleration = 40, MovementSpeedFading = 50 });
        Tick(2);
    }

    [Fact]
    public void Goes_on_in_the_last_direction_while_it_slows_down_and_then_stands()
    {
        Steer(North, 30);
        Assert.Equal(6, Speed().Z, 0.01f);
        Assert.True(_unit.State.Attributes.Has(Moving));

        Steer(Vector2.Zero, 1);
        // Speed runs a frame of its own without a new order, so the unit has had two frames to
        // slow down here.
        Assert.True(Speed().Z > 0);
        Steer(Vector2.Zero, 10);
        Assert.Equal(Vector3.Zero, Speed());
        Assert.False(_unit.State.Attributes.Has(Moving));
    }

    /// <summary>A knockdown that was broken off leaves it behind.</summary>
    [Fact]
    public void Whoever_comes_to_a_stand_is_not_thrown_by_an_old_speed()
    {
        Steer(North, 10);
        // At 3.6 metres a second a single frame would shift the unit by 0.06, well beyond the
        // tolerance of 0.01.
        _unit.Body.Velocity = new(3.6f, 0, 0);
        Steer(Vector2.Zero, 20);
        Assert.Equal(0, _unit.Transform.Position.X, 0.01f);
    }

    /// <summary>It must not make the player's enemies faster.</summary>
    [Theory]
    [InlineData(UnitType.Player, 0, true, 4.8f)]
    [InlineData(UnitType.Player, 0.25f, true, 6)]
    [InlineData(UnitType.Player, 1, true, 9.6f)]
    [InlineData(UnitType.Enemy, 0, false, 4.5f)]
    [InlineData(UnitType.Enemy, 1, false, 4.5f)]
    public void The_setting_for_running_speed_is_the_heros_alone(UnitType team, float setting, bool isRun, float expected)
    {
        _unit.Team = team;
        // For a running hero the speed grows evenly from 4.8 at 0 to 9.6 at 1, so 0.25 gives 4.8 +
        // 0.25 * 4.8 = 6. The enemy rows walk and stay at 4.5 whatever the setting.
        _settings.UnitsSpeed = setting;
        Steer(North, 30, isRun);
        Assert.Equal(expected, Speed().Z, 0.01f);
    }

    [Fact]
    public void Turns_towards_its_way_step_by_step_but_looks_at_once_where_it_is_told()
    {
        Steer(East, 5);
        // 720 degrees a second are 12 in a frame, so 60 after five. Ten frames would make 120, so
        // the turn has to stop at 90.
        Assert.InRange(Bearing(), 40, 61);
        Steer(East, 5);
        Assert.Equal(90, Bearing(), 6f);

        _movement.LookAtTarget(new Vector3(0, 5, 100), ignoreState: false);
        // The unit has run a little to the east, so the target does not lie exactly north of it;
        // hence the tolerance.
        Assert.Equal(0, Bearing(), 5f);
    }

    /// <summary>As when the player turns the view while he runs. In jerks it would look like shaking.</summary>
    [Fact]
    public void A_slow_turn_is_smooth()
    {
        Steer(North, 10);
        for (var bearing = 1; bearing < 30; bearing++)
        {
            var before = Bearing();
            Steer(Angles.DirectionOf(bearing).ToGround(), 1);
            // The order turns by one degree a frame. The body could turn by 12, so waiting for a
            // while and then catching up would break the limit of 1.5.
            Assert.InRange(Bearing() - before, 0, 1.5f);
        }

        Assert.Equal(29, Bearing(), 1.5f);
    }

    [Fact]
    public void A_unit_that_may_not_move_stops_unless_somebody_else_moves_it()
    {
        Steer(North, 10);
        _unit.CanMove = false;
        // An active reaction counts as somebody else who moves the unit, so Moving stays although
        // CanMove is false.
        _reactions.HasActive = true;
        _movement.Move(North, isRun: true);
        Assert.True(_unit.State.Attributes.Has(Moving));

        _reactions.HasActive = false;
        _movement.Move(North, isRun: true);
        Assert.False(_unit.State.Attributes.Has(Moving));
    }

    [Fact]
    public void Falls_from_an_edge_and_lands_with_a_reaction()
    {
        _unit.Transform.Position = new(0, 2, 0);
        _unit.CanMove = false;
        Tick(2);
        Assert.True(_unit.State.Attributes.Has(InAir));
        Assert.Equal(("SkillUsing", true), (LayerName(), _unit.FakeAnimator.Booleans["Falling"]));

        Tick(20);
        Assert.Equal(("Enemy", false), (LayerName(), _unit.FakeAnimator.Booleans["Falling"]));
        // Landing gives the unit the layer of its side back and sends a single reaction, however
        // many frames it has stood on the floor since.
        Assert.IsType<GravityLandReactionData>(Assert.Single(_unit.FakeCombat.Reactions));
        Assert.Equal(0, _unit.Transform.Position.Y, 0.4f);
    }

    [Fact]
    public void Whoever_dies_in_the_air_falls_through_the_others()
    {
        _unit.Transform.Position = new(0, 2, 0);
        _unit.CanMove = false;
        _unit.State.Attributes.Apply(Dead);
        // Set by hand, since no death handler takes part. For a living unit falling switches to
        // SkillUsing and landing to Enemy; a dead one has to keep its layer through both.
        UnitUtils.UseTransparentLayer(_unit.Body);
        Tick(2);
        Assert.Equal("TransparentUnit", LayerName());
        Tick(30);
        Assert.Equal(("TransparentUnit", false), (LayerName(), _unit.State.Attributes.Has(InAir)));
    }

    [Fact]
    public void The_body_follows_its_skin_unless_it_walks()
    {
        var skin = _unit.Animator.SkinTransform;
        _unit.Transform.Forward = Vector3.UnitX;
        // Forward is +x here, so 0.1 ahead in the skin's own space is 0.1 along x in the world.
        // The body takes over this offset and the skin goes back to its centre.
        skin.LocalPosition = new(0, 0, 0.1f);
        _movement.OnLateUpdate();
        Assert.Equal(Vector3.Zero, skin.LocalPosition);
        Assert.Equal(0.1f, _unit.Transform.Position.X, 1e-3f);

        _unit.State.Attributes.Apply(Moving);
        skin.LocalPosition = new(0, 0, 0.1f);
        _movement.OnLateUpdate();
        // While the unit is Moving the skin's offset is not taken over, so the body stays at 0.1
        // and does not reach 0.2.
        Assert.Equal(0.1f, _unit.Transform.Position.X, 1e-3f);
    }

    private void Steer(Vector2 direction, int frames, bool isRun = true)
    {
        for (var i = 0; i < frames; i++)
        {
            _movement.Move(direction, isRun);
            Tick(1);
        }
    }

    private void Tick(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            _movement.OnFixedUpdate(updateGroundState: true);
            _arena.Step();
        }
    }

    /// <summary>Metres a second in the next frame.</summary>
    private Vector3 Speed()
    {
        var before = _unit.Transform.Position;
        // Measuring costs a frame, which counts towards whatever the test does next.
        Tick(1);
        var way = (_unit.Transform.Position - before) * 60;
        return way with { Y = 0 };
    }

    private float Bearing() => Engine.Maths.Angles.BearingOf(_unit.Transform.Forward);
    private string LayerName() => _arena.World.Layers.NameOf(_unit.Object.Layer);
}
