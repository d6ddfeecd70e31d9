namespace Arena.Game.Units;

/// <summary>A part of a unit, on the unit's own object or right below it.</summary>
public abstract class UnitComponent : Component
{
    private IUnit? _unit;

    /// <summary>Null while the part is not on a unit. Parts of units from the factory always have one.</summary>
    public IUnit Unit => _unit ??= FindUnit()!;

    private IUnit? FindUnit() => Object.Get<IUnit>() ?? Object.Parent?.Get<IUnit>();
}
