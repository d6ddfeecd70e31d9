namespace Arena.Game.Units.Conditions;

/// <summary>A condition that several share.</summary>
public sealed class UnitConditionPreset : AuthoredAsset
{
    public required IUnitCondition Condition { get; set; }
}
