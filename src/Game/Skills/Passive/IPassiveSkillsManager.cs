namespace Arena.Game.Skills.Passive;

/// <summary>The passive skills of a unit. It ticks once a physics step.</summary>
public interface IPassiveSkillsManager : ISkillManager, IDisposable
{
    IReadOnlyList<IPassiveSkill> Skills { get; }
    void Add(PassiveSkillModel skillModel);
    void Remove(PassiveSkillModel skillModel);
    void Tick(float step);
}

public interface IPassiveSkillsManagerFactory
{
    IPassiveSkillsManager Create(IUnit unit, UnitPreset preset);
}
