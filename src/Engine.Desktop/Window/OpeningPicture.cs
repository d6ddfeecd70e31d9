using Raylib_cs;
using Texture = Arena.Engine.Drawing.Texture;

namespace Arena.Engine.Desktop.Window;

/// <summary>
/// The first frame of the game as the last start showed it: it fills the window at once, while the game is still being put together.
/// </summary>
/// <param name="painter">A type from the code that draws the frame. Another build of it has another first frame.</param>
public sealed class OpeningPicture(PaintedPictures pictures, Type painter)
{
    private const string Name = "first frame";

    private Texture? _last;
    private bool _isOver;

    /// <summary>Null when no earlier start has left a picture.</summary>
    public DateTime? ShownAt { get; private set; }

    public void Show()
    {
        _last = pictures.Find(Name, painter);
        if (_last is null) return;
        var shown = new Texture2D { Id = new Gpu.GpuTexture(_last).Id, Width = _last.Width, Height = _last.Height, Mipmaps = 1 };
        Raylib.BeginDrawing();
        Rlgl.Viewport(0, 0, (int)WindowPicture.Size.X, (int)WindowPicture.Size.Y);

        // The library's own plane measures dots on one system and points on another.
        Rlgl.MatrixMode(MatrixMode.Projection);
        Rlgl.PushMatrix();
        Rlgl.LoadIdentity();
        Rlgl.Ortho(0, 1, 1, 0, 0, 1);
        Raylib.DrawTexturePro(shown, new(0, 0, shown.Width, shown.Height), new(0, 0, 1, 1), default, 0, Color.White);
        Rlgl.DrawRenderBatchActive();
        Rlgl.PopMatrix();
        Rlgl.MatrixMode(MatrixMode.ModelView);
        Raylib.EndDrawing();
        ShownAt = DateTime.Now;
        Raylib.UnloadTexture(shown);
    }

    /// <summary>The topmost layer of the window: keeps the first frame for the next start.</summary>
    public unsafe void Keep()
    {
        if (_isOver) return;
        _isOver = true;
        var screen = WindowPicture.Read();
        var pixels = new ReadOnlySpan<byte>(screen.Data, screen.Width * screen.Height * 4);
        if (_last is null || !pixels.SequenceEqual(_last.Pixels))
            pictures.Keep(Name, painter, new(screen.Width, screen.Height, pixels.ToArray()) { HasMipmaps = false });
        Raylib.UnloadImage(screen);
        _last = null;
    }
}
