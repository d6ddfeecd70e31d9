/*
 * Counts the owners of each mark and keeps a packed array of the marks that have at least one,
 * from which presence is read. Apply and Remove go through SetPower, which repacks the array when
 * a mark comes or goes, then through Recalculate, which brings the calculated marks in line and
 * raises the event. Calculated marks take the same path, so one call may raise the event more than
 * once.
 */
namespace Arena.Game.Units.Attributes;

public sealed class UnitAttributesState : IUnitAttributesState
{
    private readonly ICalculatedUnitAttributeCondition[] _calculated;
    /// <summary>
    /// Shares its indexes with _powers. A mark stays here with power 0 after its last owner leaves,
    /// and only Reset drops it.
    /// </summary>
    private readonly List<UnitAttribute> _attributes = [];
    private readonly List<int> _powers = [];
    private UnitAttribute[] _applied = new UnitAttribute[8];
    private int _appliedCount;

    public UnitAttributesState(IReadOnlyList<ICalculatedUnitAttributeCondition> calculated)
    {
        _calculated = [.. calculated];
        // A condition may hold for a unit without marks, so its mark has to be there from the
        // start.
        Recalculate();
    }

    public event Action? OnAttributesChanged;

    public ReadOnlySpan<UnitAttribute> Attributes => _applied.AsSpan(0, _appliedCount);

    public bool HasAny(params ReadOnlySpan<UnitAttribute> attributes)
    {
        foreach (var attribute in attributes)
            if (Has(attribute))
                return true;
        return false;
    }

    public bool Has(UnitAttribute attribute) => Attributes.Contains(attribute);
    public void Apply(UnitAttribute attribute) => SetPower(attribute, Power(attribute) + 1);

    public void TryApply(UnitAttribute attribute)
    {
        if (!Has(attribute)) Apply(attribute);
    }

    public void Remove(UnitAttribute attribute) => SetPower(attribute, Math.Max(0, Power(attribute) - 1));

    public void TryRemove(UnitAttribute attribute)
    {
        if (Has(attribute)) Remove(attribute);
    }

    public int Power(UnitAttribute attribute) => _attributes.IndexOf(attribute) is >= 0 and var index ? _powers[index] : 0;

    public void Reset()
    {
        _attributes.Clear();
        _powers.Clear();
        _appliedCount = 0;
        Recalculate();
    }

    public override string ToString() => string.Concat(["|", .. Attributes.ToArray().Select(attribute => $"{attribute}|")]);

    private void SetPower(UnitAttribute attribute, int power)
    {
        var index = _attributes.IndexOf(attribute);
        if (index < 0)
        {
            index = _attributes.Count;
            _attributes.Add(attribute);
            _powers.Add(0);
        }

        var wasApplied = _powers[index] > 0;
        _powers[index] = power;
        // Going from one owner to two leaves the array as it is, yet Recalculate still raises the
        // event.
        if (wasApplied != power > 0) CollectApplied();
        Recalculate();
    }

    private void CollectApplied()
    {
        // A ninth mark outgrows the first 8 places and gets an array of 18.
        if (_applied.Length < _attributes.Count) _applied = new UnitAttribute[_attributes.Count * 2];
        _appliedCount = 0;
        for (var i = 0; i < _attributes.Count; i++)
            if (_powers[i] > 0)
                _applied[_appliedCount++] = _attributes[i];
    }

    /// <summary>Each mark that changes starts over, so that others may follow from it.</summary>
    private void Recalculate()
    {
        foreach (var calculated in _calculated)
        {
            var attribute = calculated.Attribute;
            var shouldHave = calculated.CanApplyAttribute(Attributes);
            // A calculated mark that has to go but has two owners loses one here and the other in
            // the nested call.
            if (shouldHave == Has(attribute)) continue;
            if (shouldHave) Apply(attribute);
            else Remove(attribute);
        }

        OnAttributesChanged?.Invoke();
    }
}
