/*
 * Builds a single clip in which the right hand sweeps over the head, through the poses left, top
 * and right.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

internal static class SparkMoves
{
    public static MoveFamily Family => new("spark", Guard) { Face = Expression.Shout, [Move.SparkFan] = Fan };

    private static Pose Guard => Stances.Light;

    /// <summary>The right hand wipes an arc over the head, from left to right, like a match struck on the sky.</summary>
    private static void Fan(ClipBuilder clip)
    {
        var left = Guard.Hips(-0.06, 0.76, 0).Lean(10, -26, 6).Bend(6, -30, 12).Look(0, 0)
            .RightHand(-0.8, 0.1, 0.4).RightElbow(0.2, 0, 1).LeftHand(-0.4, -0.5, -0.2);
        var top = Guard.Hips(0, 0.9, 0.04).Lean(-4, 0).Bend(-10, 0).Look(-6, 0)
            .RightHand(-0.14, 0.92, 0.32).RightElbow(1, 0, 0.2).LeftHand(-0.5, -0.5, 0);
        var right = Guard.Hips(0.06, 0.8, 0.04).Lean(4, 26, -6).Bend(0, 22, -12).Look(0, 0)
            .RightHand(0.92, 0.24, 0.24).RightElbow(0.2, -1, -0.2).LeftHand(-0.1, -0.1, 0.6);

        // The hand goes from -0.8 across to 0.92 between 0.14 and 0.42, and the fire is heard as
        // the sweep begins, so the sound moves with the first key. The clip has no hit event, so
        // MoveSounds and MoveStreaks find no blow to add a swing or a streak for.
        clip.From(Guard)
            .Key(0.14, InOut, left)
            .Key(0.27, In, top)
            .Key(0.42, Out, right)
            .Key(0.54, Linear, right.RightHand(0.92, 0.1, 0.2))
            .Key(0.8, InOut, Guard)
            .Heard(0.14, Sfx.FireBurst).Lasts(0.56).Strike();
    }
}
