using static Arena.Engine.Animation.Channel;

namespace Arena.Engine.Animation;

/// <summary>
/// The words in which poses are written, each a changed copy: <c>Guard.Hips(0, .9, .1).Lean(10, 20).RightHand(0, 0, 1)</c>.
/// See <see cref="Channel"/> for what the numbers mean.
/// </summary>
public static class PoseWriting
{
    public static Pose Hips(this Pose pose, double x, double y, double z) => pose.With(Channel.Hips, x, y, z);

    /// <summary>Turn of the hips, and of all that hangs on them.</summary>
    public static Pose Lean(this Pose pose, double forward, double right, double left = 0) =>
        pose.With(HipsTurn, forward, right, left);

    /// <summary>Bend of the back: chest against hips.</summary>
    public static Pose Bend(this Pose pose, double forward, double right, double left = 0) =>
        pose.With(ChestTurn, forward, right, left);

    /// <summary>Where the face looks, whatever the body does.</summary>
    public static Pose Look(this Pose pose, double down, double right = 0, double left = 0) =>
        pose.With(HeadTurn, down, right, left);

    public static Pose LeftHand(this Pose pose, double x, double y, double z) => pose.With(Channel.LeftHand, x, y, z);
    public static Pose RightHand(this Pose pose, double x, double y, double z) => pose.With(Channel.RightHand, x, y, z);
    public static Pose LeftElbow(this Pose pose, double x, double y, double z) => pose.With(Channel.LeftElbow, x, y, z);
    public static Pose RightElbow(this Pose pose, double x, double y, double z) => pose.With(Channel.RightElbow, x, y, z);

    public static Pose RightWrist(this Pose pose, double toThumb, double toPalm, double twist = 0) =>
        pose.With(Channel.RightWrist, toThumb, toPalm, twist);

    public static Pose LeftFoot(this Pose pose, double x, double y, double z) => pose.With(Channel.LeftFoot, x, y, z);
    public static Pose RightFoot(this Pose pose, double x, double y, double z) => pose.With(Channel.RightFoot, x, y, z);

    public static Pose LeftFoot(this Pose pose, double x, double y, double z, double heelUp, double right, double left = 0) =>
        pose.With(Channel.LeftFoot, x, y, z).With(LeftFootTurn, heelUp, right, left);

    public static Pose RightFoot(this Pose pose, double x, double y, double z, double heelUp, double right, double left = 0) =>
        pose.With(Channel.RightFoot, x, y, z).With(RightFootTurn, heelUp, right, left);

    public static Pose LeftKnee(this Pose pose, double x, double y, double z) => pose.With(Channel.LeftKnee, x, y, z);
    public static Pose RightKnee(this Pose pose, double x, double y, double z) => pose.With(Channel.RightKnee, x, y, z);

    /// <summary>
    /// Turns the whole figure about its hips. A somersault is an upright tuck with 90, 180, 270: write figures
    /// upright, never upside down.
    /// </summary>
    public static Pose Tip(this Pose pose, double forward, double right = 0, double left = 0) =>
        pose.With(Channel.Tip, forward, right, left);

    /// <summary>Lifts the whole figure, after <see cref="Tip"/>.</summary>
    public static Pose Up(this Pose pose, double y, double z = 0, double x = 0) => pose.With(Lift, x, y, z);

    /// <summary>The same pose some way further on: hips and both feet.</summary>
    public static Pose Go(this Pose pose, double forward, double right = 0)
    {
        var moved = pose.Copy();
        var way = new Vector3((float)right, 0, (float)forward);
        moved[Channel.Hips] += way;
        moved[Channel.LeftFoot] += way;
        moved[Channel.RightFoot] += way;
        return moved;
    }

    public static Pose With(this Pose pose, Channel channel, double x, double y, double z) =>
        pose.With(channel, new Vector3((float)x, (float)y, (float)z));

    public static Pose With(this Pose pose, Channel channel, Vector3 value)
    {
        var changed = pose.Copy();
        changed[channel] = value;
        return changed;
    }

    /// <summary>Left and right exchanged.</summary>
    public static Pose Mirrored(this Pose pose)
    {
        var mirrored = new Pose();
        mirrored[Channel.Hips] = Across(pose[Channel.Hips]);
        mirrored[Lift] = Across(pose[Lift]);
        foreach (var turn in new[] { HipsTurn, ChestTurn, HeadTurn, Channel.Tip }) mirrored[turn] = Back(pose[turn]);

        foreach (var left in new[] { Channel.LeftHand, Channel.LeftElbow, Channel.LeftFoot, Channel.LeftKnee })
        {
            mirrored[left] = Across(pose[left + 1]);
            mirrored[left + 1] = Across(pose[left]);
        }
        mirrored[LeftFootTurn] = Back(pose[RightFootTurn]);
        mirrored[RightFootTurn] = Back(pose[LeftFootTurn]);
        mirrored[LeftWrist] = pose[Channel.RightWrist];
        mirrored[Channel.RightWrist] = pose[LeftWrist];
        return mirrored;
    }

    private static Vector3 Across(Vector3 place) => place with { X = -place.X };
    private static Vector3 Back(Vector3 turn) => turn with { Y = -turn.Y, Z = -turn.Z };
}
