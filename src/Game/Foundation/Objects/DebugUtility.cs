/*
 * Draws an ellipse by adding its line segments again on every frame from a routine of the world,
 * until the duration has run out.
 */
namespace Arena.Game.Foundation.Objects;

public static class DebugUtility
{
    /// <summary>Lines round an ellipse, to be seen for some seconds while debug lines are on.</summary>
    public static void DrawEllipse(
        this World world, Vector3 pos, Quaternion lookRotation, float radiusX, float radiusY, int segments, Color color, float duration)
    {
        // Without segments there is nothing to draw, and Point would divide by zero.
        if (segments > 0) world.Routines.Start(Draw());

        IEnumerator Draw()
        {
            for (var left = duration; left >= 0; left -= world.Clock.DeltaTime)
            {
                // The last segment ends at Point(segments), which is 360 degrees, so the ring
                // closes: 4 segments join 0, 90, 180, 270 and 360.
                for (var i = 0; i < segments; i++) world.Drawing.DebugLines.Add(Point(i), Point(i + 1), color);
                yield return null;
            }
        }

        Vector3 Point(int i) => pos + Vector3.Transform(MathUtilities.GetEllipsePoint(radiusX, radiusY, i * 360f / segments), lookRotation);
    }
}
