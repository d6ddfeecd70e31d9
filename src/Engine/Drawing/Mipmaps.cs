namespace Arena.Engine.Drawing;

/// <summary>Smaller copies of a picture, each half the size of the one before, down to a single pixel.</summary>
public static class Mipmaps
{
    private const int Channels = 4;

    /// <summary>How many levels there are, the picture itself included.</summary>
    public static int CountOf(int width, int height) => 1 + (int)Math.Log2(Math.Max(width, height));

    /// <summary>All copies one after the other, without the picture itself.</summary>
    internal static byte[] Of(int width, int height, ReadOnlySpan<byte> pixels)
    {
        var copies = new byte[SizeOfCopies(width, height)];
        var from = pixels;
        var to = copies.AsSpan();
        while (width > 1 || height > 1)
        {
            Halve(from, width, height, to);
            (width, height) = (Half(width), Half(height));
            var size = width * height * Channels;
            from = to[..size];
            to = to[size..];
        }

        return copies;
    }

    private static int SizeOfCopies(int width, int height)
    {
        var size = 0;
        while (width > 1 || height > 1)
        {
            (width, height) = (Half(width), Half(height));
            size += width * height * Channels;
        }

        return size;
    }

    internal static void Halve(ReadOnlySpan<byte> from, int width, int height, Span<byte> to)
    {
        var place = 0;
        for (var y = 0; y < Half(height); y++)
        {
            var upper = from[(2 * y * width * Channels)..];
            var lower = from[(Math.Min(2 * y + 1, height - 1) * width * Channels)..];
            for (var x = 0; x < Half(width); x++)
            {
                var left = 2 * x * Channels;
                var right = Math.Min(2 * x + 1, width - 1) * Channels;
                for (var channel = 0; channel < Channels; channel++)
                    to[place++] =
                        (byte)((upper[left + channel] + upper[right + channel] + lower[left + channel] + lower[right + channel] + 2) / 4);
            }
        }
    }

    private static int Half(int length) => Math.Max(1, length / 2);
}
