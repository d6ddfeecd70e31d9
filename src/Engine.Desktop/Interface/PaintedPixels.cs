using System.Runtime.InteropServices;

namespace Arena.Engine.Desktop.Interface;

/// <summary>
/// A picture as it comes from the painter, with colours multiplied by alpha and an empty rim. The corner is that of what was painted;
/// outlines and shadows lie beyond it.
/// </summary>
internal sealed record PaintedPixels(int Width, int Height, byte[] Pixels, int CornerX, int CornerY)
{
    /// <summary>Keeps neighbours on a sheet apart, and gives pictures that lie askew a soft edge.</summary>
    public const int Rim = 1;

    /// <summary>Without the empty border, which would cost as much to draw as the rest.</summary>
    public PaintedPixels Trimmed()
    {
        var colors = MemoryMarshal.Cast<byte, uint>(Pixels);
        var (top, bottom) = (0, Height - 1);
        while (top < bottom && IsEmpty(Row(colors, top))) top++;
        while (bottom > top && IsEmpty(Row(colors, bottom))) bottom--;
        var (left, right) = (Width - 1, 0);
        for (var y = top; y <= bottom; y++)
        {
            var row = Row(colors, y);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u));
        }

        if (left > right) return Cut(0, 0, 1, 1);
        var isWorthWhile = (right - left) * (bottom - top) < Width * Height * 0.95f;
        return isWorthWhile ? Cut(left - Rim, top - Rim, right + Rim + 1, bottom + Rim + 1) : this;
    }

    private PaintedPixels Cut(int left, int top, int right, int bottom)
    {
        var (width, height) = (right - left, bottom - top);
        var cut = new byte[width * height * 4];
        for (var y = 0; y < height; y++)
            Pixels.AsSpan(((top + y) * Width + left) * 4, width * 4).CopyTo(cut.AsSpan(y * width * 4));
        return new(width, height, cut, CornerX - left, CornerY - top);
    }

    private ReadOnlySpan<uint> Row(ReadOnlySpan<uint> colors, int y) => colors.Slice(y * Width, Width);

    private static bool IsEmpty(ReadOnlySpan<uint> row) => row.IndexOfAnyExcept(0u) < 0;
}
