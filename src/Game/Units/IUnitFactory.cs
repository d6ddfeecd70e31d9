namespace Arena.Game.Units;

/// <summary>The only place where units come from.</summary>
public interface IUnitFactory
{
    /// <summary>Every unit, once it is complete and still switched off.</summary>
    event Action<IUnit>? OnSpawnUnit;

    /// <summary>The last player's unit that was built, also after it was destroyed.</summary>
    IUnit? Player { get; }

    /// <summary>The result is switched off: move it, turn it, activate its object.</summary>
    IUnit CreateUnit(UnitPreset preset, Vector3 position, bool isBot);

    /// <summary>Skills have changed. To be followed by the unit's own <see cref="IUnit.Initialize"/>.</summary>
    void InitUnitSkillsManagers(UnitPreset preset, IUnit unit);

    /// <summary>The level has changed.</summary>
    void InitUnitStats(UnitPreset preset, IUnit unit);
}
