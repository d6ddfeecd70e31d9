namespace Arena.Game.Combat.Handlers;

internal static class HealthRules
{
    /// <summary>Some of the hit's reactions end in the unit's death by themselves.</summary>
    public static bool LeavesDeathToReactions(this DamageObject damage, IUnit unit)
    {
        foreach (var data in damage.Reactions.Reactions)
            if (unit.CombatManager.ReactionManager.GetReaction(UnitReactionsUtility.GetReactionType(data)).HasDeathValidator)
                return true;
        return false;
    }
}
