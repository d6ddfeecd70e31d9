namespace Arena.Content.Skills;

/// <summary>No enemy who still fights is so near.</summary>
internal sealed class NobodyWithin(float distance) : IUnitCondition
{
    public bool IsPassed(IUnit unit)
    {
        var enemies = unit.CombatManager.EnemyAround;
        for (var i = 0; i < enemies.Count; i++)
            if (enemies[i].IsAlive() && !enemies[i].IsDyingOrDead() && UnitUtils.DistanceBetweenCenters(unit, enemies[i]) < distance)
                return false;
        return true;
    }
}
