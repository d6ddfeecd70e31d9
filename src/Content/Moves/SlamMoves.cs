/*
 * Builds heavy blows and, in a second family, the clips of the one who is brought to his knee by
 * them. The strikes share a shape: wind up, drive into a key that carries the hit event, sink a
 * little further, and recover. Where a blow steps forward, Root covers the same distance as the Go
 * of the closing pose, so both must be changed together. Bowed and OnOneKnee are the common
 * kneeling poses, and the victim's two clips meet in the first of them.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Blows that take their time: into the floor, or through whoever stands in front.</summary>
internal static class SlamMoves
{
    public static MoveFamily Family => new("slams", Guard)
    {
        Face = Expression.Shout,
        [Move.DoorKnock] = DoorKnock,
        [Move.DoorSlam] = DoorSlam,
        [Move.FloorSlam] = FloorSlam,
        [Move.Genuflect] = Genuflect,
        [Move.HugePunch] = HugePunch,
    };

    /// <summary>
    /// Kept apart from the blows because the face differs for the whole family. MoveTable plays
    /// BowDown as Hit 6 and RiseFromKnee as StandUp 2.
    /// </summary>
    public static MoveFamily Victims => new("humbled", Guard)
    {
        Face = Expression.Hurt,
        [Move.BowDown] = BowDown,
        [Move.RiseFromKnee] = RiseFromKnee,
    };

    public static Pose Bowed =>
        OnOneKnee.LeftHand(0.1, -0.5, 0.5).RightHand(0.2, -0.92, 0.1).LeftElbow(-1, 0, 0).RightElbow(0.6, 0, -1);

    private static Pose Guard => Stances.Light;

    /// <summary>
    /// Both the striker in Genuflect and the victim in Bowed kneel on this, so a change moves the
    /// two of them.
    /// </summary>
    private static Pose OnOneKnee => Guard.Hips(0.02, 0.46, -0.04).Lean(14, 10).Bend(22, 0).Look(40, 0)
        .LeftFoot(-0.2, 0, 0.33, 0, 0).RightFoot(0.2, 0, -0.42, 68, 6).LeftKnee(-0.2, 0.3, 1).RightKnee(0.15, -0.6, 1);

    /// <summary>Steps up and raps on the enemy's head.</summary>
    private static void DoorKnock(ClipBuilder clip)
    {
        var raised = Guard.Go(0.5).Hips(0, 0.92, 0.5).Lean(0, 6).Bend(-4, -10).Look(0, 0, -10)
            .RightHand(0.06, 0.44, 0.4).RightElbow(0.5, -1, 0.3);
        var rap = raised.Hips(0, 0.9, 0.6).Lean(8, -10).Bend(6, -22).RightHand(-0.1, 0.26, 0.92);

        // The knock lands at 0.2, after the root has made its step of 0.5 by 0.16. The clip ends
        // with the hand still raised, not in Guard.
        clip.From(Guard)
            .Key(0.13, Out, raised.Up(0.03))
            .Key(0.2, In, rap)
            .Key(0.3, Out, raised.Hips(0, 0.88, 0.52))
            .On(0.2, CHECK_FOR_HIT).Root(0.16, 0.5, easing: Out).Strike();
    }

    /// <summary>
    /// The left hand strikes here, so the body winds the other way from the punches with the right:
    /// the second number of Lean goes from -16 to 44, where a right-hand blow goes from plus to
    /// minus.
    /// </summary>
    private static void DoorSlam(ClipBuilder clip)
    {
        var load = Guard.Hips(0.06, 0.7, -0.22).Lean(8, -16).Bend(10, -30).Look(4, 0)
            .LeftHand(0.2, -0.1, 0.4).RightHand(0.2, -0.1, 0.5);
        var slam = Guard.Hips(-0.02, 0.7, 0.66).Lean(20, 44).Bend(10, 20).Look(4, 0)
            .LeftHand(0.1, 0.04, 0.96).RightHand(0.5, -0.3, -0.56).RightElbow(0.5, 0.3, -1)
            .LeftFoot(-0.18, 0, 1.1, 0, 0).RightFoot(0.24, 0, -0.06, 54, 30);

        // The root waits at 0 until the wind-up is over at 0.16 and reaches 0.7 at 0.3, just after
        // the hit at 0.27. The gust starts with the hit and has to move with it.
        clip.From(Guard)
            .Key(0.16, InOut, load)
            .Key(0.27, In, slam)
            .Key(0.48, Out, slam.Hips(-0.02, 0.66, 0.74))
            .Key(0.78, InOut, Guard.Go(0.7))
            .On(0.27, CHECK_FOR_HIT).Root(0.16, 0).Root(0.3, 0.7, easing: In)
            .Heard(0.14, Sfx.CryEffort).Trailing(0.27, SlamEffects.Gust).Lasts(0.56).Strike();
    }

    private static void FloorSlam(ClipBuilder clip)
    {
        // Runs the GroundSlam builder on this clip, which brings its keys and its hit at 0.62
        // along. The sound of the floor below repeats that 0.62 by hand, so retiming GroundSlam
        // means changing it here too.
        SpecialMoves.Family[Move.GroundSlam](clip);
        clip.Heard(0.16, Sfx.CryBrute).Heard(0.62, Sfx.HitGround).Lasts(0.96);
    }

    /// <summary>The fist goes up like a sword and comes down beside his knee.</summary>
    private static void Genuflect(ClipBuilder clip)
    {
        var raised = Guard.Hips(0, 0.98, 0).Lean(-8, 24).Bend(-16, 14).Look(-24, 0).RightHand(0.14, 0.98, -0.06).RightElbow(1, 0, 0)
            .LeftFoot(-0.16, 0.3, 0.3, 30, 0).RightFoot(0.18, 0.04, -0.2, 60, 20).Up(0.3);
        var struck = OnOneKnee.Hips(0.02, 0.4, 0).Lean(34, -10).Bend(32, -18).RightHand(0, -0.96, 0.26).RightElbow(1, 0.2, -0.4);

        // The jump is heard at 0.08, the lowest point of the dip, and the floor at 0.37 together
        // with the hit. There is no Root: he goes up and comes down on the same spot.
        clip.From(Guard)
            .Key(0.08, Out, Guard.Hips(0.02, 0.72, -0.02))
            .Key(0.22, Out, raised)
            .Key(0.28, Linear, raised.Up(0.32))
            .Key(0.37, In, struck)
            .Key(0.6, Out, struck.Hips(0.02, 0.38, 0).Look(0, 0))
            .Key(0.9, InOut, Guard)
            .On(0.37, CHECK_FOR_HIT).Heard(0.08, Sfx.MoveJump).Heard(0.37, Sfx.HitGround).Lasts(0.72).Strike();
    }

    /// <summary>Two polite knocks in the air with the left, while the right is on its way back as far as it goes.</summary>
    private static void HugePunch(ClipBuilder clip)
    {
        // Twisted by 62 with the right hand far behind; the key at 0.42 winds further, to 74.
        // Knock changes only the hips and the left hand, so the right stays cocked through both
        // knocks.
        var ready = Guard.Hips(0.08, 0.76, -0.2).Lean(4, 62).Bend(4, 30, -6).Look(4, 6)
            .RightHand(0.5, 0.1, -0.6).RightElbow(0.5, 0.3, -1).LeftHand(0.06, 0.3, 0.4).LeftElbow(-0.5, -1, 0);
        var knock = ready.Hips(0.06, 0.76, -0.08).LeftHand(0.06, 0.1, 0.98);
        var drive = Guard.Hips(-0.02, 0.66, 0.62).Lean(24, -26, 3).Bend(16, -40, 3).Look(6, -4, 4)
            .RightHand(-0.14, 0, 1).RightElbow(1, -0.3, 0).LeftHand(-0.5, -0.4, -0.4).LeftElbow(-0.5, 0.2, -1)
            .LeftFoot(-0.2, 0, 1.06, 0, 0).RightFoot(0.24, 0, -0.1, 58, 8).RightKnee(0.2, 0, 1);

        // The first hit is for the target, the second for those beside and behind it.
        clip.From(Guard)
            .Key(0.1, Out, ready)
            .Key(0.15, In, knock)
            .Key(0.22, Out, ready)
            .Key(0.27, In, knock)
            .Key(0.42, Out, ready.Hips(0.1, 0.66, -0.28).Lean(4, 74).Bend(4, 40, -8).RightHand(0.5, 0.04, -0.76))
            .Key(0.53, In, drive)
            .Key(0.78, Out, drive.Hips(-0.02, 0.63, 0.68).Bend(20, -46, 3))
            .Key(1.1, InOut, Guard.Go(0.66))
            .On(0.53, CHECK_FOR_HIT).On(0.56, CHECK_FOR_HIT).On(0.6, CHECK_FOR_SPECIAL_HIT).Root(0.42, 0).Root(0.56, 0.66, easing: In)
            .Heard(0.15, Sfx.HitBat).Heard(0.27, Sfx.HitBat).Heard(0.38, Sfx.CryBrute).Trailing(0.53, SlamEffects.Gust)
            .Lasts(0.86).Strike();
    }

    /// <summary>
    /// Jerks from the hit, drops to the knee by 0.24 and then only sways, the head turning from one
    /// side to the other. The last key has to stay the pose RiseFromKnee starts from, Bowed with
    /// Look(10, 0), or the figure jumps when it gets up.
    /// </summary>
    private static void BowDown(ClipBuilder clip)
    {
        clip.From(Guard)
            .Key(0.07, Snap, HitMoves.Jerk)
            .Key(0.24, In, Bowed.Hips(0.02, 0.42, 0).Bend(38, 0))
            .Key(0.9, InOut, Bowed.Look(44, 14, -12))
            .Key(1.6, InOut, Bowed.Bend(28, 0).Look(44, -14, 12))
            .Key(2.1, InOut, Bowed.Look(10, 0))
            .Hold().Strike();
    }

    private static void RiseFromKnee(ClipBuilder clip) => clip.From(Bowed.Look(10, 0)).Key(0.4, InOut, Guard).Strike();
}
