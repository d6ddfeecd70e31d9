namespace Arena.Game.Combat;

internal static class PendingDeath
{
    /// <summary>
    /// A death is often left to a reaction. Where that one never began or was broken off, nobody else would ask for it,
    /// and the unit would stand there without health for ever.
    /// </summary>
    public static void SettleDeath(this IUnit unit)
    {
        if (!unit.IsAlive()) return;
        var attributes = unit.State.Attributes;
        if (!attributes.Has(UnitAttributesUtility.Dying) || attributes.Has(UnitAttributesUtility.Dead)) return;
        if (!unit.DeathHandler.IsWaitingForSkill) unit.DeathHandler.RequestDeath(waitForSkillComplete: false);
    }
}
