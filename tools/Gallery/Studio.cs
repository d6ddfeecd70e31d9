/*
 * Turns what a renderer draws into raylib images. One Photograph sets a camera of its own into
 * this world and reads the picture from a target; the other copies a whole frame from the window
 * that is open. The images lie in native memory, and Save and Arrange unload the ones they are
 * given, so hand each image over once and do not use it afterwards.
 */
using Arena.Engine;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Maths;
using Raylib_cs;

namespace Arena.Gallery;

/// <summary>An empty world with a camera, for pictures of single things.</summary>
internal sealed class Studio : IDisposable
{
    // Drawn larger than saved: that smooths the edges.
    private const int Fineness = 2;

    private readonly GameWindow _window;

    public Studio()
    {
        _window = new(World, new() { Width = 320, Height = 180, HasVerticalSync = false, FrameRate = 0 });
        World.Drawing.Atmosphere = new() { Sun = Vector3.Normalize(new(0.50f, 0.80f, 0.60f)), MaximumFog = 0 };
    }

    public World World { get; } = new();

    /// <summary>What the camera sees from a point, looking at another.</summary>
    public Image Photograph(Renderer renderer, int width, int height, Vector3 from, Vector3 to, float fieldOfView)
    {
        // A picture of 100 x 50 is drawn at 200 x 100 and shrunk by ImageResize below.
        var target = new PictureTarget(width * Fineness, height * Fineness);
        var stand = new SceneObject(World, "Camera");
        stand.Transform.Position = from;
        stand.Transform.Rotation = Rotations.Look(to - from);
        stand.Add(new Camera { Target = target, FieldOfView = fieldOfView });
        stand.SetActive(true);

        Raylib.BeginDrawing();
        renderer.Draw();
        var picture = Read(renderer, target);
        Raylib.EndDrawing();
        // Otherwise the next photograph would be drawn through this camera too.
        stand.SetActive(false);
        Raylib.ImageResize(ref picture, width, height);
        return picture;
    }

    /// <summary>A whole frame, as the player gets it in the window.</summary>
    public static Image Photograph(Renderer renderer)
    {
        Raylib.BeginDrawing();
        renderer.Draw();
        // Read before EndDrawing, which exchanges the buffers.
        var picture = WindowPicture.Read();
        Raylib.EndDrawing();
        Raylib.ImageFormat(ref picture, PixelFormat.UncompressedR8G8B8);
        return picture;
    }

    /// <summary>Takes the picture over.</summary>
    public static void Save(Image picture, string path)
    {
        // The full path comes first because a bare file name has no directory, and CreateDirectory
        // refuses an empty one.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var isSaved = Raylib.ExportImage(picture, path);
        // Unloaded before the check, so a failed export does not keep the memory.
        Raylib.UnloadImage(picture);
        if (!isSaved) throw new IOException($"The picture could not be written to {path}.");
        Console.WriteLine(path);
    }

    /// <summary>Pictures in rows of equal cells.</summary>
    public static Image Arrange(IReadOnlyList<Image> pictures, int columns)
    {
        // The first picture gives the size of the cells, so the list must not be empty.
        var (width, height) = (pictures[0].Width, pictures[0].Height);
        // Rounds up: 7 pictures in 3 columns make (7 + 2) / 3 = 3 rows, and the last two cells
        // stay black.
        var rows = (pictures.Count + columns - 1) / columns;
        var sheet = Raylib.GenImageColor(width * columns, height * rows, Raylib_cs.Color.Black);
        for (var i = 0; i < pictures.Count; i++)
        {
            var cell = new Rectangle(i % columns * width, i / columns * height, width, height);
            Raylib.ImageDraw(ref sheet, pictures[i], new(0, 0, width, height), cell, Raylib_cs.Color.White);
            Raylib.UnloadImage(pictures[i]);
        }

        return sheet;
    }

    public void Dispose() => _window.Dispose();

    private static Image Read(Renderer renderer, PictureTarget target)
    {
        var picture = Raylib.LoadImageFromTexture(new()
        {
            Id = renderer.FindPicture(target)!.Id,
            Width = target.Width,
            Height = target.Height,
            Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8,
        });
        // OpenGL keeps the lowest row first, an image the highest.
        Raylib.ImageFlipVertical(ref picture);
        Raylib.ImageFormat(ref picture, PixelFormat.UncompressedR8G8B8);
        return picture;
    }
}
