/*
 * Settings for reactions that send a unit up, bring it down or switch its gravity.
 * TweenFallDownReactionData is also a TweenedLandReactionData, so a type check for the latter
 * matches both.
 */
namespace Arena.Game.Combat.Reactions;

public sealed record LaunchUpReactionData : UnitReactionData
{
    public AnimatorTriggerInfo HitInfo { get; init; } = AnimatorTriggerInfo.None;
    public AnimatedCurveData? HeightCurveData { get; init; }
}

/// <summary>Down to the floor in the time of its animation.</summary>
public record TweenedLandReactionData : UnitReactionData
{
    /// <summary>
    /// Written out because the constructor with a parameter takes away the implicit one, which
    /// object initializers need.
    /// </summary>
    public TweenedLandReactionData()
    {
    }

    public TweenedLandReactionData(AnimatorTriggerInfo fallAnimation) => FallAnimation = fallAnimation;

    public AnimatorTriggerInfo FallAnimation { get; init; } = AnimatorTriggerInfo.None;
}

/// <summary>Down to the floor in a time of its own.</summary>
public sealed record TweenFallDownReactionData : TweenedLandReactionData
{
    public TweenFallDownReactionData()
    {
    }

    public TweenFallDownReactionData(AnimatorTriggerInfo fallAnimation, float duration) : base(fallAnimation) => FallDuration = duration;

    /// <summary>
    /// Stays 0 unless the constructor or an initializer sets it.
    /// </summary>
    public float FallDuration { get; init; }
}

/// <summary>
/// Has no settings of its own; its type alone says what to do.
/// </summary>
public sealed record GravityLandReactionData : UnitReactionData;

public sealed record SetGravityReactionData : UnitReactionData
{
    public bool Gravity { get; init; }
}
