using Arena.Game.Combat.Targets;

namespace Arena.Game.Skills;

/// <summary>For skills that work on one other unit from their start to their end.</summary>
internal static class Victims
{
    /// <summary>Of the way aside.</summary>
    private const float ShareAhead = 0.5f;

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

    /// <summary>
    /// For a hero who runs on through those whom his long attack throws down: they fly aside, not ahead of him at his own speed.
    /// </summary>
    public static void ThrowAside(this SkillScope scope, IUnit runner, ILongAttack? attack)
    {
        if (attack is null) return;
        attack.DamageSending += ThrowAll;
        scope.OnClose(() => attack.DamageSending -= ThrowAll);

        void ThrowAll(IReadOnlyList<IUnit> victims)
        {
            foreach (var victim in victims)
                if (victim.IsAlive() && victim.CombatManager.ReactionManager.GetReaction<KnockdownReaction>().Status == SkillStatus.Running)
                    ThrowAside(runner.Body, victim);
        }
    }

    /// <summary>He flies backwards, so the way he looks decides where to.</summary>
    private static void ThrowAside(IUnitBody runner, IUnit victim)
    {
        var right = runner.Transform.Right;
        var side = Vector3.Dot(victim.Body.Position - runner.Position, right) < 0 ? -right : right;
        victim.Movement.LookAtTarget(victim.Body.Position - side - runner.Forward * ShareAhead, ignoreState: true);
    }
}
