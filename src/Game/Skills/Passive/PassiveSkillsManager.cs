/*
 * Holds a unit's passive skills, one for each skill name, and drives their activation, ticking and
 * events. Skills added before Initialize wait for it; it activates them and starts a watch that
 * turns health changes into events. Removing a skill only deactivates and disables it, so adding
 * its model again revives the same object. Clear drops the objects and ends the watch.
 */
using Arena.Engine.Collections;

namespace Arena.Game.Skills.Passive;

public sealed class PassiveSkillsManager(IUnit unit) : IPassiveSkillsManager
{
    // Skills add and remove others while they are gone through.
    private readonly SharedList<IPassiveSkill> _skills = new();
    private IDisposable? _healthWatch;
    private bool _initialized;

    public IReadOnlyList<IPassiveSkill> Skills => _skills.Items;

    public void Initialize()
    {
        if (_initialized) return;
        _initialized = true;
        foreach (var skill in _skills.Items) skill.Activate();
        _healthWatch = unit.World.Watches.AfterPhysics(
            () => unit.State.Health.Value, _ => HandleEvent(UnitEvent.HealthChanged), unit.Body.Transform);
    }

    public void HandleEvent(UnitEvent eventType)
    {
        foreach (var skill in _skills.Items) skill.HandleEvent(eventType);
    }

    public void Tick(float step)
    {
        foreach (var skill in _skills.Items) skill.Tick(step);
        // Disables skills that ran out during the ticks above. Ticking must wait for Initialize:
        // skills still waiting are inactive, would be disabled here, and Activate ignores disabled
        // ones.
        foreach (var skill in _skills.Items)
            if (!skill.IsActive)
                skill.IsEnable = false;
    }

    public void Add(PassiveSkillModel skillModel)
    {
        var skill = Find(skillModel);
        var isNew = skill is null;
        skill ??= skillModel.CreateSkill(unit);
        // Must come before Activate, which does nothing for a disabled skill.
        skill.IsEnable = true;
        // Adding a skill that is already active takes its effect off and restarts it with a
        // lifetime of 0.
        if (_initialized) skill.Activate();
        if (isNew) _skills.Add(skill);
    }

    public void Remove(PassiveSkillModel skillModel)
    {
        if (Find(skillModel) is not { } skill) return;
        if (skill.IsActive) skill.Deactivate();
        skill.IsEnable = false;
    }

    /// <summary>Skills that are added later work at once.</summary>
    public void Clear()
    {
        var skills = _skills.Items;
        foreach (var skill in skills)
            if (skill.IsActive)
                skill.Deactivate();
        _skills.Clear();
        Dispose();
    }

    public void Dispose()
    {
        _healthWatch?.Dispose();
        _healthWatch = null;
    }

    private IPassiveSkill? Find(PassiveSkillModel model)
    {
        foreach (var skill in _skills.Items)
            if (skill.Key == model.SkillName)
                return skill;
        return null;
    }
}
