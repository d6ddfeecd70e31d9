using Arena.Game.Units.Conditions;

namespace Arena.Game.Units;

/// <summary>What units may do in which state. The rules are the same for all.</summary>
public interface IUnitSettings
{
    IUnitCondition CanTakeDamage { get; }

    /// <summary>Which hits get through all the same. None when nothing is set.</summary>
    ICanPierceDamageCondition? CanDamagePierce { get; }

    IUnitCondition CanRunSkill { get; }
    IUnitCondition CanMove { get; }

    /// <summary>While it passes, a unit's rigid body cannot move over the ground.</summary>
    IAttributeCondition? BlockRigidbody { get; }

    /// <summary>The same along the z axis only.</summary>
    IAttributeCondition? BlockZAxisRigidbody { get; }

    IReadOnlyList<ICalculatedUnitAttributeCondition> CalculatedConditions { get; }
}

public sealed class UnitSettings : IUnitSettings
{
    public required IUnitCondition CanTakeDamage { get; set; }
    public ICanPierceDamageCondition? CanDamagePierce { get; set; }
    public required IUnitCondition CanRunSkill { get; set; }
    public required IUnitCondition CanMove { get; set; }
    public IAttributeCondition? BlockRigidbody { get; set; }
    public IAttributeCondition? BlockZAxisRigidbody { get; set; }
    public IReadOnlyList<ICalculatedUnitAttributeCondition> CalculatedConditions { get; set; } = [];
}
