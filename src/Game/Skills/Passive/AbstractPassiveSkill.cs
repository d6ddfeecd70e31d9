namespace Arena.Game.Skills.Passive;

/// <summary>A skill that the manager wants is enabled; while its effect is on the unit it is active.</summary>
public abstract class AbstractPassiveSkill(IUnit unit, PassiveSkillModel model) : IPassiveSkill
{
    public string Key { get; } = model.SkillName;
    public PassiveSkillModel Model => model;
    public float Lifetime { get; private set; }
    public float? TimeLeft => model.Duration < 0 ? null : Math.Max(model.Duration - Lifetime, 0);
    public bool IsActive { get; private set; }
    public bool IsEnable { get; set; }

    protected IUnit Unit => unit;

    /// <summary>Again, when it is active already: its time starts anew.</summary>
    public void Activate()
    {
        if (!IsEnable) return;
        if (IsActive) DisableOnUnit();
        Lifetime = 0;
        IsActive = true;
        EnableOnUnit();
    }

    public void Deactivate()
    {
        IsActive = false;
        DisableOnUnit();
    }

    public void Tick(float step)
    {
        if (!IsEnable) return;
        Lifetime += step;
        if (IsActive && TimeLeft <= 0) Deactivate();
    }

    public virtual void HandleEvent(UnitEvent eventType)
    {
    }

    protected abstract void EnableOnUnit();
    protected abstract void DisableOnUnit();
}
