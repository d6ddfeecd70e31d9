namespace Arena.Engine.Drawing;

/// <summary>A picture in memory: four bytes a pixel, red first, upper row first. Never changed after it was made.</summary>
public sealed class Texture
{
    private byte[]? _smallerCopies;

    public Texture(int width, int height, byte[] pixels)
    {
        if (pixels.Length != width * height * 4)
            throw new ArgumentException($"A picture of {width} x {height} needs {width * height * 4} bytes, not {pixels.Length}.");
        Width = width;
        Height = height;
        Pixels = pixels;
    }

    internal Texture(int width, int height, byte[] pixels, byte[] smallerCopies) : this(width, height, pixels) =>
        _smallerCopies = smallerCopies;

    public int Width { get; }
    public int Height { get; }
    public byte[] Pixels { get; }

    /// <summary>Smaller copies for the distance. Not for pictures of the interface.</summary>
    public bool HasMipmaps { get; init; } = true;

    /// <summary>
    /// All of them one after the other. Made when first asked for: do that in the background, it takes some milliseconds.
    /// </summary>
    public byte[] SmallerCopies => _smallerCopies ??= Mipmaps.Of(Width, Height, Pixels);

    /// <summary>Goes on beyond its edges instead of keeping the last pixel.</summary>
    public bool Repeats { get; init; }
}
