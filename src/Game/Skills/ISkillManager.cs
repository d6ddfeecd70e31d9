namespace Arena.Game.Skills;

public interface ISkillManager
{
    void Initialize();
    void Clear();
}

/// <summary>
/// The active skills of a unit. Each model's skill is built once; taking it away only disables it.
/// Who asks for a skill that the unit lacks is given an <see cref="EmptySkill"/>.
/// </summary>
public interface IActiveSkillsManager : ISkillManager
{
    /// <summary>Enabled ones first.</summary>
    IReadOnlyList<IActiveSkill> AllSkills { get; }

    /// <summary>The first one that runs.</summary>
    IActiveSkill? ActiveSkill { get; }

    bool HasActive { get; }
    void Reset();

    /// <summary>Returns the skill's id.</summary>
    string Add(ActiveSkillModel? skillModel);

    /// <summary>A new skill that the unit does not have yet.</summary>
    IActiveSkill Build(ActiveSkillModel skillModel);

    void Remove(ActiveSkillModel? skillModel);
    void Remove(string id);
    IActiveSkill Get(ActiveSkillModel? skillModel);
    IActiveSkill Get(string id);
    IActiveSkill Use(ActiveSkillModel? skillModel);
    IActiveSkill Use(string id);
    void Add(IActiveSkill skill);
    void Remove(IActiveSkill skill);
    SkillStatus GetSkillStatus(ActiveSkillModel? skillModel);
    void InterruptAll();
}

public interface IActiveSkillsManagerFactory
{
    IActiveSkillsManager Create(IUnit unit, UnitPreset preset, Container container);
}
