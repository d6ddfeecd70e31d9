namespace Arena.Game.Combat.Handlers;

internal static class HealthRules
{
    /// <summary>Some of the hit's reactions end in the unit's death by themselves.</summary>
    public static bool LeavesDeathToReactions(this DamageObject damage, IUnit unit)
    {
        foreach (var data in damage.Reactions.Reactions)
        {
            // The flinch object still holds the data of the unit's last flinch, so this hit's own data decides.
            var reaction = unit.CombatManager.ReactionManager.GetReaction(data.ReactionType);
            if (data is HitReactionData flinch ? flinch.BlockDeath : reaction.HasDeathValidator) return true;
        }

        return false;
    }
}
