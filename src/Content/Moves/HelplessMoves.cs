/*
 * Builds the clips of victims caught in a scripted attack. Most of them go through Stay, which
 * jolts the figure from one pose into another, lets it linger and then brings it back to the
 * guard. The shared poses Groggy, Folded and Kneeling are the joints between clips: one clip
 * lingers in a pose, and the next can begin in it without a jump. Change such a pose and the clips
 * on both sides of the joint change with it.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Victims who stay where they are, so that a scripted blow finds them. Left alone, they get back into their guard.</summary>
internal static class HelplessMoves
{
    /// <summary>
    /// The bare names Folded and Kneeling in these lambdas are the poses below, not the moves.
    /// FoldedFurther starts and ends in the fold and KneelFlinch in the kneel, so they fit a victim
    /// who is already there, while Folded and Kneel start from the guard.
    /// </summary>
    public static MoveFamily Family => new("helpless", Guard)
    {
        Face = Expression.Hurt,
        [Move.PummelledLeft] = clip => Pummelled(clip, 1),
        [Move.PummelledRight] = clip => Pummelled(clip, -1),
        [Move.Folded] = clip => Stay(clip, Guard, Folded.Hips(0, 0.9, -0.2).Bend(40, 0).Look(-6, 0), Folded),
        [Move.FoldedFurther] = clip => Stay(clip, Folded, Folded.Hips(0, 0.56, -0.12).Lean(60, 6).Bend(44, 0).Look(20, 0), Folded),
        [Move.Kneel] = clip => Stay(clip, Guard, Folded, Kneeling),
        [Move.KneelFlinch] = clip => Stay(clip, Kneeling, Kneeling.Hips(0, 0.44, -0.06).Bend(26, 0, 12).Look(34, 0, 16), Kneeling),
        [Move.PuppetDance] = PuppetDance,
        [Move.ShakeOff] = ShakeOff,
        [Move.WebSlammed] = Slammed,
        [Move.WebDisarmed] = Disarmed,
    };

    private static Pose Guard => Stances.Light;

    private static Pose Groggy => Guard.Hips(0, 0.83, -0.04).Lean(2, 10).Bend(14, 0).Look(16, 0)
        .LeftHand(-0.24, -0.84, 0.3).RightHand(0.26, -0.82, 0.34).LeftElbow(-0.6, 0, -0.8).RightElbow(0.6, 0, -0.8);

    private static Pose Folded => Guard.Hips(0, 0.74, -0.16).Lean(44, 10).Bend(46, 2).Look(40, 0)
        .LeftHand(0.34, -0.5, -0.1).RightHand(-0.26, -0.54, -0.06).LeftElbow(-1, -0.2, 0.2).RightElbow(1, -0.2, 0.2);

    private static Pose Kneeling => Guard.Hips(0, 0.5, -0.04).Lean(4, 6).Bend(14, 0).Look(22, 0)
        .LeftHand(0.06, -0.62, 0.6).RightHand(0.16, -0.94, 0.1).LeftElbow(-1, 0, -0.3).RightElbow(0.6, 0, -1)
        .LeftFoot(-0.2, 0, 0.33, 0, 8).RightFoot(0.2, 0, -0.46, 70, 6).LeftKnee(-0.1, 0.3, 1).RightKnee(0.1, -0.4, 1);

    /// <summary>
    /// The side is 1 or -1 and flips only turn and tilt. With 1 the head goes to -34, -40, 14, with
    /// -1 to -34, 40, -14: thrown back equally far, but to the other side.
    /// </summary>
    private static void Pummelled(ClipBuilder clip, int side)
    {
        var jerk = Groggy.Hips(0, 0.87, -0.12).Lean(-10, 10).Bend(-24, -24 * side, 6 * side).Look(-34, -40 * side, 14 * side)
            .LeftHand(-0.56, -0.3, 0.5).RightHand(0.62, -0.3, 0.42);
        Stay(clip, Groggy, jerk, Groggy);
    }

    /// <summary>
    /// From 0.3 to 0.9 only the head moves, so a following blow that starts from the staying pose
    /// fits anywhere in that stretch. After that the victim needs another 0.4 to reach the guard,
    /// which is the way out when no blow follows.
    /// </summary>
    private static void Stay(ClipBuilder clip, Pose from, Pose struck, Pose staying) => clip.From(from)
        .Key(0.06, Snap, struck)
        .Key(0.3, InOut, staying)
        .Key(0.9, Linear, staying.Look(28, 8))
        .Key(1.3, InOut, Guard)
        .Strike();

    /// <summary>Elbows and knees go up by turns, as if on strings. The head lolls.</summary>
    private static void PuppetDance(ClipBuilder clip)
    {
        var left = Guard.Hips(0.06, 0.95, 0).Lean(0, 0, -6).Bend(6, 0, 8).Look(24, 0, 26)
            .LeftHand(-0.5, -0.3, 0.3).RightHand(0.5, 0.6, 0.3).LeftElbow(-0.6, 1, 0).RightElbow(1, -0.2, 0)
            .LeftFoot(-0.2, 0.42, 0.14, 60, -20).RightFoot(0.12, 0, 0, 20, 14).LeftKnee(-0.8, 0.5, 1).RightKnee(0.3, 0, 1);
        // Sets lean and bend again without the twist of Groggy, so the sagging pose is nearly even
        // on both sides and suits the dance step before it as well as the mirrored one after it.
        var between = Groggy.Hips(0, 0.78, 0).Lean(6, 0).Bend(22, 0).Look(40, 0)
            .LeftFoot(-0.12, 0, 0, 0, -14).RightFoot(0.12, 0, 0, 0, 14).LeftKnee(-0.6, 0, 1).RightKnee(0.6, 0, 1);

        // Starts and ends in the sagging pose, so the loop has no seam. Mirrored supplies the
        // second half, and both halves take 0.32: 0.14 to snap up, 0.18 to drop.
        clip.From(between)
            .Key(0.14, Snap, left)
            .Key(0.32, In, between)
            .Key(0.46, Snap, left.Mirrored())
            .Key(0.64, In, between)
            .Loop();
    }

    /// <summary>
    /// Takes over from the groggy pose in which a pummelled victim lingers. The head swings from 34
    /// to -30 before the guard is up at 0.4.
    /// </summary>
    private static void ShakeOff(ClipBuilder clip) => clip.From(Groggy)
        .Key(0.1, InOut, Groggy.Bend(10, 8).Look(8, 34))
        .Key(0.2, InOut, Groggy.Bend(10, -8).Look(6, -30))
        .Key(0.4, InOut, Guard);

    /// <summary>Torn out of the air chest first, with arms and legs trailing.</summary>
    private static void Slammed(ClipBuilder clip)
    {
        var falling = Stances.Lying.Hips(0, 0.5, 0).Lean(-80, 0).Bend(34, 0).Look(-30, 0)
            .LeftHand(-0.4, 0.86, 0.1).RightHand(0.4, 0.86, 0).LeftFoot(-0.2, 1, 0.6, 0, -10).RightFoot(0.2, 1.1, 0.5, 0, 10);

        // The hips fall 0.9, 0.5, 0.2, while the bend changes from -20 to 34 as the chest-first
        // start folds up. No key leads back to the guard; the clip ends in Hold on the floor.
        clip.From(falling.Hips(0, 0.9, 0).Lean(-56, 0).Bend(-20, 0))
            .Key(0.1, Snap, falling)
            .Key(0.2, Linear, falling.Hips(0, 0.2, 0))
            .Hold().Strike();
    }

    /// <summary>The arm follows the weapon, then he stares at the empty hand.</summary>
    private static void Disarmed(ClipBuilder clip)
    {
        var staring = Groggy.Look(32, 14).RightHand(-0.06, -0.16, 0.56).RightElbow(0.6, -1, 0);

        // The right hand is yanked out to 0.96 within 0.08 while the left flies back. The stare
        // then lasts from 0.42 to 0.9, with only the head tilting, by 16.
        clip.From(Guard)
            .Key(0.08, Snap, Guard.Hips(0, 0.84, 0.2).Lean(28, -16).Bend(14, -24).RightHand(-0.1, 0.24, 0.96).LeftHand(-0.5, -0.3, -0.3))
            .Key(0.42, InOut, staring)
            .Key(0.9, Linear, staring.Look(30, 14, 16))
            .Key(1.2, InOut, Guard)
            .Strike();
    }
}
