using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Arena.Engine.Desktop.Drawing;

/// <summary>
/// Takes photos when they are first asked for, at most one in a frame, and keeps them for later starts. Only the drawing happens in a
/// frame; reading a kept photo and shrinking a new one happen in the background.
/// </summary>
public sealed class PhotoAlbum(Renderer renderer, World game, PaintedPictures? kept)
{
    /// <summary>Photos are drawn twice as large as they are kept, which smooths the edges.</summary>
    private const int Oversampling = 2;

    private readonly Dictionary<(string Name, object? Wording), PackedTexture?> _pictures = [];
    private readonly List<Shooting> _waiting = [];
    private readonly List<(Photo Photo, Task<PackedTexture?> Picture)> _coming = [];

    /// <summary>Null until it is taken.</summary>
    public PackedTexture? Find(Photo photo)
    {
        if (_pictures.TryGetValue(KeyOf(photo), out var picture)) return picture;
        Order(photo);
        return _pictures[KeyOf(photo)] = null;
    }

    /// <summary>A layer of the window. It shows nothing.</summary>
    public void TakeNext()
    {
        Collect();
        for (var i = 0; i < _waiting.Count; i++)
        {
            var shooting = _waiting[i];
            if (!shooting.HasFailed && !shooting.IsDrawn)
            {
                if (!TryDraw(shooting)) continue;

                // Its picture would not wait for long.
                _waiting.RemoveAt(i);
                _waiting.Insert(0, shooting);
                return;
            }

            if (shooting.IsDrawn)
            {
                if (!renderer.Turns.TryTake()) return;
                _coming.Add((shooting.Photo, Develop(shooting.Photo, shooting.Target)));
            }

            _waiting.RemoveAt(i);
            shooting.Dispose();
            return;
        }
    }

    /// <summary>Blocks until all that were asked for are taken. For pictures and measurements.</summary>
    public void TakeAll()
    {
        while (_waiting.Count + _coming.Count > 0)
        {
            renderer.Turns.BeginFrame();
            TakeNext();
            Thread.Sleep(1);
        }
    }

    /// <summary>Effects write their words into films.</summary>
    private (string, object?) KeyOf(Photo photo) => (photo.Name, photo is FilmPhoto ? game.Drawing.Wording : null);

    private string DescriptionOf(Photo photo) =>
        photo is FilmPhoto ? $"photo of {photo.Name}: {string.Join(' ', game.Drawing.Wording.Values)}" : $"photo of {photo.Name}";

    private void Order(Photo photo)
    {
        var description = DescriptionOf(photo);
        _coming.Add((photo, Task.Run(() => kept?.Find(description, photo.Author) is { } picture ? new PackedTexture(picture) : null)));
    }

    private void Collect()
    {
        for (var i = 0; i < _coming.Count; i++)
        {
            var (photo, picture) = _coming[i];
            if (!picture.IsCompleted) continue;
            _coming.RemoveAt(i--);
            if ((_pictures[KeyOf(photo)] = picture.Result) is null) _waiting.Add(SetUp(photo));
        }
    }

    private Shooting SetUp(Photo photo) => new(photo, new(photo.Width * Oversampling, photo.Height * Oversampling), game.Logger);

    private bool TryDraw(Shooting shooting)
    {
        if (shooting.Advance() is not { } world || !renderer.GetReady(world, shooting.Target) || !renderer.Turns.TryTake()) return false;
        renderer.DrawPictures(world);
        return shooting.IsDrawn = true;
    }

    /// <summary>In a later frame than the drawing, or it would wait until the driver is done.</summary>
    private unsafe Task<PackedTexture?> Develop(Photo photo, PictureTarget target)
    {
        var drawn = Rlgl.ReadTexturePixels(renderer.FindPicture(target)!.Id, target.Width, target.Height, PixelFormat.UncompressedR8G8B8A8);
        renderer.Forget(target);
        var description = DescriptionOf(photo);
        return Task.Run<PackedTexture?>(() =>
        {
            var pixels = Shrink(new(drawn, target.Width * target.Height * 4), photo.Width, photo.Height);
            Raylib.MemFree(drawn);
            var picture = new Texture(photo.Width, photo.Height, pixels) { HasMipmaps = false };
            kept?.Keep(description, photo.Author, picture);
            return new(picture);
        });
    }

    /// <summary>
    /// Averages squares of four pixels, weighted by their alpha, and turns the rows round: a camera draws the lowest first.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static byte[] Shrink(ReadOnlySpan<byte> large, int width, int height)
    {
        var pixels = new byte[width * height * 4];
        var row = width * Oversampling * 4;
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                var (from, to) = ((height - 1 - y) * Oversampling * row + x * Oversampling * 4, (y * width + x) * 4);
                var alpha = Sum(large, from + 3, row);
                if (alpha == 0) continue;
                for (var channel = 0; channel < 3; channel++)
                    pixels[to + channel] = (byte)Math.Min(byte.MaxValue, Sum(large, from + channel, row) * byte.MaxValue / alpha);
                pixels[to + 3] = (byte)(alpha / 4);
            }

        return pixels;
    }

    private static int Sum(ReadOnlySpan<byte> bytes, int at, int row) => bytes[at] + bytes[at + 4] + bytes[at + row] + bytes[at + row + 4];
}
