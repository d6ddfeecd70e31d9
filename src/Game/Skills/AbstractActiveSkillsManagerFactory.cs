/*
 * Builds a skills manager for a unit and registers the preset's active skills in listed order,
 * which the manager's first-match searches then follow.
 */
namespace Arena.Game.Skills;

/// <summary>Gives a unit the skills of its kind.</summary>
public abstract class AbstractActiveSkillsManagerFactory : IActiveSkillsManagerFactory
{
    public virtual IActiveSkillsManager Create(IUnit unit, UnitPreset preset, Container container)
    {
        var manager = new ActiveSkillsManager(unit, container);
        foreach (var entry in preset.Skills.ActiveSkills) manager.Add(entry.SkillModel);
        return manager;
    }
}
