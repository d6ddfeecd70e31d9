/*
 * Runs the death of a unit in one order for all kinds, and leaves the ending and the revival to
 * subclasses. RequestDeath checks that the unit is dying and that no reaction decides its death,
 * then calls Death or waits through a UnitDeathListener for the skill that hit it. Death raises
 * OnDead, marks and stops the unit, fires the signal and ends with OnDeathComplete.
 */
using Arena.Game.Units.Signals;

namespace Arena.Game.Units.Health;

public abstract class AbstractDeathHandler(IUnit unit) : IDeathHandler
{
    private UnitDeathListener? _deathListener;

    public event Action? OnDead;
    public event Action? OnRevive;

    public bool IsWaitingForSkill => _deathListener is { IsRunning: true };

    protected IUnit Unit => unit;

    public void StopDeathRequest()
    {
        _deathListener?.Clear();
        _deathListener = null;
    }

    public void RequestDeath(bool waitForSkillComplete)
    {
        if (!unit.State.Attributes.Has(UnitAttributesUtility.Dying)) return;
        // A new request drops the one that waits, even if a reaction then keeps the new one from
        // going on.
        StopDeathRequest();
        var reactions = unit.CombatManager.ReactionManager;
        if (HasDeathValidator(reactions.ActiveReactions) || HasDeathValidator(reactions.StoredSequence)) return;
        if (waitForSkillComplete) WaitForSkill();
        else Death();
    }

    public void Death()
    {
        var attributes = unit.State.Attributes;
        if (!unit.IsAlive() || !attributes.Has(UnitAttributesUtility.Dying) || attributes.Has(UnitAttributesUtility.Dead)) return;
        OnDead?.Invoke();
        // Death can also be called directly while a listener still waits, and that wait has to end
        // with it.
        StopDeathRequest();
        // Who lies already stays as he lies.
        if (!attributes.Has(UnitAttributesUtility.Laying)) unit.Animator.Death(true, unit.Stats.LastHit?.DeathId ?? -1);
        attributes.Apply(UnitAttributesUtility.Dead);
        unit.CombatManager.ActiveSkills.InterruptAll();
        unit.CombatManager.ReactionManager.InterruptAll();
        unit.Movement.StopMove();
        UnitUtils.UseTransparentLayer(unit.Body);
        unit.Events.Fire(new UnitDeathSignal(unit));
        OnDeathComplete();
    }

    public abstract void Revive();

    protected abstract void OnDeathComplete();
    protected void RaiseRevive() => OnRevive?.Invoke();

    /// <summary>A hit that doesn't name its skill, such as an ultimate's, belongs to what its sender is doing.</summary>
    private void WaitForSkill()
    {
        var hit = unit.Stats.LastHit?.Damage.TemporaryData;
        // The hit's own skill comes first, then the active skill of a sender who is still alive;
        // otherwise the listener gets null.
        var skill = hit?.Skill ?? (hit?.Inflictor is { } sender && sender.IsAlive() ? sender.CombatManager.ActiveSkills.ActiveSkill : null);
        var listener = new UnitDeathListener(unit, skill);
        if (!listener.IsRunning) return;
        // Kept only if it runs, so IsWaitingForSkill stays false when there is nothing to wait
        // for.
        _deathListener = listener;
        // Nobody takes him for a living man meanwhile.
        unit.Animator.SetTrigger(AnimatorUtility.StunTrigger, 0);
    }

    private static bool HasDeathValidator(IEnumerable<IUnitReaction> reactions)
    {
        foreach (var reaction in reactions)
            if (reaction.HasDeathValidator)
                return true;
        return false;
    }
}
