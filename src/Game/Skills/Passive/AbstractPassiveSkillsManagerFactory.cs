namespace Arena.Game.Skills.Passive;

/// <summary>Gives a unit the passive skills and the stages of its kind.</summary>
public abstract class AbstractPassiveSkillsManagerFactory : IPassiveSkillsManagerFactory
{
    public virtual IPassiveSkillsManager Create(IUnit unit, UnitPreset preset)
    {
        var manager = new PassiveSkillsManager(unit);
        foreach (var model in preset.Skills.PassiveSkills) manager.Add(model);
        if (preset.Stages.Count > 0) manager.Add(new UnitStagesModel { Stages = preset.Stages });
        return manager;
    }
}
