/*
 * Blends neighbouring colours found by a forward scan, which needs at least one colour and
 * ascending places.
 */
namespace Arena.Engine.Maths;

/// <summary>Colours over 0 to 1, blended between their places.</summary>
public sealed class Gradient(params (float Place, Color Color)[] colors)
{
    public Color At(float place)
    {
        if (place <= colors[0].Place) return colors[0].Color;
        for (var i = 1; i < colors.Length; i++)
        {
            if (place > colors[i].Place) continue;
            var (from, to) = (colors[i - 1], colors[i]);
            // With places 0, 0.5 and 1, asking for 0.75 mixes the last two colours evenly.
            return Color.Lerp(from.Color, to.Color, (place - from.Place) / Math.Max(1e-6f, to.Place - from.Place));
        }

        return colors[^1].Color;
    }
}
