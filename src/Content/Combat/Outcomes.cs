using Arena.Game.Combat.Reactions;
using Arena.Game.Units.Animation;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Combat;

/// <summary>What special hits do to their victims.</summary>
public static class Outcomes
{
    private const float ShakeOffTime = 0.3f;

    /// <summary>A stun leaves its clip running when it ends, so one that loops needs this after it.</summary>
    private static StunnReactionData ShakeOff => new(ShakeOffTime, Play(Move.ShakeOff));

    /// <summary>Up into the air, for somebody to follow. A killed victim dies where it lands.</summary>
    public static ReactionsDataPack Launch(float height = 1.5f, string move = Move.LaunchedUp) => new(
        new LaunchUpReactionData
        {
            HitInfo = Play(move),
            HeightCurveData = new(Curve.Smooth((0, 0), (0.15f, 0.6f), (0.4f, 0.92f), (0.7f, 1), (1, 0.88f)), height),
        },
        new TweenFallDownReactionData { FallAnimation = new("KnockDown_Down", 1), FallDuration = 0.45f },
        new GroundHitReactionData());

    /// <summary>Straight into the floor.</summary>
    public static ReactionsDataPack Slam() => new(new GroundHitReactionData());

    /// <summary>Over his own legs, onto his face.</summary>
    public static ReactionsDataPack Trip() => new(new GroundHitReactionData { KnockDownAnimation = Play(Move.Trip) });

    public static ReactionsDataPack Stun(float seconds) => new(new StunnReactionData(seconds - ShakeOffTime, Play(Move.Stun)), ShakeOff);

    /// <summary>Dragged in on a line, and left standing in a move that loops.</summary>
    public static ReactionsDataPack Pulled(float pullTime, string move, float seconds) => new(
        new StunnReactionData(pullTime, Play(Move.WebPulled)), new StunnReactionData(seconds, Play(move)), ShakeOff);

    /// <summary>Wrapped in web. Nothing can follow it.</summary>
    public static ReactionsDataPack Cocoon(float seconds) => new(new WebDisableReactionData
    {
        DisableDuration = seconds,
        StunnInfo = Play(Move.WebCaught),
        IdleInfo = Play(Move.Cocooned),
        IdleExitInfo = Play(Move.HitLow),
        AvatarMeshElement = AvatarMeshElement.Web,
    });

    /// <summary>Out of the hand, high up, and a moment to understand it.</summary>
    public static ReactionsDataPack Disarm() => new(
        new DropWeaponReactionData { DropForce = new(0, 6, 0) },
        new HitReactionData { HitIndex = MoveTable.Find(Move.HitHigh).Index });
}
