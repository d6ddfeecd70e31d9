using static Arena.Engine.Animation.Channel;

namespace Arena.Engine.Animation;

/// <summary>
/// Walks and runs in any direction at any speed. The upper body comes from a few poses; the feet are computed: while one
/// stands, it moves back exactly as fast as the body moves on.
/// </summary>
public sealed class Steps
{
    private const float AverageLeg = 0.91f;

    private readonly Pose _walking = new();
    private readonly Pose _running = new();
    private readonly Pose _guarded = new();

    /// <summary>Place within two steps, from 0 to 1.</summary>
    public float Phase { get; set; }

    /// <summary>Whether one of the feet came down on the way from one phase to another.</summary>
    public static bool HasLanded(float from, float to) => to < from || (from < 0.5f && to >= 0.5f);

    /// <param name="speed">Right and forward, in leg lengths a second.</param>
    public void Advance(WalkStyle style, Vector2 speed, float seconds) =>
        Phase = Wrap(Phase + seconds / PaceOf(style, speed).Cycle);

    public void Sample(WalkStyle style, Vector2 speed, Pose into)
    {
        var pace = PaceOf(style, speed);
        Between(style.Walking, _walking);
        Between(style.Running, _running);
        Pose.Blend(_walking, _running, pace.Running, into);
        if (pace.Ahead < 1) KeepGuard(style.Guard, pace, into);
        FaceTheWay(pace, into);
        PlaceFoot(style, pace, LeftFoot, LeftFootTurn, into);
        PlaceFoot(style, pace, RightFoot, RightFootTurn, into);
    }

    /// <summary>Gaits know metres of an average figure. Long legs walk where short ones already run.</summary>
    private static Pace PaceOf(WalkStyle style, Vector2 speed) => new(style, speed * AverageLeg);

    private static float Wrap(float phase) => phase - MathF.Floor(phase);

    /// <summary>The upper body between its eight poses.</summary>
    private void Between(Pose[] poses, Pose into)
    {
        var place = Phase * poses.Length;
        var index = (int)place % poses.Length;
        var x = place - (int)place;
        var before = poses[(index + poses.Length - 1) % poses.Length];
        var from = poses[index];
        var to = poses[(index + 1) % poses.Length];
        var after = poses[(index + 2) % poses.Length];
        for (var channel = Hips; channel <= Lift; channel++)
            into[channel] = Splines.Between(before[channel], from[channel], to[channel], after[channel], x);
    }

    /// <summary>Sideways and back the guard stays up, and the hips turn towards the way.</summary>
    private void KeepGuard(Pose guard, in Pace pace, Pose into)
    {
        var bob = MathF.Cos(Phase * 4 * MathF.PI);
        var sway = MathF.Cos(Phase * 2 * MathF.PI - 0.6f);
        var (side, forward) = (pace.Direction.X, pace.Direction.Y);
        var way = forward > -0.35f ? pace.Bearing * 0.66f : (pace.Bearing - 180 * MathF.Sign(pace.Bearing)) * 0.5f;

        var pose = _guarded;
        guard.CopyTo(pose);
        var turn = side * 6 + (way * 0.9f - pose[HipsTurn].Y) * pace.Running;
        pose[Hips] += new Vector3(side * 0.03f + sway * 0.02f, 0.03f - 0.022f * bob - 0.02f * pace.Running, forward * 0.04f);
        pose[HipsTurn] += new Vector3(forward * (3 + 9 * pace.Running), turn, -side * (4 + 7 * pace.Running));
        pose[ChestTurn] += new Vector3(-forward * 2 + bob * 1.5f, -turn * 0.85f, side * 3);
        pose[LeftHand] -= new Vector3(0, 0.03f * bob, 0);
        pose[RightHand] -= new Vector3(0, 0.03f * bob, 0);
        Pose.Blend(pose, into, pace.Ahead, into);
    }

