namespace Arena.Game.Units.Attributes;

/// <summary>
/// The marks of one unit. Each counts its owners: who applies one also removes it again, and it is gone when the last has done so.
/// Who merely switches a mark on and off uses the ones with "Try".
/// </summary>
public interface IUnitAttributesState
{
    /// <summary>Raised inside the change. Marks that follow from others have changed before.</summary>
    event Action? OnAttributesChanged;

    /// <summary>What the unit has now. Valid until the next change.</summary>
    ReadOnlySpan<UnitAttribute> Attributes { get; }

    bool HasAny(params ReadOnlySpan<UnitAttribute> attributes);
    bool Has(UnitAttribute attribute);
    void Apply(UnitAttribute attribute);

    /// <summary>Only when the unit does not have it.</summary>
    void TryApply(UnitAttribute attribute);

    void Remove(UnitAttribute attribute);

    /// <summary>Takes back one owner, if there is any.</summary>
    void TryRemove(UnitAttribute attribute);

    /// <summary>How many owners it has.</summary>
    int Power(UnitAttribute attribute);

    void Reset();
}

/// <summary>A mark that a unit has exactly while a condition over its other marks holds.</summary>
public interface ICalculatedUnitAttributeCondition
{
    UnitAttribute Attribute { get; }
    bool CanApplyAttribute(ReadOnlySpan<UnitAttribute> unitAttributes);
}
