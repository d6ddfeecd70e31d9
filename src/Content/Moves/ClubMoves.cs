using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>A hero with a bat or a baton. The club trails behind the hands, whips through at the hit and wraps round the body.</summary>
internal static class ClubMoves
{
    /// <summary>In arm lengths: from shoulder to shoulder, and from the right fist down the handle to the left one.</summary>
    private const float ShoulderWidth = 0.62f, HandleLength = 0.16f;

    public static MoveFamily Family => new("club", Guard)
    {
        Face = Expression.Shout,
        [Move.ClubSwing] = Swing,
        [Move.ClubBackswing] = Backswing,
        [Move.ClubSmash] = Smash,
    };

    private static Pose Guard => Stances.Heavy;

    /// <summary>A batter's swing, from the right shoulder to the left one.</summary>
    private static void Swing(ClipBuilder clip)
    {
        var load = Guard.Hips(0.1, 0.82, -0.12).Lean(4, 42).Bend(6, 28, -4).Look(4, 4)
            .RightHand(0.46, 0.06, 0.2).RightElbow(0.3, -0.6, -1).LeftElbow(0.2, -1, 0.6);
        var stride = load.Hips(0.02, 0.78, 0.1).Lean(8, 10).Bend(10, 20, -6).RightHand(0.26, -0.3, 0.56).RightElbow(0.6, -1, -0.4)
            .LeftFoot(-0.32, 0, 0.48, 0, -10);
        var hit = stride.Hips(-0.04, 0.79, 0.26).Lean(6, -16).Bend(10, -6, -4).Look(8, 0)
            .RightHand(-0.24, -0.14, 0.72).RightElbow(0.7, -1, 0).LeftElbow(-0.7, -1, 0).RightFoot(0.34, 0, -0.14, 42, 6);
        var through = hit.Hips(-0.1, 0.82, 0.32).Lean(2, -42, 4).Bend(4, -40, 4).Look(6, -14)
            .RightHand(-0.76, 0.06, 0.04).RightElbow(0, -1, 0.7).LeftElbow(-0.2, -1, -0.6).RightFoot(0.32, 0, -0.1, 54, -10);
        var wrapped = through.Lean(0, -48, 4).Bend(0, -46, 4).RightHand(-0.6, 0.22, -0.26);

        clip.From(Guard)
            .Key(0.15, Out, InBothHands(load, 0.1f, 0.8f, -0.6f))
            .Key(0.22, In, InBothHands(stride, 0.85f, 0.35f, -0.35f))
            .Key(0.267, Linear, InBothHands(hit, 0.3f, 0.25f, 0.92f))
            .Key(0.33, Linear, InBothHands(through, -0.65f, 0.7f, 0.3f))
            .Key(0.45, Out, InBothHands(wrapped, -0.55f, 0.45f, -0.7f))
            .Key(0.66, InOut, Guard.Go(0.24))
            .On(0.267, CHECK_FOR_HIT).Root(0.16, 0).Root(0.32, 0.24).Strike();
    }

    /// <summary>With one hand, from behind the left shoulder until the arms are spread.</summary>
    private static void Backswing(ClipBuilder clip)
    {
        var load = Guard.Hips(-0.1, 0.8, 0).Lean(10, -32, 2).Bend(10, -40, 4).Look(6, -10)
            .RightHand(-0.52, 0.14, 0.02).RightElbow(0, -0.4, 1).LeftHand(-0.3, -0.5, -0.2);
        var pull = load.Hips(-0.05, 0.8, 0.14).Lean(10, -16).Bend(8, -26).RightHand(-0.36, 0, 0.62).RightElbow(0.8, -0.4, 0.6)
            .LeftFoot(-0.32, 0, 0.4, 0, -4);
        var hit = pull.Hips(0, 0.82, 0.24).Lean(8, 0, -2).Bend(8, -8, -2).Look(2, 4)
            .RightHand(0.28, -0.08, 0.88).RightElbow(0.9, -0.6, 0).LeftHand(-0.66, -0.3, -0.15).LeftElbow(-0.6, 0, -1)
            .RightFoot(0.36, 0, -0.14, 20, 40);
        var through = hit.Hips(0.08, 0.8, 0.26).Lean(2, 34, -4).Bend(-4, 26, -6).Look(2, 14, -4)
            .RightHand(0.94, 0.08, 0.06).RightElbow(0.2, -1, -0.2).LeftHand(-0.7, -0.2, 0.3).LeftElbow(-1, -0.4, -0.4);

        clip.From(Guard)
            .Key(0.14, Out, InOneHand(load, 0, 0.6f, -0.8f))
            .Key(0.205, In, InOneHand(pull, -0.85f, 0.4f, -0.25f))
            .Key(0.247, Linear, InOneHand(hit, -0.35f, 0.3f, 0.88f))
            .Key(0.32, Out, InOneHand(through, 0.7f, 0.6f, 0.35f))
            .Key(0.42, Linear, InOneHand(through.RightHand(0.92, 0.04, -0.1), 0.7f, 0.7f, 0))
            .Key(0.62, InOut, Guard.Go(0.18))
            .On(0.247, CHECK_FOR_HIT).Root(0.15, 0).Root(0.29, 0.18).Strike();
    }

