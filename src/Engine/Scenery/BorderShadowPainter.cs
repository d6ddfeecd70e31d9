using Arena.Engine.Drawing;

namespace Arena.Engine.Scenery;

/// <summary>
/// Tells the shadows of the four borders apart, each in a colour of one picture. Whatever never vanishes has its shadow in all four:
/// so the deepest of those colours whose borders are there is the shadow that is left.
/// </summary>
internal static class BorderShadowPainter
{
    /// <summary>Pixels both ways. Few will do: where all borders are there, the finer pictures of the ground count.</summary>
    private const int Size = 512;

    private const float HalfWidth = ArenaScenery.HalfWidth + ArenaScenery.BeltWidth;
    private const float Texel = 2 * HalfWidth / Size;

    public static PackedTexture Paint(IReadOnlyList<GroundShadow> shadows) => new(Size, (top, band) =>
    {
        var bytes = band.Span;
        for (var start = 0; start < bytes.Length; start += Size * sizeof(uint), top++)
            PaintRow(shadows, top, bytes.Slice(start, Size * sizeof(uint)));
    });

    private static void PaintRow(IReadOnlyList<GroundShadow> shadows, int number, Span<byte> pixels)
    {
        var row = new GroundRow(stackalloc Vector4[Size], -HalfWidth, (number + 0.5f) * Texel - HalfWidth, Texel);
        Span<float> depths = stackalloc float[Size];
        foreach (var side in Sides.All)
        {
            depths.Clear();
            foreach (var shadow in shadows)
                if (!IsOfAnotherBorder(shadow, side))
                    shadow.Darken(row, depths, GroundPainter.ShadowEdge * Texel);
            for (var i = 0; i < Size; i++) pixels[i * 4 + (int)side] = (byte)(Math.Clamp(depths[i], 0, 1) * 255);
        }
    }

    private static bool IsOfAnotherBorder(GroundShadow shadow, Side side) =>
        shadow.Group != SceneryGroups.Middle && shadow.Group != SceneryGroups.BorderOf(side);
}
