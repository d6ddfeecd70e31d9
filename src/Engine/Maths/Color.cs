/*
 * Keeps a colour as floats and converts it to and from hex text, where 255 stands for 1.
 */
using System.Globalization;

namespace Arena.Engine.Maths;

/// <summary>Red, green, blue and alpha, each from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(1, 1, 1, 0);

    public Vector3 Rgb => new(R, G, B);
    public Vector4 Rgba => new(R, G, B, A);

    /// <summary>From a number written as 0xRRGGBB.</summary>
    public static Color FromHex(int rgb, float alpha = 1) =>
        new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    /// <summary>From "#RRGGBB" or "#RRGGBBAA".</summary>
    public static bool TryParse(string text, out Color color)
    {
        // A failed parse hands out white.
        color = White;
        var digits = text.AsSpan().TrimStart('#');
        if (digits.Length is not (6 or 8) || !uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var value))
            return false;
        // With eight digits the alpha is the lowest byte, shifted out before the rest is read:
        // #FF000080 gives red with alpha 128/255.
        color = digits.Length == 6 ? FromHex((int)value) : FromHex((int)(value >> 8), (value & 255) / 255f);
        return true;
    }

    /// <summary>
    /// Alpha is left out, so parsing the result gives an opaque colour.
    /// </summary>
    public string ToHex() => $"#{Byte(R):X2}{Byte(G):X2}{Byte(B):X2}";

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color Lerp(Color from, Color to, float share)
    {
        var mixed = Vector4.Lerp(from.Rgba, to.Rgba, Math.Clamp(share, 0, 1));
        return new(mixed.X, mixed.Y, mixed.Z, mixed.W);
    }

    /// <summary>
    /// Clamped first, since a value outside 0 to 1 would not fit the byte; 0.5 gives 127.5, rounded
    /// to 128.
    /// </summary>
    private static byte Byte(float value) => (byte)MathF.Round(Math.Clamp(value, 0, 1) * 255);
}
