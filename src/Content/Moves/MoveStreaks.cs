/*
 * Adds one streak event to a clip for each of its blows, as told by MoveSounds.IsBlow. Before
 * samples the clip where the streak starts and where the blow lands, and picks the bone of the
 * limb that moved farthest between the two.
 */
namespace Arena.Content.Moves;

/// <summary>Blows are drawn in the air shortly before they land, behind the limb that comes fastest.</summary>
internal static class MoveStreaks
{
    private static readonly (Channel Channel, Bone Bone)[] Feet = [(Channel.LeftFoot, Bone.LeftToe), (Channel.RightFoot, Bone.RightToe)];

    private static readonly (Channel Channel, Bone Bone)[] Limbs =
        [(Channel.LeftHand, Bone.LeftHand), (Channel.RightHand, Bone.RightHand), .. Feet];

    public static Clip AddTo(Clip clip)
    {
        var streaks = clip.Events.Where(MoveSounds.IsBlow).Select(blow => Before(clip, blow.Time)).ToList();
        return streaks.Count == 0 ? clip : clip with { Events = [.. clip.Events.Concat(streaks).OrderBy(called => called.Time)] };
    }

    private static ClipEvent Before(Clip clip, float contact)
    {
        var start = MathF.Max(0, contact - LimbStreak.Duration);
        var (from, to) = (new Pose(), new Pose());
        clip.Sample(start, from);
        clip.Sample(contact, to);
        var limbs = MoveSounds.IsKick(clip) ? Feet : Limbs;
        // Compares the straight distance between the two poses, not the path in between. A blow at
        // 0 has start and contact at the same time, so the distances are equal and MaxBy keeps the
        // first limb listed.
        return new(start, LimbStreak.Receiver, limbs.MaxBy(limb => Vector3.Distance(from[limb.Channel], to[limb.Channel])).Bone);
    }
}
