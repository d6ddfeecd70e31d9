/*
 * Builds the clips for covering up high or low and for a blow caught on the forearms. Both covers
 * snap up from the guard within 0.08 seconds, sink a little and hold there, with no key back to
 * the guard. The hit starts from the crossed arms of the high cover and brings the figure back to
 * the guard itself.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Covering up.</summary>
internal static class BlockMoves
{
    public static MoveFamily Family => new("blocks", Guard)
    {
        [Move.BlockHigh] = High,
        [Move.BlockLow] = Low,
        [Move.BlockHit] = Hit,
    };

    private static Pose Guard => Stances.Light;

    /// <summary>Crossed forearms. Two hands before the eyes would read as crying.</summary>
    private static Pose Crossed => Guard.Hips(0.02, 0.82, -0.08).Lean(10, 10).Bend(24, 0).Look(18, 0)
        .LeftHand(0.54, 0.22, 0.5).RightHand(-0.5, 0.18, 0.6).LeftElbow(-1, -0.9, 0.1).RightElbow(1, -0.9, 0.1);

    private static void High(ClipBuilder clip)
    {
        clip.From(Guard)
            .Key(0.08, Snap, Crossed)
            .Key(0.24, Out, Crossed.Hips(0.02, 0.8, -0.1))
            .Hold().Strike();
    }

    private static void Low(ClipBuilder clip)
    {
        var low = Guard.Hips(0.02, 0.72, -0.06).Lean(16, 22).Bend(34, 0).Look(6, 0)
            .LeftHand(0.26, -0.52, 0.44).RightHand(-0.14, -0.16, 0.5).LeftElbow(-1, 0.1, 0.4).RightElbow(0.8, -1, 0.3);

        // Only the hips change in the second key, from 0.72 to 0.7, so the cover settles instead
        // of freezing.
        clip.From(Guard)
            .Key(0.08, Snap, low)
            .Key(0.24, Out, low.Hips(0.02, 0.7, -0.08))
            .Hold().Strike();
    }

    /// <summary>The blow lands on the forearms.</summary>
    private static void Hit(ClipBuilder clip)
    {
        var jolt = Crossed.Hips(0.03, 0.78, -0.28).Lean(-4, 16).Bend(26, 6).Look(24, 6, 6)
            .LeftHand(0.52, 0.22, 0.34).RightHand(-0.46, 0.2, 0.42)
            .RightFoot(0.24, 0, -0.44, 0, 46);

        // The effect fires at 0, before the jolt peaks at 0.05. Its receiver is named by a plain
        // string, so the compiler won't notice a rename.
        clip.From(Crossed)
            .Key(0.05, Snap, jolt)
            .Key(0.14, Out, jolt.Hips(0.03, 0.76, -0.32))
            .Key(0.34, InOut, Crossed)
            .Key(0.5, InOut, Guard)
            .Call(0, "ShowDefendEffect").Strike();
    }
}
