/*
 * Checks how a placement turns the position and speed of a sound into a gain for each ear and a
 * pitch. The listener stays at the origin, so a position is also the way from the listener to the
 * sound.
 */
using Arena.Engine.Audio;

namespace Arena.Engine.Tests.Audio;

public class PlacementTests
{
    /// <summary>
    /// Up to MinDistance the gain is full, then it falls as 2 / distance: .5 at 4. At 40 that would
    /// still be .05, but MaxDistance brings it down to zero.
    /// </summary>
    private static readonly Placement World = new() { Blend = 1, MinDistance = 2, MaxDistance = 40, DopplerLevel = 1 };

    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 1)]
    [InlineData(4, .5f)]
    [InlineData(40, 0)]
    [InlineData(100, 0)]
    public void Sound_fades_with_distance(float distance, float expected)
    {
        var heard = Hear(World, new(0, 0, distance));
        Assert.Equal(expected, heard.Left, .01f);
        Assert.Equal(expected, heard.Right, .01f);
    }

    [Fact]
    public void Sound_comes_from_its_side_unless_it_is_spread()
    {
        var right = Hear(World, new(2, 0, 0));
        Assert.True(right.Left < .01f && right.Right > 1);

        var spread = Hear(World with { Spread = 180 }, new(2, 0, 0));
        Assert.Equal(spread.Left, spread.Right);

        // A placement left at its defaults ignores the position altogether.
        var flat = Hear(new(), new(2, 0, 0));
        Assert.Equal(SpatialGain.Plain, flat);
    }

    [Theory]
    [InlineData(-30, 1)]
    [InlineData(30, -1)]
    [InlineData(0, 0)]
    public void What_comes_nearer_sounds_higher(float speedAway, int expected)
    {
        var heard = World.Hear(ListenerPose.AtOrigin, new(0, 0, 10), new(0, 0, speedAway));
        // Exactly 1 is expected of a sound at rest, as the sign of the smallest deviation would
        // not be 0.
        Assert.Equal(expected, Math.Sign(heard.Pitch - 1));
    }

    private static SpatialGain Hear(Placement placement, Vector3 position) => placement.Hear(ListenerPose.AtOrigin, position, Vector3.Zero);
}
