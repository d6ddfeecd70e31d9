using Arena.Engine.Navigation;
using Arena.Game.Levels.Stage;

namespace Arena.Content.Arenas;

/// <summary>Makes an arena's scene objects: picture and light, ground, walls, gates with their barriers, things that break.</summary>
public static class ArenaTemplate
{
    private const float GroundThickness = 1;
    private const float WidthWithBelt = 2 * (ArenaScenery.HalfWidth + ArenaScenery.BeltWidth);

    public static Template Of(ArenaScenery place, PlaceLibrary library) => new(place.Name, arena =>
    {
        arena.Add(new PlaceRenderer(place, library));
        arena.Add(new NavigationGround { Size = new(WidthWithBelt, 4, WidthWithBelt) });
        AddGround(arena);
        foreach (var side in Sides.All) AddWayIn(arena, side);
        foreach (var side in Sides.All) AddCameraStop(arena, side);
        foreach (var wall in place.Walls) AddWall(arena, wall);
        // The walls of two sides touch only along an edge, through which a ray would slip.
        foreach (var side in Sides.All) AddWall(arena, Border.Box(side, ArenaScenery.HalfWidth + Border.Thickness / 2, Border.Thickness));
        foreach (var entrance in place.Entrances) AddGate(arena, entrance);
        foreach (var prop in place.Props) AddProp(arena, prop);
    });

    /// <summary>A prop as it stands there whole.</summary>
    public static Template Whole(Prop prop) => new(prop.Name, built =>
    {
        built.Layer = built.World.Layers[ArenaLayers.DestroyableObject];
        built.Add(new PropRenderer(prop.Whole));
        built.Add(new BoxCollider { Size = prop.Size, Center = new(0, prop.Size.Y / 2, 0) });
        built.Add(new NavigationZone { IsOpen = false });
        built.Add(new BreakableObject
        {
            HitSFX = Sfx.BreakCrate, DestroyOnHit = true, DestroyedGO = Breaking(prop),
            SpawnItem = HealthPickups.FirstAid, SpawnChance = 40,
        });
    });

    /// <summary>What lies in its place when it was broken.</summary>
    public static Template Remains(Prop prop) => new($"{prop.Name} (broken)", built => built.Add(new PropRenderer(prop.Remains)));

    private static Template Breaking(Prop prop) => new(prop.Name, built =>
    {
        built.Add(new PropRenderer(prop.Remains));
        built.Add(new EffectPlayer { Recipe = LootEffects.Crate });
    });

    private static void AddGround(SceneObject arena)
    {
        var ground = new SceneObject(arena, "ground") { Layer = arena.World.Layers[ArenaLayers.Environment] };
        ground.Add(new BoxCollider
        {
            Size = new(WidthWithBelt, GroundThickness, WidthWithBelt),
            Center = new(0, -GroundThickness / 2, 0),
        });
    }

    /// <summary>Beyond the border only those may walk who are on their way in.</summary>
    private static void AddWayIn(SceneObject arena, Side side)
    {
        const float depth = ArenaScenery.BeltWidth - Border.Thickness;
        var belt = new SceneObject(arena, $"way in from the {side.ToString().ToLowerInvariant()}");
        belt.Transform.LocalPosition = side.Point(0, Border.Thickness + depth / 2);
        belt.Transform.LocalRotation = Rotations.Euler(0, side.Bearing(), 0);
        belt.Add(new NavigationZone { Area = NavigationArea.SpawnZone, Size = new(WidthWithBelt, 2, depth) });
    }

    /// <summary>Behind the belt stand walls and houses, inside which the picture would be black.</summary>
    private static void AddCameraStop(SceneObject arena, Side side)
    {
        const float thickness = 1, height = 20;
        var stop = new SceneObject(arena, "camera stop") { Layer = arena.World.Layers[ArenaLayers.Environment] };
        stop.Transform.LocalPosition = side.Outward() * (WidthWithBelt + thickness) / 2;
        stop.Transform.LocalRotation = Rotations.Euler(0, side.Bearing(), 0);
        stop.Add(new BoxCollider { Size = new(WidthWithBelt + 2 * thickness, height, thickness), Center = new(0, height / 2, 0) });
    }

    private static void AddWall(SceneObject arena, Solid wall) => AddSolid(arena, "wall", wall, ArenaLayers.Stage);

    private static void AddGate(SceneObject arena, Entrance entrance)
    {
        var gate = AddSolid(arena, entrance.Name, entrance.Gate, ArenaLayers.AreaCollider);
        gate.Add(new NavigationZone { Area = NavigationArea.SpawnZone });
        var barrier = new SceneObject(gate, "barrier");
        barrier.Transform.LocalPosition = new(0, 0, 0.1f - Border.Thickness / 2);
        barrier.Add(new Gate(entrance));
    }

    private static SceneObject AddSolid(SceneObject arena, string name, Solid solid, string layer)
    {
        var built = new SceneObject(arena, name) { Layer = arena.World.Layers[layer] };
        built.Transform.LocalPosition = solid.Foot;
        built.Transform.LocalRotation = Rotations.Euler(0, solid.Bearing, 0);
        built.Add(new BoxCollider { Size = solid.Size, Center = new Vector3(0, solid.Size.Y / 2, 0) });
        return built;
    }

    private static void AddProp(SceneObject arena, PlacedProp placed)
    {
        var template = placed.IsBroken ? Remains(placed.Prop) : Whole(placed.Prop);
        var built = template.Build(arena.World, arena);
        built.Transform.LocalPosition = placed.Position;
        built.Transform.LocalRotation = Rotations.Euler(0, placed.Bearing, 0);
        built.SetActive(true);
    }
}
