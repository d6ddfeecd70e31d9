namespace Arena.Game.Combat.Reactions;

/// <summary>The ordinary flinch.</summary>
public sealed record HitReactionData : UnitReactionData
{
    public HitReactionData()
    {
    }

    public HitReactionData(DamageObject damage)
    {
        HitIndex = damage.Effects.HitAnimationIndex;
        DisableControlDistance = !damage.HasAttributes(DamageAttributesUtility.PullToSource);
    }

    public int HitIndex { get; init; }

    /// <summary>Otherwise an enemy slides away from its attacker.</summary>
    public bool DisableControlDistance { get; init; } = true;

    /// <summary>A dying unit lives on until the skill that killed it has ended.</summary>
    public bool BlockDeath { get; init; }
}

public sealed record HitAndStandUpReactionData : UnitReactionData
{
    /// <summary>0 takes as long as the animation.</summary>
    public float RecoveryDuration { get; init; }

    /// <summary>In place of it for whom the hit has killed. 0 changes nothing.</summary>
    public float DyingDuration { get; init; }

    public int HitIndex { get; init; }
}

public sealed record PoisonHitReactionData : UnitReactionData
{
    public float Duration { get; init; }
    public Color Color { get; init; }
}
