/*
 * Builds the clips of a conductor: two attacks timed by the danger mark and an introduction with
 * fixed times. Both attacks gather until just before the shared impact, cut down on it and stay
 * low while three storm sounds follow. Their poses grow out of one upright stance, but each clip
 * starts and ends in the light guard, so it can join others that use that guard.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Conducting a storm. The wand is in the right hand; the left one asks for more.</summary>
internal static class ConductorMoves
{
    /// <summary>
    /// Shared by both attacks, 0.02 seconds before the mark runs out. Crescendo needs it above 0.46
    /// and DownBeat above 0.38, or their keys would fall out of order.
    /// </summary>
    private const double Impact = DangerMark.Seconds - 0.02;

    public static MoveFamily Family => new("conductor", Guard)
    {
        Face = Expression.Shout,
        [Move.Crescendo] = Crescendo,
        [Move.DownBeat] = DownBeat,
        [Move.Overture] = Overture,
    };

    private static Pose Guard => Stances.Light;

    /// <summary>
    /// Taller and narrower than a fighting stance: hips at 0.98 and feet 0.12 to either side. The
    /// poses below override only what differs, so a change here reaches all three clips.
    /// </summary>
    private static Pose Upright => Guard.Hips(0, 0.98, 0).Lean(0, 0).Bend(-6, 0).Look(-4, 0)
        .LeftFoot(-0.12, 0, 0.08, 0, -14).RightFoot(0.12, 0, -0.08, 0, 24).LeftKnee(-0.1, 0, 1).RightKnee(0.2, 0, 1);

    /// <summary>The wand points to the sky until the beat, then down the row, and stays there while it strikes.</summary>
    private static void DownBeat(ClipBuilder clip)
    {
        var raised = Upright.Hips(0, 1, -0.04).Lean(-4, 28).Bend(-8, 8, 4).Look(6, 0)
            .RightHand(0.20, 0.95, -0.04).RightElbow(1, 0, 0.3).LeftHand(-0.16, 0.14, 0.86).LeftElbow(-1, -0.4, 0);
        // The feet swap places: the right one goes from 0.08 behind to 0.46 in front and the left
        // one falls back, so the beat comes with a full step.
        var down = Upright.Hips(0, 0.80, 0.16).Lean(16, -18).Bend(16, -24).Look(-2, 0)
            .RightHand(-0.08, -0.08, 1).RightElbow(0.8, -0.4, 0).LeftHand(-0.62, -0.2, -0.56).LeftElbow(-0.5, 0.2, -1)
            .LeftFoot(-0.14, 0, -0.42, 34, -30).RightFoot(0.10, 0, 0.46, 0, 4).RightKnee(0.1, 0, 1);

        // The stroke takes 0.12 seconds, and its whoosh starts 0.02 after it begins. The low pose
        // lasts until Impact + 0.75, well past the last strike at Impact + 0.32.
        clip.From(Guard)
            .Key(0.26, Out, raised)
            .Key(Impact - 0.12, InOut, raised.Hips(0, 1.01, -0.08).Bend(-14, 12, 6).RightHand(0.16, 0.9, -0.3))
            .Key(Impact, In, down)
            .Key(Impact + 0.1, Out, down.Hips(0, 0.76, 0.2).Bend(20, -28))
            .Key(Impact + 0.75, Linear, down.Hips(0, 0.78, 0.18))
            .Key(Impact + 1.1, InOut, Guard)
            .Heard(0.05, Sfx.CrySlim).Heard(Impact - 0.1, Sfx.AirWeapon)
            .Heard(Impact, Sfx.StormStrike).Heard(Impact + 0.16, Sfx.StormStrike).Heard(Impact + 0.32, Sfx.StormStrike).Strike();
    }

    /// <summary>Both arms rise with the music, and let go of it all at once.</summary>
    private static void Crescendo(ClipBuilder clip)
    {
        var low = Upright.Hips(0, 0.84, 0).Lean(14, 0).Bend(24, 0).Look(10, 0)
            .LeftHand(-0.3, -0.7, 0.5).RightHand(0.3, -0.7, 0.5).LeftElbow(-1, 0, -0.4).RightElbow(1, 0, -0.4);
        var wide = Upright.Bend(-10, 0).Look(-14, 0)
            .LeftHand(-0.94, 0.12, 0.24).RightHand(0.94, 0.12, 0.24).LeftElbow(-0.2, -1, 0).RightElbow(0.2, -1, 0);
        // Both feet are pitched by 40, which lifts him onto his toes at the highest point, so that
        // the drop of the hips from 1.02 to 0.76 in the cut looks heavier.
        var high = Upright.Hips(0, 1.02, 0).Lean(-6, 0).Bend(-18, 0).Look(-28, 0)
            .LeftHand(-0.48, 0.86, 0).RightHand(0.48, 0.86, 0).LeftElbow(-1, 0, 0).RightElbow(1, 0, 0)
            .LeftFoot(-0.12, 0, 0.08, 40, -14).RightFoot(0.12, 0, -0.08, 40, 24);
        var cut = Upright.Hips(0, 0.76, 0.04).Lean(16, 0).Bend(20, 0).Look(2, 0)
            .LeftHand(-0.86, -0.36, 0.3).RightHand(0.86, -0.36, 0.3).LeftElbow(-0.4, 0.6, -0.6).RightElbow(0.4, 0.6, -0.6)
            .LeftFoot(-0.3, 0, 0.2, 0, -20).RightFoot(0.3, 0, -0.14, 0, 34);

        // The wide pose sits halfway between the low one and the impact, so a longer mark slows
        // the whole rise evenly. With an Impact of 1.48 it comes at 0.85 and the high pose at
        // 1.36. The sounds are spread wider than in DownBeat, up to Impact + 0.4, and the crouch
        // lasts longer to match.
        clip.From(Guard)
            .Key(0.22, InOut, low)
            .Key((0.22 + Impact) / 2, InOut, wide)
            .Key(Impact - 0.12, Out, high)
            .Key(Impact, In, cut)
            .Key(Impact + 0.14, Out, cut.Hips(0, 0.72, 0.04).Bend(24, 0))
            .Key(Impact + 1, Linear, cut.Hips(0, 0.75, 0.04))
            .Key(Impact + 1.35, InOut, Guard)
            .Heard(0.05, Sfx.CrySlim).Heard(Impact - 0.1, Sfx.AirWeapon)
            .Heard(Impact, Sfx.StormStrike).Heard(Impact + 0.2, Sfx.StormStrike).Heard(Impact + 0.4, Sfx.StormStrike).Strike();
    }

    /// <summary>He straightens his coat, raps for silence and opens his arms.</summary>
    private static void Overture(ClipBuilder clip)
    {
        var rap = Upright.Look(10, 0).LeftHand(0.02, -0.30, 0.62).LeftElbow(-1, -0.4, 0).RightHand(0.06, 0.10, 0.62).RightElbow(1, -0.4, 0);
        var open = Upright.Hips(0, 1, 0).Lean(-4, 0).Bend(-12, 0).Look(-12, 0)
            .LeftHand(-0.8, 0.5, 0.2).RightHand(0.8, 0.5, 0.2).LeftElbow(-0.4, -1, 0).RightElbow(0.4, -1, 0);

        // Each rap sound sits on the key where the wand hand is lowest, at 0.36 and 0.58; move
        // them as pairs. Nothing here depends on the danger mark.
        clip.From(Guard)
            .Key(0.26, InOut, rap)
            .Key(0.36, In, rap.RightHand(-0.10, -0.18, 0.62))
            .Key(0.48, Out, rap)
            .Key(0.58, In, rap.RightHand(-0.10, -0.18, 0.62))
            .Key(0.74, Out, rap)
            .Key(1.04, InOut, open)
            .Key(1.34, Linear, open.Look(-16, 0))
            .Key(1.6, InOut, Guard)
            .Heard(0.36, Sfx.HitBat).Heard(0.58, Sfx.HitBat).Heard(1, Sfx.CrySlim).Strike();
    }
}
