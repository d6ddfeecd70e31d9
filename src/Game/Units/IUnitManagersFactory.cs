namespace Arena.Game.Units;

/// <summary>
/// Gives a unit everything that its combat manager holds: reactions, skills, counter reactions and the two chains of damage.
/// The unit's stats are initialised before.
/// </summary>
public interface IUnitManagersFactory
{
    void Build(UnitPreset preset, IUnit unit);
}
