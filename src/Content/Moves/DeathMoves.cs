/*
 * Builds three falls that end on the floor: forward over the knees, backward, and sideways out of
 * a kneel. None returns to the guard; each ends with a small bounce, a moment of stillness and a
 * hold, so the body stays down. The travel lies in the poses themselves, as no clip writes root
 * motion. Poses are borrowed from the hit, slam and stance classes, so a change there alters these
 * falls as well.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>The last falls.</summary>
internal static class DeathMoves
{
    public static MoveFamily Family => new("deaths", Guard)
    {
        Face = Expression.Hurt,
        [Move.DeathForward] = DeathForward,
        [Move.DeathBack] = DeathBack,
        [Move.KeelOver] = KeelOver,
    };

    private static Pose Guard => Stances.Light;

    /// <summary>
    /// The shared resting pose of DeathForward and KeelOver, with the hips 0.54 ahead of where the
    /// figure stood. The head is turned by 46 so that it lies on its side.
    /// </summary>
    private static Pose OnTheFace => Guard.Hips(0, 0.06, 0.54).Lean(88, 4).Bend(4, 0).Look(84, 46, 0)
        .LeftHand(-0.7, 0.1, 0.5).RightHand(0.7, 0.1, -0.3).LeftElbow(-1, 0, 0).RightElbow(1, 0.2, 0)
        .LeftFoot(-0.18, 0, -0.36, 86, -10).RightFoot(0.22, 0, -0.38, 86, 14).LeftKnee(-0.1, -1, 0)
        .RightKnee(0.1, -1, 0);

    /// <summary>Onto the knees, then the face.</summary>
    private static void DeathForward(ClipBuilder clip)
    {
        var weak = HitMoves.Curl.Hips(0, 0.74, -0.08).Look(36, 10, 10)
            .LeftHand(-0.1, -0.7, 0.4).RightHand(0.2, -0.7, 0.3)
            .LeftFoot(-0.2, 0, 0.2, 0, 8).RightFoot(0.26, 0, -0.36, 10, 44);
        var knees = Guard.Hips(0, 0.46, 0.06).Lean(-6, 4).Bend(26, 0, 6).Look(30, 0, 14)
            .LeftHand(-0.26, -0.9, 0.16).RightHand(0.28, -0.88, 0.18)
            .LeftFoot(-0.16, 0, -0.34, 84, 0).RightFoot(0.18, 0, -0.36, 84, 6).LeftKnee(-0.2, -0.4, 1)
            .RightKnee(0.2, -0.4, 1);

        // The body strikes the floor at 1.02, lifts by 0.02 and drops again at 1.22. The repeated
        // key at 1.4 keeps it still until the end.
        clip.From(Guard)
            .Key(0.08, Snap, HitMoves.Jerk.Hips(0.02, 0.87, -0.06))
            .Key(0.3, InOut, weak)
            .Key(0.56, In, knees)
            .Key(0.74, Linear, knees.Hips(0, 0.45, 0.1).Lean(6, 4))
            .Key(1.02, In, OnTheFace)
            .Key(1.1, Out, OnTheFace.Hips(0, 0.08, 0.54))
            .Key(1.22, In, OnTheFace)
            .Key(1.4, Linear, OnTheFace)
            .Hold().Strike();
    }

    /// <summary>Half a turn and onto the back.</summary>
    private static void DeathBack(ClipBuilder clip)
    {
        // Built on the lying pose instead of the guard, so whatever isn't set here already matches
        // the landing.
        var stiff = Stances.Lying.Hips(0, 0.5, -0.2).Lean(-50, -6).Bend(-8, 0).Look(-50, 0, 20)
            .LeftHand(-0.6, 0.5, -0.3).RightHand(0.7, 0.5, -0.1)
            .LeftFoot(-0.18, 0, 0.52, -20, -20).RightFoot(0.2, 0.02, 0.56, -30, 24);

        // Every lying key is shifted by the same -0.1; changing only one would make the body slide
        // along the floor.
        clip.From(Guard)
            .Key(0.07, Snap, HitMoves.Reel.Hips(0.05, 0.85, -0.16)
                .RightFoot(0.24, 0, -0.34, 16, 52).LeftFoot(-0.2, 0, 0.33, 0, 8))
            .Key(0.3, InOut, HitMoves.Reel.Hips(0.06, 0.8, -0.3).Bend(-14, -10, -14).Look(-20, -10, -24)
                .LeftHand(-0.5, 0.4, 0.4).RightHand(0.6, -0.3, 0.3))
            .Key(0.58, In, stiff)
            .Key(0.7, Linear, Stances.Lying.Go(-0.1))
            .Key(0.8, Out, Stances.Lying.Go(-0.1).Hips(0, 0.11, -0.1).LeftFoot(-0.3, 0.1, 0.78, -28, -24))
            .Key(0.92, In, Stances.Lying.Go(-0.1))
            .Key(1.1, Linear, Stances.Lying.Go(-0.1))
            .Hold().Strike();
    }

    /// <summary>For who is on one knee already.</summary>
    private static void KeelOver(ClipBuilder clip)
    {
        // Starts in the bowed pose of the slam moves, not in the guard, so a figure that isn't
        // kneeling like that would jump into it.
        clip.From(SlamMoves.Bowed.Look(10, 0))
            .Key(0.2, InOut, SlamMoves.Bowed.Look(44, 20))
            .Key(0.54, In, OnTheFace)
            .Key(0.62, Out, OnTheFace.Hips(0, 0.08, 0.54))
            .Key(0.74, In, OnTheFace)
            .Key(0.9, Linear, OnTheFace)
            .Hold().Strike();
    }
}
