/*
 * Checks the ground shadow of a box as a signed distance, negative inside the outline and positive
 * outside, and that a flat shape yields no shadow at all.
 */
using Arena.Engine.Scenery;

namespace Arena.Engine.Tests.Scenery;

public class GroundShadowTests
{
    /// <summary>A post of 1 x 2 x 1 m on the origin, with the sun at 45 degrees in the west.</summary>
    [Theory]
    [InlineData(0, 0, -0.5f)]
    [InlineData(2, 0, -0.5f)]
    [InlineData(2.5f, 0, 0)]
    [InlineData(3.5f, 0, 1)]
    [InlineData(1, 1.5f, 1)]
    [InlineData(-1.5f, 0, 1)]
    public void A_shadow_falls_away_from_the_sun(float x, float z, float distance)
    {
        var corners = new Vector3[8];
        // The bits of i choose the corner: 3 gives x = 0.5, y = 2, z = -0.5.
        for (var i = 0; i < 8; i++) corners[i] = new((i & 1) - 0.5f, (i & 2), (i >> 2) - 0.5f);
        // The vector points towards the sun. At 45 degrees a height of 2 reaches 2 further east,
        // so the shadow covers x from -0.5 to 2.5 and z from -0.5 to 0.5; x = 3.5 is therefore 1
        // away.
        var shadow = GroundShadow.Of(corners, Vector3.Normalize(new(-1, 1, 0)));

        Assert.NotNull(shadow);
        Assert.Equal(distance, shadow.DistanceTo(x, z), 3);
    }

    [Fact]
    public void A_thing_without_height_under_the_ground_throws_none() =>
        Assert.Null(GroundShadow.Of([new(0, -1, 0), new(1, -1, 0), new(2, -1, 0)], Vector3.UnitY));
}
