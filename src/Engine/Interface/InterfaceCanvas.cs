using Arena.Engine.Drawing;

namespace Arena.Engine.Interface;

/// <summary>
/// The sheet over the world's picture that windows lie on, with x to the right and y up from its lower left corner. World places of
/// what lies on it are canvas units; pixels are met only where the pointer comes in and where the world's picture is looked at.
/// </summary>
public sealed class InterfaceCanvas : Component
{
    /// <summary>The canvas is never smaller than this, on neither axis. What the window has more, the canvas has too.</summary>
    public Vector2 ReferenceSize { get; set; } = new(1920, 1080);

    public Rectangle Rectangle => Object.Require<Rectangle>();
    public Vector2 Size => Rectangle.Size;

    /// <summary>Pixels to a canvas unit.</summary>
    public float Scale { get; private set; } = 1;

    /// <summary>All that can be seen, in canvas units.</summary>
    public Area PixelArea => new(Vector2.Zero, Size);

    /// <summary>What no frame or notch of the screen covers, in canvas units. On a desktop that is everything.</summary>
    public Area SafeArea => PixelArea;

    /// <summary>A new canvas that is there for good, switched on.</summary>
    public static InterfaceCanvas Create(World world, string name = "Canvas")
    {
        var root = new SceneObject(world, name) { SurvivesSceneChange = true }.Put(Place.Center(1920, 1080));
        var canvas = root.Add<InterfaceCanvas>();
        root.SetActive(true);
        return canvas;
    }

    /// <summary>From pixels that count from the upper left corner of the picture.</summary>
    public Vector2 FromScreen(Vector2 pixel) => new(pixel.X / Scale, Size.Y - pixel.Y / Scale);

    public Vector2 ToScreen(Vector2 point) => new(point.X * Scale, (Size.Y - point.Y) * Scale);

    /// <summary>
    /// Where a camera shows a point of the world, and its distance along the view; a negative one lies behind the camera.
    /// </summary>
    public Vector3 FromWorld(Vector3 point, Camera camera)
    {
        var seen = camera.ToScreen(point);
        return new(FromScreen(new(seen.X, seen.Y)), seen.Z);
    }

    internal void Fit(Vector2 pictureSize)
    {
        if (pictureSize.X <= 0 || pictureSize.Y <= 0) return;
        var ratio = pictureSize / ReferenceSize;
        Scale = Math.Min(ratio.X, ratio.Y);
        var size = pictureSize / Scale;
        var rectangle = Rectangle;
        if (rectangle.SizeDelta == size && rectangle.AnchoredPosition == size / 2) return;
        rectangle.SizeDelta = size;
        rectangle.AnchoredPosition = size / 2;
    }

    protected override void OnCreated() => Fit(World.Drawing.PictureSize);
    protected override void OnEnabled() => World.Interface.Add(this);
    protected override void OnDisabled() => World.Interface.Remove(this);
}
