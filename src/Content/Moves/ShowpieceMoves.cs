/*
 * Builds two long clips for show: a chain of blows and a victory pose. Ultimate is mostly
 * assembled from key poses of other clips, fetched by move and time through Light and Special and
 * then set to new distances and heights. Its look therefore depends on the timing inside
 * LightMoves and SpecialMoves: whoever moves a key there must look up the times used here. Victory
 * is posed from Guard alone and borrows nothing.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Moves to be looked at.</summary>
internal static class ShowpieceMoves
{
    public static MoveFamily Family => new("showpiece", Guard)
    {
        Face = Expression.Shout,
        [Move.Ultimate] = Ultimate,
        [Move.Victory] = Victory,
    };

    private static Pose Guard => Stances.Light;

    /// <summary>
    /// Gathers strength, five blows in a second, the last of them into the air; then down from above with both fists.
    /// </summary>
    private static void Ultimate(ClipBuilder clip)
    {
        var gather = Guard.Hips(0, 0.7, -0.1).Lean(14, 6).Bend(34, 0).Look(40, 0)
            .LeftHand(-0.44, -0.62, -0.06).RightHand(0.44, -0.62, -0.1).LeftElbow(-1, 0, -0.6).RightElbow(1, 0, -0.6)
            .LeftFoot(-0.32, 0, 0.2, 0, -14).RightFoot(0.32, 0, -0.2, 0, 26);
        var roar = gather.Hips(0, 0.74, -0.06).Lean(2, 4).Bend(-14, 0).Look(-16, 0)
            .LeftHand(-0.6, -0.52, 0.06).RightHand(0.6, -0.52, 0.04);
        // The times are those of keys in SpecialMoves.GroundSlam: 0.4 has both fists high, 0.56 is
        // the fold on the way down and 0.62 the slam on the floor. The Uppercut poses below work
        // alike, with 0.18 the dip, 0.28 the hit and 0.4 the flight.
        var top = Special(Move.GroundSlam, 0.4).Go(1.1).Up(0.92);
        var slam = Special(Move.GroundSlam, 0.62).Go(1.36);

        // The six hit events sit exactly on keys, so a key that moves must take its event along:
        // 0.66, 0.8, 1.02, 1.2 and 1.5 are the five blows, 2.08 the slam from above. The root
        // stays at 0 while he gathers strength, reaches 0.8 with the uppercut and 1.36 with the
        // slam; the last key returns to Guard at that same 1.36, and the two numbers belong
        // together.
        clip.From(Guard)
            .Key(0.2, InOut, gather)
            .Key(0.3, Out, gather.Hips(0, 0.67, -0.1))
            .Key(0.4, Snap, roar)
            .Key(0.56, Linear, roar.Look(-20, 0))
            .Key(0.66, In, Light(Move.Jab, 0.16).Go(0.1))
            .Key(0.72, Linear, Light(Move.Jab, 0.23).Go(0.12))
            .Key(0.8, In, Light(Move.Cross, 0.19).Go(0.24))
            .Key(0.86, Linear, Light(Move.Cross, 0.27).Go(0.26))
            .Key(0.95, InOut, Light(Move.Hook, 0.17).Go(0.4).Hips(0.06, 0.82, 0.34))
            .Key(1.02, In, Light(Move.Hook, 0.27).Go(0.42))
            .Key(1.08, Out, Light(Move.Hook, 0.37).Go(0.42))
            .Key(1.2, In, Light(Move.Knee, 0.23).Go(0.52))
            .Key(1.26, Out, Light(Move.Knee, 0.32).Go(0.52))
            .Key(1.4, InOut, Special(Move.Uppercut, 0.18).Go(0.86))
            .Key(1.5, In, Special(Move.Uppercut, 0.28).Go(0.76))
            .Key(1.64, Out, Special(Move.Uppercut, 0.4).Go(0.8).Up(0.62))
            .Key(1.86, InOut, top)
            .Key(1.94, Linear, top.Up(0.9))
            .Key(2.02, In, Special(Move.GroundSlam, 0.56).Go(1.24).Up(0.56))
            .Key(2.08, Linear, slam)
            .Key(2.24, Out, slam.Hips(0, 0.36, 1.36))
            .Key(2.5, Linear, slam.Hips(0, 0.38, 1.36))
            .Key(2.9, InOut, Guard.Go(1.36))
            .On(0.66, CHECK_FOR_HIT).On(0.8, CHECK_FOR_HIT).On(1.02, CHECK_FOR_HIT)
            .On(1.2, CHECK_FOR_HIT).On(1.5, CHECK_FOR_HIT).On(2.08, CHECK_FOR_HIT)
            .Root(0.56, 0).Root(1.5, 0.8, easing: Linear).Root(2.08, 1.36, easing: Linear).Strike();
    }

    private static void Victory(ClipBuilder clip)
    {
        var proud = Guard.Hips(0, 0.985, 0).Lean(0, 14, 3).Bend(-8, -4, -2).Look(-12, -6, 0)
            .RightHand(0.16, 0.94, 0.12).RightElbow(0.8, -0.4, 0.2).LeftHand(-0.16, -0.62, 0.08).LeftElbow(-1, 0, -0.5)
            .LeftFoot(-0.2, 0, 0.06, 0, -10).RightFoot(0.22, 0, -0.08, 0, 30).LeftKnee(-0.2, 0, 1).RightKnee(0.4, 0, 1);

        // Ducks first, so that the snap into the pose has somewhere to come from. From 0.42 on
        // only small shifts follow, the hips between 0.985 and 0.975, and the clip ends on Hold
        // instead of going back to Guard.
        clip.From(Guard)
            .Key(0.24, InOut, Guard.Hips(0, 0.74, 0).Lean(10, 10).Bend(26, 4).Look(20, 0)
                .RightHand(0.1, -0.5, 0.4).LeftHand(-0.1, -0.5, 0.4))
            .Key(0.42, Snap, proud)
            .Key(0.6, InOut, proud.Hips(0, 0.975, 0).RightHand(0.18, 0.88, 0.14))
            .Key(1.1, InOut, proud)
            .Key(1.6, InOut, proud.Bend(-5, -4, -2).RightHand(0.17, 0.92, 0.13))
            .Hold();
    }

    private static Pose Light(string move, double time) => LightMoves.Family.KeyPose(move, time);
    private static Pose Special(string move, double time) => SpecialMoves.Family.KeyPose(move, time);
}
