namespace Arena.Game.Skills;

/// <summary>How far a skill or a hit reaction has come.</summary>
public enum SkillStatus
{
    Inactive,

    /// <summary>Interrupted.</summary>
    Failed,

    Success,
    Running,
}

/// <summary>What has become of a press on a skill button.</summary>
public enum SkillResponseType
{
    Available,

    /// <summary>Attack power is missing.</summary>
    ErrorCondition,

    ErrorCooldown,
    ErrorUnitDead,
    StartFailure,
    SuccessUsage,
}
