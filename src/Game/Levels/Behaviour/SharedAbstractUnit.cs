/*
 * Wraps an AbstractUnit in a new tree variable of type IUnit.
 */
namespace Arena.Game.Levels.Behaviour;

public sealed class SharedAbstractUnit(IUnit value = null!) : TreeVariable<IUnit>(value)
{
    public static implicit operator SharedAbstractUnit(AbstractUnit value) => new(value);
}
