namespace Arena.Content.Units;

internal sealed class IsEnemy : IUnitCondition
{
    public bool IsPassed(IUnit unit) => unit.Team == UnitType.Enemy;
}
