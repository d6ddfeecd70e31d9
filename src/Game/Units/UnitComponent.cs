namespace Arena.Game.Units;

/// <summary>A part of a unit, on the unit's own object or right below it.</summary>
public abstract class UnitComponent : Component
{
    private IUnit? _unit;

    public IUnit Unit => _unit ??= FindUnit()
        ?? throw new InvalidOperationException($"{this} belongs to no unit. Put it on the unit's object or right below.");

    private IUnit? FindUnit() => Object.Get<IUnit>() ?? Object.Parent?.Get<IUnit>();
}
