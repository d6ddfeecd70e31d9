using System.Runtime.CompilerServices;

namespace Arena.Engine.Scenery;

/// <summary>Darkens the ground towards the border with printed dots that grow until they meet.</summary>
internal sealed class BorderDots : GroundLayer
{
    private const float Width = 2.2f;
    private const float DotsPerMetre = 3.4f;
    private const float Darkness = 0.16f;

    /// <summary>In cells; at this size dots leave no gap.</summary>
    private const float LargestDot = 0.78f;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override void Paint(in GroundRow row)
    {
        for (var i = 0; i < row.Colors.Length; i++)
        {
            var x = row.XOf(i);
            var inwards = ArenaScenery.HalfWidth - MathF.Max(MathF.Abs(x), MathF.Abs(row.Z));
            if (inwards < Width) row.Colors[i] *= 1 - Darkness * Dots(row, x, MathF.Min(1, 1 - inwards / Width) * LargestDot);
        }
    }

    private static float Dots(in GroundRow row, float x, float size)
    {
        var (u, v) = ((x + row.Z) * DotsPerMetre, (x - row.Z) * DotsPerMetre);
        var fromMiddle = new Vector2(u - MathF.Floor(u) - 0.5f, v - MathF.Floor(v) - 0.5f).Length();
        return row.Cover((fromMiddle - size) / (DotsPerMetre * MathF.Sqrt(2)));
    }
}
