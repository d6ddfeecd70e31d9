/*
 * Checks that a stick vector is turned into the frame of the given camera direction, here +X:
 * stick up (0, 1) becomes (1, 0) and stick right becomes (0, -1).
 */
using Arena.Game.Cameras;

namespace Arena.Game.Tests.Foundation;

public class CameraUtilityTests
{
    [Theory]
    [InlineData(0, 1, 1, 0)]
    [InlineData(1, 0, 0, -1)]
    [InlineData(-0.5f, 0, 0, 1)]
    [InlineData(0, -0.2f, -1, 0)]
    [InlineData(0, 0, 0, 0)]
    public void A_stick_points_as_the_player_sees_it(float stickX, float stickY, float expectedX, float expectedZ)
    {
        var eastwards = new Vector2(1, 0);
        var direction = CameraUtility.ConvertToCameraDirection(new(stickX, stickY), eastwards);
        Assert.True(Vector2.Distance(new(expectedX, expectedZ), direction) < 1e-5f, direction.ToString());
    }
}
