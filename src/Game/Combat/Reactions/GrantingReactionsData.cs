using Arena.Game.Skills.Passive;

namespace Arena.Game.Combat.Reactions;

/// <summary>Whether the unit dies now.</summary>
public sealed record CheckDeathReactionData : UnitReactionData
{
    public float CheckDelay { get; init; } = 0.1f;

    /// <summary>Carried by a hit, it is always a plain one.</summary>
    internal override UnitReactionData ForCopiedHit() => new CheckDeathReactionData();
}

/// <summary>The unit counters with a skill.</summary>
public sealed record ActiveSkillReactionData(ActiveSkillModel Skill) : UnitReactionData;

public sealed record PassiveSkillReactionData(PassiveSkillModel Skill) : UnitReactionData;

public sealed record DropWeaponReactionData : UnitReactionData
{
    public bool DestroyWeapon { get; init; }
    public Vector3 DropForce { get; init; }
    public bool DropAll { get; init; }
}
