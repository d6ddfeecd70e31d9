/*
 * Holds the skills of one unit and finds them by model name or by id, giving an EmptySkill where
 * nothing matches. Removing a skill only disables it, so adding its model again revives the same
 * instance. The list keeps enabled skills ahead of disabled ones, and both Add and Remove restore
 * that order by swapping neighbours.
 */
namespace Arena.Game.Skills;

public sealed class ActiveSkillsManager(IUnit unit, Container container) : IActiveSkillsManager
{
    private readonly List<IActiveSkill> _allSkills = [];
    /// <summary>
    /// Not reset by Clear, so this manager does not give the same number to two skills.
    /// </summary>
    private int _skillIndex;

    public IReadOnlyList<IActiveSkill> AllSkills => _allSkills;

    /// <summary>
    /// Worked out from the statuses at each read, so no stored reference has to be updated when a
    /// skill ends by itself.
    /// </summary>
    public IActiveSkill? ActiveSkill
    {
        get
        {
            foreach (var skill in _allSkills)
                if (skill.Status == SkillStatus.Running)
                    return skill;
            return null;
        }
    }

    public bool HasActive => ActiveSkill is not null;

    public void Initialize()
    {
    }

    /// <summary>
    /// Interrupting calls status listeners, and one that adds or removes a skill would break a loop
    /// over the live list; hence the copy.
    /// </summary>
    public void Clear()
    {
        // Two may run at once: none of them may go on without its manager.
        foreach (var skill in _allSkills.ToArray()) skill.Interrupt();
        _allSkills.Clear();
    }

    public void Reset() => InterruptAll();

    public void InterruptAll() => ActiveSkill?.Interrupt();

    public string Add(ActiveSkillModel? skillModel)
    {
        if (skillModel is null) return "";
        var skill = Find(skillModel) ?? Build(skillModel);
        Add(skill);
        return skill.Id;
    }

    /// <summary>
    /// Does not register the skill; pass it to Add for that. The number makes ids differ even for
    /// equal keys: the second skill built, with key "Dash", becomes "Dash_1".
    /// </summary>
    public IActiveSkill Build(ActiveSkillModel skillModel)
    {
        var skill = skillModel.CreateSkill(unit, container.CreateChild());
        skill.Id = $"{skill.Key}_{_skillIndex++}";
        return skill;
    }

    /// <summary>
    /// Moves the skill forward past disabled ones only. With A enabled and B, C disabled, adding C
    /// gives A, C, B.
    /// </summary>
    public void Add(IActiveSkill skill)
    {
        if (!_allSkills.Contains(skill)) _allSkills.Add(skill);
        skill.Enabled = true;
        for (var i = _allSkills.IndexOf(skill); i > 0 && !_allSkills[i - 1].Enabled; i--) SwapWithNext(i - 1);
    }

    public void Remove(ActiveSkillModel? skillModel)
    {
        if (Find(skillModel) is { } skill) Remove(skill);
    }

    public void Remove(string id)
    {
        if (Find(id) is { } skill) Remove(skill);
    }

    public void Remove(IActiveSkill skill)
    {
        // Done before the membership test, so even a skill that was built but not added is
        // stopped.
        skill.Interrupt();
        if (!_allSkills.Contains(skill)) return;
        skill.Enabled = false;
        // Moves it back past the enabled ones: removing A from enabled A, B and disabled C gives
        // B, A, C.
        for (var i = _allSkills.IndexOf(skill); i < _allSkills.Count - 1 && _allSkills[i + 1].Enabled; i++) SwapWithNext(i);
    }

    public IActiveSkill Get(ActiveSkillModel? skillModel) => Find(skillModel) ?? new EmptySkill();
    public IActiveSkill Get(string id) => Find(id) ?? new EmptySkill();
    public IActiveSkill Use(ActiveSkillModel? skillModel) => Use(Get(skillModel));
    public IActiveSkill Use(string id) => Use(Get(id));

    /// <summary>
    /// A null model counts as Inactive, whereas an unknown one reports the Failed of its
    /// EmptySkill.
    /// </summary>
    public SkillStatus GetSkillStatus(ActiveSkillModel? skillModel) =>
        skillModel is null ? SkillStatus.Inactive : Get(skillModel).Status;

    private static IActiveSkill Use(IActiveSkill skill)
    {
        skill.Use();
        return skill;
    }

    private IActiveSkill? Find(ActiveSkillModel? skillModel)
    {
        if (skillModel is null) return null;
        var name = skillModel.SkillName;
        foreach (var skill in _allSkills)
            if (skill.Key == name)
                return skill;
        return null;
    }

    private IActiveSkill? Find(string id) => _allSkills.Find(skill => skill.Id == id);

    private void SwapWithNext(int index) =>
        (_allSkills[index], _allSkills[index + 1]) = (_allSkills[index + 1], _allSkills[index]);
}
