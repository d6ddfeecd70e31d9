/*
 * Checks the things that stand in an arena: breakable objects, barriers, gates and trigger walls.
 * Each test puts a component on an active scene object, moves the hero of the shared camp and then
 * steps the world or calls the component directly. What is checked is the visible result, such as
 * spawned objects, played sounds, material values or a closed gate.
 */
using Arena.Engine.Scenery;
using Arena.Game.Levels.Enemies;
using Arena.Game.Levels.Stage;

namespace Arena.Game.Tests.Levels;

public class StageObjectsTests
{
    private readonly Camp _camp = new();

    [Theory]
    [InlineData(0, false)]
    [InlineData(100, true)]
    public void A_thing_breaks_once_and_may_hide_something(float chance, bool hasItem)
    {
        var sounds = new FakeSounds();
        // The chance runs up to 100. The two cases take its ends, so the result does not hang on
        // the random draw.
        var crate = Place(new BreakableObject
        {
            HitSFX = "crack", DestroyOnHit = true, OrientToImpactDir = true, SpawnChance = chance,
            DestroyedGO = new("planks", _ => { }),
            SpawnItem = new("apple", item => item.Add<Rigidbody>()),
        });
        var container = new Container();
        container.Instance(_camp.Arena.World);
        crate.Construct(sounds, container);
        _camp.Step();
        Assert.Equal(_camp.Arena.World.Layers[ArenaLayers.DestroyableObject], crate.Object.Layer);

        _camp.Hero.Transform.Position = new(-3, 0, 0);
        var blow = new DamageObject { TemporaryData = { Inflictor = _camp.Hero } };
        crate.TakeHit(blow);
        // A second blow in the same frame finds the crate already broken and must not play the
        // sound again.
        crate.TakeHit(blow);
        var objects = _camp.Arena.World.Objects;
        // The hero strikes from the west, so the blow goes along +X; the planks end up facing -Z,
        // at a right angle to it.
        Assert.Equal(-1, objects.FindNamed("planks")!.Transform.Forward.Z, 1e-4f);
        Assert.Equal(hasItem, objects.FindNamed("apple") is not null);
        Assert.Single(sounds.Played);
        Assert.True(crate.Object.IsDestroyed);
    }

    [Fact]
    public void A_barrier_knows_how_near_the_hero_is()
    {
        var curtain = new BarrierRenderer { Width = 4 };
        var barrier = new BarrierController();
        barrier.Construct(_camp);
        var holder = new SceneObject(_camp.Arena.World, "gate");
        holder.Transform.Position = new(0, 0, 5);
        holder.Add(curtain);
        holder.Add(barrier);
        holder.SetActive(true);
        _camp.Hero.Transform.Position = new(1, 0, 2);
        _camp.Step();
        // The hero's x of 1 lies within half the width of 4, so the nearest point of the barrier
        // is (1, 0, 5) and the distance is 3. Measured to the middle it would be about 3.16.
        Assert.Equal(3, curtain.Material.GetFloat("_ClosestDistance"), 1e-4f);
        Assert.Equal(new(1, 0, 2, 0), curtain.Material.GetVector("_Position"));
    }

    [Fact]
    public void A_door_opens_for_enemies_and_closes_before_the_hero()
    {
        var gate = new Gate(new(Side.North, 0, 3, "gate"));
        var keeper = new GateController();
        keeper.Construct(_camp.Enemies, _camp);
        var holder = new SceneObject(_camp.Arena.World, "gate");
        holder.Transform.Position = new(0, 0, 12);
        holder.Add(gate);
        holder.Add(keeper);
        holder.SetActive(true);
        _camp.Step(2);
        Assert.False(gate.IsClosed);
        // Two metres from the gate at z = 12 the hero is near enough to close it.
        _camp.Hero.Transform.Position = new(0, 0, 10);
        _camp.Step(2);
        Assert.True(gate.IsClosed);
        // An enemy on his way in outranks the hero, who has not moved: the gate must open again.
        // The 70 steps give it a little over a second.
        _camp.AddEnemy(new(0, 0, 15)).Tactic = EnemyTactic.Spawning;
        _camp.Step(70);
        Assert.False(gate.IsClosed);
    }

    [Theory]
    [InlineData(-1, true)]
    [InlineData(1, false)]
    public void A_wall_hears_the_hero_leave_to_the_west(float x, bool hears)
    {
        var wall = Place(new TriggerWall());
        // The collider has to be made first, because wall.Trigger is passed to the calls below.
        wall.InitCollider(Vector3.One, isTrigger: true);
        var heard = false;
        wall.SetAction(() => heard = true);
        var collider = new SphereCollider();
        _camp.Hero.Object.Add(collider);
        _camp.Hero.Transform.Position = new(x, 0, 0);
        // The hero has no player tag yet, so his leaving is ignored on either side. The second
        // call differs from this one in the tag alone.
        wall.OnTriggerExit(wall.Trigger!, collider);
        Assert.False(heard);
        _camp.Hero.Object.Tag = ArenaLayers.Player;
        wall.OnTriggerExit(wall.Trigger!, collider);
        Assert.Equal(hears, heard);
    }

    /// <summary>
    /// Puts the component on a new object at the default position and activates it; anything the
    /// component gets through Construct is handed over by the caller afterwards.
    /// </summary>
    private T Place<T>(T component) where T : Component
    {
        var holder = new SceneObject(_camp.Arena.World, "thing");
        holder.Add(component);
        holder.SetActive(true);
        return component;
    }
}
