using Arena.Engine.Effects;
using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Heroes.Throwables;
using Arena.Game.Skills.Loot;
using Arena.Game.Skills.Motion;

namespace Arena.Game.Tests.Skills;

public class LootAndThrowTests
{
    private readonly TestArena _arena = new();

    [Fact]
    public void Pieces_burst_out_fly_to_who_earned_them_and_are_used_again()
    {
        var (hero, distances) = (_arena.AddUnit(UnitType.Player, new(8, 0, 0)), new List<float>());
        var container = new Container();
        container.Instance(_arena.World);
        var pools = new PoolsManager(_arena.World, container, new()
        {
            PoolableElements =
            [
                PoolableElementContainer.Of<WorldLoot>("coin", new("coin", root =>
                {
                    root.Add<Rigidbody>();
                    root.Add(new WorldLoot
                    {
                        CollectEvent = () => distances.Add(Vector3.Distance(root.Transform.Position, hero.Transform.Position)),
                    });
                })),
            ],
        });
        var loot = new SpawnLootManager(_arena.World, pools,
            new() { Config = new() { Settings = [new(new("Cash"), "coin")] }, MaxSpawnCount = 5 });
        for (var drop = 0; drop < 2; drop++)
        {
            loot.Spawn(new("Cash"), new(0, 1, 0), count: 120, hero.Transform, new(0, 0.5f, 0));
            _arena.Step(20);
            Assert.Equal(5, Flying().Count);
            Assert.True(Flying().DistinctBy(piece => MathF.Round(Angles.BearingOf(piece.Transform.Position))).Count() == 5);
            _arena.Step(100);
            Assert.Empty(Flying());
        }

        Assert.Equal(10, distances.Count);
        Assert.All(distances, distance => Assert.InRange(distance, 0, 1));
        loot.Spawn(new("Gold"), default, 3, hero.Transform, default);
        Assert.Empty(Flying());

        List<WorldLoot> Flying()
        {
            var pieces = new List<WorldLoot>();
            _arena.World.Objects.FindAll(pieces);
            return pieces;
        }
    }

    /// <summary>On a roof, too: the height of the target counts once.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void A_thrown_thing_flies_as_high_as_it_is_told_above_its_target(float floor)
    {
        var bottle = new SceneObject(_arena.World, "bottle");
        var thrower = bottle.Add<ThrowController>();
        thrower.Speed = 1000;
        bottle.Transform.Position = new(0, floor, 0);
        bottle.SetActive(true);
        bool? wasActiveAtTheEnd = null;
        thrower.Throw(Curve.Smooth((0, 0), (0.5f, 1), (1, 0)), 1, height: 2, new(0, floor, 6),
            calculateStartLerp: false, () => wasActiveAtTheEnd = thrower.IsActive);

        var highest = 0f;
        for (var i = 0; i < 62; i++)
        {
            _arena.Step();
            highest = MathF.Max(highest, bottle.Transform.Position.Y);
        }

        Assert.Equal(floor + 2, highest, 0.01f);
        Assert.Equal(0, Vector3.Distance(new(0, floor, 6), bottle.Transform.Position), 0.001f);
        Assert.False(wasActiveAtTheEnd);
    }

    [Fact]
    public void A_high_jump_comes_down_on_its_target_under_a_marker_that_grows()
    {
        var (jumper, marker) = AddJumper();
        var target = _arena.AddUnit(UnitType.Player, new(3, 0, 4));
        jumper.Jump(target.Transform, new() { ShowAimDelay = 0.5f }, duration: 2);
        _arena.Step(50);
        Assert.Equal((6, false), (jumper.Transform.Position.Y, marker.Object.IsActive));

        _arena.Step(40);
        Assert.Equal(target.Transform.Position, marker.Transform.Position);
        Assert.Equal(0.5f, marker.Fill, 0.02f);

        _arena.Step(32);
        Assert.Equal(target.Transform.Position, jumper.Transform.Position);
        Assert.False(marker.Object.IsActive);
    }

    [Fact]
    public void A_jump_whose_target_is_destroyed_during_the_rise_lands_where_the_target_stood()
    {
        var (jumper, _) = AddJumper();
        var target = _arena.AddUnit(UnitType.Player, new(3, 0, 4));
        jumper.Jump(target.Transform, new(), duration: 2);
        _arena.Step(5);
        target.Object.Destroy();
        _arena.Step(120);
        Assert.Equal(new(3, 0, 4), jumper.Transform.Position);
    }

    /// <summary>It lies loose on the ground while the unit is in the air.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_broken_off_jump_leaves_no_marker_behind(bool isDestroyed)
    {
        var (jumper, marker) = AddJumper();
        jumper.Jump(_arena.AddUnit(UnitType.Player, new(3, 0, 4)).Transform, new(), duration: 2);
        _arena.Step(60);
        Assert.True(marker.Object is { IsActive: true, Parent: null });

        if (isDestroyed) jumper.Object.Destroy();
        else jumper.StopJump();
        _arena.Step();
        Assert.False(marker.Object.IsActive);
        Assert.Equal(isDestroyed, !marker.IsAlive());
    }

    [Fact]
    public void A_poisoned_place_hits_at_once_who_walks_in_but_not_who_stands_there_already()
    {
        var (first, second) = (AddVictim(new(0, 0, 0)), AddVictim(new(9, 0, 0)));
        var place = new SceneObject(_arena.World, "gas") { Layer = _arena.World.Layers[ArenaLayers.Default] };
        place.Add(new BoxCollider { Size = new(4), IsTrigger = true });
        var field = place.Add<PoisonField>();
        field.Init(new() { InstantAttackWhenEnter = true, Duration = 2, AttacksCount = 4 }, _arena.AddUnit(UnitType.Enemy, new(0, 0, 50)));
        field.StartAttackSequence();
        _arena.Step(75);
        Assert.Equal(3, first.FakeCombat.Taken.Count);

        // After the third tick: he takes the last one, too.
        second.Transform.Position = new(1, 0, 0);
        _arena.Step(100);
        Assert.Equal((4, 2), (first.FakeCombat.Taken.Count, second.FakeCombat.Taken.Count));
    }

    private FakeUnit AddVictim(Vector3 position)
    {
        var unit = _arena.AddUnit(UnitType.Player, position);
        unit.Object.Add(new CharacterController { Radius = 0.4f, Height = 1.8f });
        return unit;
    }

    private (MagicJumpController Jumper, FloorMarker Marker) AddJumper()
    {
        var unit = _arena.AddUnit(UnitType.Enemy);
        var marker = new SceneObject(unit.Object, "aim").Add<FloorMarker>();
        return (unit.Object.Add<MagicJumpController>(jumper => jumper.AimMarker = marker), marker);
    }
}
