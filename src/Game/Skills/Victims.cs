namespace Arena.Game.Skills;

/// <summary>For skills that work on one other unit from their start to their end.</summary>
internal static class Victims
{
    /// <summary>Breaks the skill off when its victim, or the thing that it holds, is destroyed. Run it in the skill's scope.</summary>
    public static IEnumerator InterruptWhenGone(IActiveSkill skill, object? victim)
    {
        while (Life.IsAlive(victim)) yield return null;
        skill.Owner?.Animator.InterruptToIdle();
        skill.Interrupt();
    }

    /// <summary>Starts the reactions, unless the victim is dead or destroyed.</summary>
    public static void ReactUnlessDead(this IUnit victim, params UnitReactionData[] reactions)
    {
        if (victim.IsAlive() && !victim.State.Attributes.Has(UnitAttributesUtility.Dead)) victim.CombatManager.StartReactions(reactions);
    }
}
