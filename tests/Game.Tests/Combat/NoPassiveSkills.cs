/*
 * Fills the place of the passive skills manager for units on a CombatStage: it holds no skills,
 * and its methods do nothing.
 */
using Arena.Game.Skills.Passive;

namespace Arena.Game.Tests.Combat;

internal sealed class NoPassiveSkills : IPassiveSkillsManager
{
    public IReadOnlyList<IPassiveSkill> Skills => [];

    public void Initialize()
    {
    }

    public void Clear()
    {
    }

    public void Add(PassiveSkillModel skillModel)
    {
    }

    public void Remove(PassiveSkillModel skillModel)
    {
    }

    public void Tick(float step)
    {
    }

    public void Dispose()
    {
    }
}
