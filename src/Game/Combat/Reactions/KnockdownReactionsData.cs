namespace Arena.Game.Combat.Reactions;

// Each of them is followed by the next.

public sealed record KnockdownReactionData : UnitReactionData;

public sealed record FallDownReactionData : UnitReactionData;

public sealed record GroundHitReactionData : UnitReactionData
{
    public GroundHitReactionData()
    {
    }

    public GroundHitReactionData(DamageObject? groundHitDamage) => GroundHitDamage = groundHitDamage;

    public AnimatorTriggerInfo KnockDownAnimation { get; init; } = AnimatorTriggerInfo.None;

    /// <summary>Hurts on landing, and decides what follows in place of standing up.</summary>
    public DamageObject? GroundHitDamage { get; init; }
}

public sealed record StandUpReactionData : UnitReactionData
{
    public StandUpReactionData()
    {
    }

    public StandUpReactionData(int standUpIndex) => StandUpIndex = standUpIndex;

    public int StandUpIndex { get; init; }
    public float StandUpDelay { get; init; }
}
