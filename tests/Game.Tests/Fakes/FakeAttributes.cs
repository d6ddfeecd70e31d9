/*
 * Keeps a unit's attributes as a list in which one attribute may stand several times. Applying
 * adds an entry and removing takes one away, so an attribute applied twice has power 2 and is
 * still held after one removal.
 */
namespace Arena.Game.Tests.Fakes;

public sealed class FakeAttributes : IUnitAttributesState
{
    private readonly List<UnitAttribute> _applied = [];

    public event Action? OnAttributesChanged;

    /// <summary>
    /// Hides repeats; use the power to learn how often an attribute was applied.
    /// </summary>
    public ReadOnlySpan<UnitAttribute> Attributes => _applied.Distinct().ToArray();

    public bool HasAny(params ReadOnlySpan<UnitAttribute> attributes)
    {
        foreach (var attribute in attributes)
            if (Has(attribute))
                return true;
        return false;
    }

    public bool Has(UnitAttribute attribute) => _applied.Contains(attribute);

    public void Apply(UnitAttribute attribute)
    {
        _applied.Add(attribute);
        OnAttributesChanged?.Invoke();
    }

    public void TryApply(UnitAttribute attribute)
    {
        if (!Has(attribute)) Apply(attribute);
    }

    /// <summary>
    /// Raises the event even if nothing was removed; the Try variant stays silent then.
    /// </summary>
    public void Remove(UnitAttribute attribute)
    {
        _applied.Remove(attribute);
        OnAttributesChanged?.Invoke();
    }

    public void TryRemove(UnitAttribute attribute)
    {
        if (Has(attribute)) Remove(attribute);
    }

    public int Power(UnitAttribute attribute) => _applied.Count(applied => applied == attribute);

    public void Reset()
    {
        _applied.Clear();
        OnAttributesChanged?.Invoke();
    }
}
