/*
 * Renders figures into textures with a clear background. The caller places figures in World;
 * Photograph then aims the single camera, draws that world once and reads the result back into
 * main memory as an ordinary texture.
 */
using Arena.Engine.Figures;
using Arena.Engine.Maths;
using Arena.Engine.Scenes;
using Raylib_cs;
using Texture = Arena.Engine.Drawing.Texture;

namespace Arena.Engine.Desktop.Figures;

/// <summary>A small world of its own in which figures are photographed without any ground, for the interface.</summary>
public sealed class PhotoBooth
{
    // Drawn larger than kept: that smooths the edges.
    private const int Fineness = 2;

    private readonly Renderer _renderer;
    private readonly SceneObject _stand;

    public PhotoBooth(Wardrobe wardrobe)
    {
        var artist = new FigureArtist(wardrobe);
        // The order matters: NoGround clears the picture, Bodies gathers and fills the figures,
        // and Ink draws round those same figures.
        _renderer = new(World, new NoGround(), artist.Bodies, artist.Ink);
        _stand = new(World, "camera");
        World.Drawing.Atmosphere = new() { Sun = Vector3.Normalize(new(0.50f, 0.80f, 0.60f)), MaximumFog = 0 };
    }

    public World World { get; } = new();

    /// <summary>Only while the window is being drawn.</summary>
    public Texture Photograph(int size, Vector3 from, Vector3 to, float fieldOfView)
    {
        // A size of 128 is drawn at 256 by 256, and Read shrinks it to 128 by 128.
        var target = new PictureTarget(size * Fineness, size * Fineness);
        _stand.Transform.Position = from;
        _stand.Transform.Rotation = Rotations.Look(to - from);
        // The first photograph adds the camera and later ones use it again. Its stand is active
        // only during the draw.
        var camera = _stand.Get<Camera>() ?? _stand.Add<Camera>();
        (camera.Target, camera.FieldOfView) = (target, fieldOfView);
        _stand.SetActive(true);
        _renderer.Draw();
        _stand.SetActive(false);
        return Read(target, size);
    }

    private unsafe Texture Read(PictureTarget target, int size)
    {
        var picture = Raylib.LoadImageFromTexture(new()
        {
            Id = _renderer.PictureOf(target).Id,
            Width = target.Width,
            Height = target.Height,
            Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8,
        });
        // OpenGL's rows start at the bottom, those of an image at the top.
        Raylib.ImageFlipVertical(ref picture);
        Raylib.ImageResize(ref picture, size, size);
        // Four bytes per pixel, copied out before UnloadImage frees the memory they lie in.
        var pixels = new ReadOnlySpan<byte>(picture.Data, size * size * 4).ToArray();
        Raylib.UnloadImage(picture);
        return new(size, size, pixels) { HasMipmaps = false };
    }

    /// <summary>Whatever nobody stands before is clear.</summary>
    private sealed class NoGround : IDrawPass
    {
        public void Draw(in FrameView view, DrawingWorld drawing)
        {
            Rlgl.ClearColor(0, 0, 0, 0);
            Rlgl.ClearScreenBuffers();
        }
    }
}
