/*
 * Draws a square texture of 8 by 8 windows, 64 pixels each, for houses to repeat. Draw gives each
 * window a random kind, then asks At for the colour of every pixel by its window's kind and its
 * place within that window. The fixed seed keeps the picture the same on each call.
 */
using Arena.Engine.Drawing;

namespace Arena.Engine.Scenery;

/// <summary>The windows of all houses. Alpha marks lit panes, which glow only where a house allows it.</summary>
public static class WindowPattern
{
    /// <summary>Windows both ways until the pattern starts again.</summary>
    public const int Count = 8;

    private const int Pitch = 64;
    private const int Size = Count * Pitch;

    private static readonly Vector3 Warm = new Paint(0xFFE9A0).Value;
    private static readonly Vector3 Orange = new Paint(0xFFC766).Value;
    private static readonly Vector3 Glass = new(0.62f, 0.60f, 0.74f);
    private static readonly Vector3 Frame = new(0.84f, 0.82f, 0.86f);
    private static readonly Vector3 Ledge = new(0.88f, 0.85f, 0.89f);

    public static Texture Draw()
    {
        var random = new RandomSource(5);
        var kinds = new int[Count * Count];
        for (var i = 0; i < kinds.Length; i++) kinds[i] = random.Range(0, 12);
        var pixels = new byte[Size * Size * 4];
        for (var y = 0; y < Size; y++)
            for (var x = 0; x < Size; x++)
            {
                var (color, isLit) = At(kinds[y / Pitch * Count + x / Pitch], x % Pitch, y % Pitch);
                var at = (y * Size + x) * 4;
                // The cast does not clamp, so colours must stay within 0 to 1; the brightest
                // glass, 0.74 * 1.12, is about 0.83.
                pixels[at] = (byte)(color.X * 255);
                pixels[at + 1] = (byte)(color.Y * 255);
                pixels[at + 2] = (byte)(color.Z * 255);
                pixels[at + 3] = (byte)(isLit ? 255 : 0);
            }

        return new(Size, Size, pixels) { Repeats = true };
    }

    /// <summary>
    /// Kinds 0 to 2 are lit, the others dark with a slanting gleam. The pane must be tested before
    /// the frame, whose rectangle encloses it.
    /// </summary>
    private static (Vector3 Color, bool IsLit) At(int kind, int x, int y)
    {
        var isPane = x is > 17 and < 47 && y is > 15 and < 52;
        if (isPane && kind < 3) return (kind == 0 ? Warm : Orange, true);
        if (isPane) return (x + y is > 62 and < 74 ? Glass * 1.12f : Glass, false);
        var isFrame = x is > 13 and < 51 && y is > 10 and < 56;
        return (isFrame ? Frame : y < 4 ? Ledge : Vector3.One, false);
    }
}
