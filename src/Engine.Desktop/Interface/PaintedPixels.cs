using System.Runtime.InteropServices;

namespace Arena.Engine.Desktop.Interface;

/// <summary>
/// A picture as it comes from the painter, with colours multiplied by alpha and an empty rim. It lies outside the managed heap:
/// arrays as large as a screen would cause full collections.
/// </summary>
internal sealed unsafe class PaintedPixels(int width, int height, Vector2 corner) : IPixels, IDisposable
{
    /// <summary>Keeps neighbours on a sheet apart, and gives pictures that lie askew a soft edge.</summary>
    public const int Rim = 1;

    public int Width { get; private set; } = width;
    public int Height { get; private set; } = height;
    public Vector2 Corner { get; private set; } = corner;
    public uint* First { get; private set; } = (uint*)NativeMemory.AllocZeroed((nuint)(width * height), sizeof(uint));
    public Span<byte> Bytes => new(First, Width * Height * sizeof(uint));

    public Stream Open() => new UnmanagedMemoryStream((byte*)First, Bytes.Length);

    /// <summary>Cuts off the empty border, which would cost as much to draw as the rest.</summary>
    public void Trim()
    {
        var (top, bottom) = (0, Height - 1);
        while (top < bottom && !Row(top).ContainsAnyExcept(0u)) top++;
        while (bottom > top && !Row(bottom).ContainsAnyExcept(0u)) bottom--;
        var (left, right) = (Width - 1, 0);
        for (var y = top; y <= bottom; y++)
        {
            var first = Row(y).IndexOfAnyExcept(0u);
            if (first < 0) continue;
            left = Math.Min(left, first);
            right = Math.Max(right, Row(y).LastIndexOfAnyExcept(0u));
        }

        if (left > right) Cut(0, 0, 1, 1);
        else if ((right - left) * (bottom - top) < Width * Height * 0.95f) Cut(left - Rim, top - Rim, right + Rim + 1, bottom + Rim + 1);
    }

    public void Dispose()
    {
        NativeMemory.Free(First);
        First = null;
    }

    /// <summary>In place: every row moves towards the start.</summary>
    private void Cut(int left, int top, int right, int bottom)
    {
        var (columns, rows) = (right - left, bottom - top);
        for (var y = 0; y < rows; y++) Row(top + y).Slice(left, columns).CopyTo(new(First + y * columns, columns));
        (Width, Height, Corner) = (columns, rows, Corner - new Vector2(left, top));
    }

    private ReadOnlySpan<uint> Row(int y) => new(First + y * Width, Width);
}
