namespace Arena.Game.Combat.Reactions;

public sealed record StunnReactionData : UnitReactionData
{
    public StunnReactionData()
    {
    }

    public StunnReactionData(float duration, AnimatorTriggerInfo animation) => (RecoveryDuration, StunnAnimation) = (duration, animation);

    public float RecoveryDuration { get; init; }
    public AnimatorTriggerInfo StunnAnimation { get; init; } = AnimatorTriggerInfo.None;
}

/// <summary>Wrapped in a web. It empties the queue, so it can only be the last of a sequence.</summary>
public sealed record WebDisableReactionData : UnitReactionData
{
    public float DisableDuration { get; init; }
    public AnimatorTriggerInfo StunnInfo { get; init; } = AnimatorTriggerInfo.None;
    public AnimatorTriggerInfo IdleInfo { get; init; } = AnimatorTriggerInfo.None;
    public AnimatorTriggerInfo IdleExitInfo { get; init; } = AnimatorTriggerInfo.None;
    public AvatarMeshElement AvatarMeshElement { get; init; }
}

/// <summary>A pause between two others.</summary>
public sealed record WaitForSecondsReactionData : UnitReactionData
{
    public float Duration { get; init; }
}