    /// <summary>From behind the back over the head and down to the floor, as if splitting wood.</summary>
    private static void Smash(ClipBuilder clip)
    {
        var load = Guard.Hips(0, 0.98, -0.1).Lean(-8, 0).Bend(-22, 0).Look(-8, 0)
            .RightHand(-0.26, 0.74, -0.1).LeftElbow(-0.6, 0.2, 1).RightElbow(0.6, 0.2, 1)
            .LeftFoot(-0.34, 0, 0.2, 20, -14).RightFoot(0.36, 0, -0.22, 26, 30);
        var top = load.Hips(0, 0.92, 0.08).Lean(10, 0).Bend(4, 0).Look(6, 0).RightHand(-0.28, 0.62, 0.6)
            .LeftElbow(-0.7, -0.6, 0.5).RightElbow(0.7, -0.6, 0.5).LeftFoot(-0.34, 0, 0.38, 0, -14);
        var hit = top.Hips(0, 0.74, 0.18).Lean(24, 0).Bend(22, 0).Look(12, 0).RightHand(-0.28, -0.26, 0.82)
            .LeftElbow(-0.7, -1, -0.3).RightElbow(0.7, -1, -0.3).LeftFoot(-0.36, 0, 0.42, 0, -16).RightFoot(0.38, 0, -0.2, 36, 34);
        var down = hit.Hips(0, 0.62, 0.18).Lean(34, 0).Bend(32, 0).Look(24, 0).RightHand(-0.28, -0.8, 0.34);

        clip.From(Guard)
            .Key(0.25, InOut, InBothHands(load, 0, -0.35f, -0.94f))
            .Key(0.325, In, InBothHands(top, 0, 0.8f, -0.6f))
            .Key(0.377, Linear, InBothHands(hit, 0, 0.45f, 0.9f))
            .Key(0.45, Out, InBothHands(down, 0, -0.42f, 0.9f))
            .Key(0.62, Linear, InBothHands(down.Hips(0, 0.64, 0.18), 0, -0.38f, 0.92f))
            .Key(0.92, InOut, Guard.Go(0.18))
            .On(0.377, CHECK_FOR_HIT).Root(0.26, 0).Root(0.385, 0.18).Strike();
    }

    /// <summary>Turns the right wrist so that the club points in a direction, which must not be that of the forearm.</summary>
    private static Pose InOneHand(Pose pose, float right, float up, float forward)
    {
        var rig = new Rig(new(BodyProportions.Average));
        rig.Solve(pose, Matrix4x4.Identity, default, 0);
        var forearm = rig.Rotation(Bone.RightForearm);
        var (arm, club) = (Vector3.Transform(Skeleton.RightArmDirection, forearm), Vector3.Normalize(new(right, up, forward)));
        var wrist = Wrist.Pointing(forearm, arm - club * Vector3.Dot(arm, club), club);

        // All keys twist the same way round, or the club would spin between two of them.
        return pose.RightWrist(wrist.X, wrist.Y, wrist.Z > 0 ? wrist.Z - 360 : wrist.Z);
    }

    /// <summary>The same, with the left fist below the right one.</summary>
    private static Pose InBothHands(Pose pose, float right, float up, float forward)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(pose[Channel.HipsTurn].Y + pose[Channel.ChestTurn].Y));
        var left = pose[Channel.RightHand] + new Vector3(cos, 0, -sin) * ShoulderWidth - new Vector3(right, up, forward) * HandleLength;
        return InOneHand(pose.With(Channel.LeftHand, left), right, up, forward);
    }
}
