namespace Arena.Game.Units.Health;

/// <summary>Has a unit die when the skill that killed it has ended; at once when it has ended already.</summary>
public sealed class UnitDeathListener
{
    private readonly IUnit _unit;
    private readonly IActiveSkill? _killingSkill;

    public UnitDeathListener(IUnit unit, IActiveSkill? killingSkill)
    {
        _unit = unit;
        _killingSkill = killingSkill;
        IsRunning = true;
        if (killingSkill is { Status: SkillStatus.Running }) killingSkill.OnSetStatus += SkillChanged;
        else RequestDeath();
    }

    public bool IsRunning { get; private set; }

    public void Clear()
    {
        if (_killingSkill is not null) _killingSkill.OnSetStatus -= SkillChanged;
        IsRunning = false;
    }

    private void SkillChanged(SkillStatus status)
    {
        if (status is SkillStatus.Failed or SkillStatus.Success) RequestDeath();
    }

    private void RequestDeath()
    {
        Clear();
        if (_unit.Stats.LastHit is { } hit) hit.Damage.TemporaryData.Skill = null;
        _unit.DeathHandler.Death();
    }
}
