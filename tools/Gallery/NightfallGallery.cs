/*
 * Pictures one arena under three palettes, day, sunset and night, with a hero standing still in
 * it. Run sets up the stage, adds an object that carries the visual provider and the setter, and
 * then steps the world between pictures, asking the setter for the next visual on the way. The
 * pictures are arranged into a single file at the end.
 */
using Arena.Engine.Effects;
using Arena.Engine.Maths;
using Arena.Engine.Scenery;
using Arena.Engine.Storage;
using Arena.Game.Foundation.Storage;
using Arena.Game.Foundation.Visuals;

namespace Arena.Gallery;

/// <summary><c>nightfall ARENA</c> shows an arena going from day to night.</summary>
public static class NightfallGallery
{
    private const int FramesBetweenPictures = 31;

    private static readonly Palette[] Palettes =
    [
        At(TimeState.Day, ambient: 0xFFFFFF, sky: 0xFFFFFF, new(new(50, 65, 0), 1, Color.White)),
        At(TimeState.Sunset, ambient: 0xF4D8D8, sky: 0xF0A090, new(new(28, 100, 0), 0.95f, Color.FromHex(0xFFD0A8))),
        At(TimeState.Night, ambient: 0x9A9CE0, sky: 0x2A3C8C, new(new(55, 200, 0), 0.62f, Color.FromHex(0xC8DCFF))),
    ];

    public static void Run(string[] args)
    {
        using var stage = new Stage();
        // Exactly one word names the arena; with none or several the first arena is taken.
        stage.Enter(args is [var name] ? ArenaList.Named(name) : ArenaList.All[0]);
        stage.Freeze(Roster.Heroes[0], "lobby hands on hips", 0.2f, Vector3.Zero, 170);
        stage.Look(new(1.5f, 2.2f, -6), new(0, 1.6f, 2), 45);

        var cycle = new SceneObject(stage.World, "day and night");
        var provider = ArenaVisualProvider.AddTo(cycle, stage.World.Objects.Find<PlaceRenderer>()!);
        var setter = cycle.Add(new VisualSetter { Provider = provider, Palettes = Palettes, AutoSetVisual = true });
        // The preferences lie over a newly made store, so no choice from an earlier run is found
        // there. They are handed over before the object is made active.
        setter.Construct(new EncryptedPreferences(new MemoryStore(), new(new()), stage.World.Logger));
        cycle.SetActive(true);
        foreach (var at in (Vector3[])[new(-3.5f, 3, 2), new(3.5f, 3, 4)])
            stage.Put(new FlashLightController { Flashlight = [stage.Put(new PointLight(), at)] }, at);

        var pictures = new List<Raylib_cs.Image>();
        // Each palette gets two pictures, 31 and 62 frames after it was asked for, so both the
        // change and its outcome can be seen. NextVisual is called before the third and the fifth;
        // a fourth palette would need 6 added to that test.
        for (var i = 0; i < 2 * Palettes.Length; i++)
        {
            if (i is 2 or 4) setter.NextVisual();
            stage.Step(FramesBetweenPictures);
            pictures.Add(stage.Picture());
        }

        Studio.Save(Studio.Arrange(pictures, 3), "gallery/nightfall.png");
    }

    private static Palette At(TimeState time, int ambient, int sky, DirectionLightPreset light) => new()
    {
        Time = time,
        Ambient = Color.FromHex(ambient),
        Light = light,
        Skybox = new([new(PlaceRenderer.TintColor, Color.FromHex(sky))], []),
    };
}
