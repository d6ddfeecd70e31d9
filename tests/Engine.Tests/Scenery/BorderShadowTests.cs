/*
 * Checks that baked shadows are kept apart by the border that throws them. A small scenery with
 * three boxes is built into a shadow texture, and each case reads the one pixel under a point of
 * the ground and compares its four channels with the borders expected there.
 */
using Arena.Engine.Scenery;

namespace Arena.Engine.Tests.Scenery;

public class BorderShadowTests
{
    /// <summary>
    /// Static, so the costly build runs once for all cases. They only read from it.
    /// </summary>
    private static readonly Texture Shadows = PlaceModel.Build(new Yard(), groundResolution: 256).BorderShadows.Unpack();

    /// <summary>Whichever borders are left in the picture: the north, the east, the south, the west.</summary>
    [Theory]
    [InlineData(0, 13, true, false, false, false)]
    [InlineData(13, 0, false, true, false, false)]
    [InlineData(0, 0, true, true, true, true)]
    [InlineData(5, 5, false, false, false, false)]
    public void A_shadow_vanishes_with_the_border_that_throws_it(float x, float z, params bool[] isThere)
    {
        // Maps the ground, centred on the origin, to the texture: x = 0 gives 0 + 0.5, the middle
        // column.
        const float width = 2 * (ArenaScenery.HalfWidth + ArenaScenery.BeltWidth);
        var (column, row) = ((int)((x / width + 0.5f) * Shadows.Width), (int)((z / width + 0.5f) * Shadows.Height));
        // Four bytes a pixel, one for each border in the order of isThere.
        var depths = Shadows.Pixels.AsSpan((row * Shadows.Width + column) * 4, 4).ToArray();
        Assert.Equal(isThere, depths.Select(depth => depth > 128));
    }

    /// <summary>Boxes beyond two borders and in the middle, below an upright sun.</summary>
    private sealed class Yard() : ArenaScenery("yard", new() { Atmosphere = new() { Sun = Vector3.UnitY }, Sky = new() })
    {
        public override void PaintGround(GroundPaint ground)
        {
        }

        public override void Build(Kit kit)
        {
            // With the sun upright each shadow lies under its box. A box beyond a border marks
            // only that border's channel, while the one in the middle belongs to none and marks
            // all four.
            foreach (var spot in (ReadOnlySpan<Spot>)[kit.On(Side.North, 0, 1), kit.On(Side.East, 0, 1), kit.At(0, 0)])
                spot.Box(0, 0, 0, 1, 1, 1, 0xFFFFFF);
        }
    }
}
