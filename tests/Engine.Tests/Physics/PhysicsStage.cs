/*
 * Holds a world with a logger in memory and a fixed seed, so that a test can read the errors and
 * repeat its run. Box, Trigger, Crate and Unit all place their object through Put and return the
 * component a test works with; the scene object is reached from there. Nothing moves by itself
 * until Step runs frames of the world's loop.
 */
using Arena.Game.Foundation.Objects;

namespace Arena.Engine.Tests.Physics;

/// <summary>A world with the arena's layers, and short ways to put things into it.</summary>
internal sealed class PhysicsStage
{
    public PhysicsStage()
    {
        // Log is set by its initializer before this body runs, so it can be handed over here.
        World = new(new() { Logger = Log, Seed = 1, Layers = ArenaLayers.CreateTable() });
        ArenaLayers.SetUp(World.Physics.Matrix, World.Layers);
    }

    public World World { get; }
    public MemoryLogger Log { get; } = new();
    public PhysicsWorld Physics => World.Physics;

    /// <summary>
    /// The tests count on 60 frames to a second: a body at speed 1 moves 0.5 in 30 frames.
    /// </summary>
    public void Step(int frames = 1) => World.Loop.StepFrames(frames);

    public LayerMask Mask(params ReadOnlySpan<string> names) => World.Layers.Mask(names);

    public SceneObject Put(string name, Vector3 at, string layer, params Component[] components)
    {
        var placed = new SceneObject(World, name) { Layer = World.Layers[layer] };
        placed.Transform.Position = at;
        foreach (var component in components) placed.Add(component);
        // Comes last, so that the object goes live with its layer, place and components already
        // set.
        placed.SetActive(true);
        return placed;
    }

    public BoxCollider Box(string name, Vector3 at, Vector3 size, string layer = ArenaLayers.Stage, Quaternion? turn = null)
    {
        var box = new BoxCollider { Size = size };
        // The turn is set when the box is already live, so it goes through the same path as a
        // later change of place.
        Put(name, at, layer, box).Transform.Rotation = turn ?? Quaternion.Identity;
        return box;
    }

    /// <summary>A floor whose surface lies at height 0.</summary>
    public BoxCollider Floor(float size = 100) => Box("floor", new(0, -0.5f, 0), new(size, 1, size));

    public BoxCollider Trigger(string name, Vector3 at, Vector3 size, params Component[] others)
    {
        var box = new BoxCollider { Size = size, IsTrigger = true };
        // The box is added before the others, which share its object and so hear its contacts.
        Put(name, at, ArenaLayers.Default, [box, .. others]);
        return box;
    }

    public Rigidbody Crate(string name, Vector3 at, float size = 1, float mass = 10)
    {
        var body = new Rigidbody { Mass = mass };
        Put(name, at, ArenaLayers.Default, body, new BoxCollider { Size = new(size) });
        return body;
    }

    /// <summary>
    /// The place given is that of the foot: a unit at height 0 stands on the floor and reaches up
    /// to 1.8.
    /// </summary>
    public CharacterController Unit(string name, Vector3 foot, string layer = ArenaLayers.Enemy)
    {
        var unit = new CharacterController { Radius = 0.4f, Height = 1.8f };
        Put(name, foot, layer, unit);
        return unit;
    }
}