    /// <summary>Aslant the hips look along the way while the chest looks ahead.</summary>
    private static void FaceTheWay(in Pace pace, Pose into)
    {
        var turn = pace.Bearing * 0.5f * pace.Ahead * (0.4f + 0.6f * pace.Running);
        into[HipsTurn] += new Vector3(0, turn, 0);
        into[ChestTurn] -= new Vector3(0, turn * 0.8f, 0);
    }

    private void PlaceFoot(WalkStyle style, in Pace pace, Channel foot, Channel footTurn, Pose into)
    {
        var isLeft = foot == LeftFoot;
        var guarded = 1 - pace.Ahead;

        // Sideways the second foot closes up quickly, so that the legs don't cross.
        var closesUp = 0.1f * pace.Direction.X * guarded * (1 - pace.Running);
        var phase = isLeft ? Wrap(Phase + 0.5f + closesUp) : Phase;
        var (along, height, heelUp) = phase < pace.Stand
            ? Standing(style, pace, phase / pace.Stand)
            : Swinging(style, pace, (phase - pace.Stand) / (1 - pace.Stand));

        var side = isLeft ? -1 : 1;
        var path = pace.Speed * pace.Stand * pace.Cycle / AverageLeg * along;
        var inGuard = style.Guard[foot].Z * guarded * 0.55f;
        into[foot] = new(
            side * pace.Width + pace.Direction.X * path,
            height,
            inGuard + pace.Direction.Y * path - 0.04f * pace.Running * pace.Ahead);

        var hips = into[HipsTurn].Y;
        var standing = (style.Guard[footTurn].Y * 0.6f + hips * 0.3f) * (1 - pace.Running) + hips * 0.9f * pace.Running;
        into[footTurn] = new(heelUp, float.Lerp(standing, hips * 0.6f + side * 5, pace.Ahead), 0);
    }

    /// <summary>Rolls from the heel over the ball.</summary>
    private static (float Along, float Height, float HeelUp) Standing(WalkStyle style, in Pace pace, float share)
    {
        var land = HeelUp(style, pace, 1);
        var leave = HeelUp(style, pace, 0);
        if (IsBackwards(pace)) (land, leave) = (land + 14, -6);
        var rolled = Ease.Smooth(0.5f, 1, share);
        return (0.5f - share, 0, land * (1 - Ease.Smooth(0, 0.22f, share)) + leave * rolled * rolled);
    }

    /// <summary>Leaves and lands with the speed of the floor.</summary>
    private static (float Along, float Height, float HeelUp) Swinging(WalkStyle style, in Pace pace, float share)
    {
        var floor = (1 - pace.Stand) / pace.Stand * 0.55f;
        var turnsBack = share * (1 - share) * (1 - 2 * share);
        var along = Ease.Smooth(share) - 0.5f - floor * turnsBack;
        var height = Mix(pace, At(style.Walk.Lift, share), At(style.Run.Lift, share), At(style.Guarded.Lift, share));
        var heelUp = IsBackwards(pace) ? -6 + 28 * Ease.Smooth(0, 0.6f, share) : HeelUp(style, pace, share);
        return (along, MathF.Max(0, height), heelUp);
    }

    private static bool IsBackwards(in Pace pace) => pace.Direction.Y < -0.3f;

    private static float HeelUp(WalkStyle style, in Pace pace, float share) =>
        Mix(pace, At(style.Walk.HeelUp, share), At(style.Run.HeelUp, share), At(style.Guarded.HeelUp, share));

    /// <summary>Guarded steps are flat; they rise when they get fast.</summary>
    private static float Mix(in Pace pace, float walk, float run, float guarded) =>
        pace.Mix(walk, run, guarded * (1 + pace.Running));

    /// <summary>A soft line through values at even distances.</summary>
    private static float At(float[] values, float share)
    {
        var place = share * (values.Length - 1);
        var index = Math.Min((int)place, values.Length - 2);
        return Splines.Between(
            values[Math.Max(index - 1, 0)], values[index], values[index + 1],
            values[Math.Min(index + 2, values.Length - 1)], place - index);
    }
}
