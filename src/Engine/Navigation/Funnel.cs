namespace Arena.Engine.Navigation;

/// <summary>
/// Pulls a string through a row of portals. It looks through as many as it can see; where the view closes,
/// the string bends round that end.
/// </summary>
internal static class Funnel
{
    /// <param name="portals">The last one is the goal, as a portal without width.</param>
    /// <param name="bends">Each bend with the number of its portal; the goal is the last.</param>
    public static void Pull(Vector2 start, ReadOnlySpan<Portal> portals, List<(Vector2 Place, int Portal)> bends)
    {
        bends.Clear();
        var (eye, left, right) = (start, start, start);
        var (leftAt, rightAt) = (-1, -1);
        for (var i = 0; i < portals.Length; i++)
        {
            if (Side(eye, right, portals[i].Right) >= 0)
            {
                if (right != eye && Side(eye, left, portals[i].Right) >= 0)
                {
                    bends.Add((left, leftAt));
                    (i, rightAt, eye, right) = (leftAt, leftAt, left, left);
                    continue;
                }

                (right, rightAt) = (portals[i].Right, i);
            }

            if (Side(eye, left, portals[i].Left) <= 0)
            {
                if (left != eye && Side(eye, right, portals[i].Left) <= 0)
                {
                    bends.Add((right, rightAt));
                    (i, leftAt, eye, left) = (rightAt, rightAt, right, right);
                    continue;
                }

                (left, leftAt) = (portals[i].Left, i);
            }
        }

        bends.Add((portals[^1].Left, portals.Length - 1));
    }

    /// <summary>Above 0 when a place lies to the left of the line from the eye.</summary>
    private static float Side(Vector2 eye, Vector2 towards, Vector2 place) =>
        (towards.X - eye.X) * (place.Y - eye.Y) - (towards.Y - eye.Y) * (place.X - eye.X);
}
