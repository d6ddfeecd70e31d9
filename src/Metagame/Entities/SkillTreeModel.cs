/*
 * Decides which skills a hero may see and learn from the configured parent-child links and the
 * saved levels. Queries build or reuse a graph through TreeOf and then test the parents of a skill
 * or its whole ancestry. A skill is unlocked when its parents are obtained, and obtainable only
 * when all its ancestors are and the hero can learn. ObtainSkill repeats that check, raises the
 * skill to level 1 and gives it to the hero.
 */
namespace Arena.Common.Metagame.Entities;

public sealed class SkillTreeModel(ISkillFactory skillFactory, ISkillConfiguration skillConfiguration) : ISkillTreeModel
{
    private readonly ISkillFactory _skillFactory = AssertUtils.NotNull(skillFactory);
    private readonly ISkillConfiguration _skillConfiguration = AssertUtils.NotNull(skillConfiguration);
    /// <summary>
    /// Holds one tree only, so switching between heroes builds it again each time.
    /// </summary>
    private (List<SkillState> States, DAGraph<Skill> Tree)? _last;

    public Skill GetSkill(Character character, SkillId skillId)
    {
        AssertUtils.NotNull(character);
        AssertUtils.NotEmpty(skillId);
        return character.FindSkill(skillId) ?? _skillFactory.CreateNotObtained(skillId);
    }

    /// <summary>
    /// Skills already obtained are included, and root skills always are, since they have no parents
    /// to wait for.
    /// </summary>
    public IReadOnlyList<Skill> GetUnlockedSkills(Character character)
    {
        AssertUtils.NotNull(character);
        return character.IsObtained ? GetUnlockedSkills(character, TreeOf(character)) : [];
    }

    public IReadOnlyList<Skill> GetObtainableSkills(Character character)
    {
        AssertUtils.NotNull(character);
        if (!CanLearn(character)) return [];
        var tree = TreeOf(character);
        return GetUnlockedSkills(character, tree)
            .Where(skill => !skill.IsObtained && HasAllAncestors(tree, skill))
            .ToList();
    }

    public bool CanObtainSkill(Character character, SkillId skillId)
    {
        AssertUtils.NotNull(character);
        AssertUtils.NotEmpty(skillId);
        // A skill of another hero is refused before the tree is asked, because that tree is built
        // from this hero's skills alone.
        if (!CanLearn(character) || _skillConfiguration.GetCharacter(skillId) != character.Id) return false;
        var skill = GetSkill(character, skillId);
        return !skill.IsObtained && HasAllAncestors(TreeOf(character), skill);
    }

    public void ObtainSkill(Character character, SkillId skillId)
    {
        if (!CanObtainSkill(character, skillId)) throw new InvalidOperationException("Can't obtain skill now");
        var skill = _skillFactory.CreateNotObtained(skillId);
        // This throws when the configured maximum is 0, and as it runs before AddSkill, the hero
        // is then left unchanged.
        skill.LevelUp();
        character.AddSkill(skill);
    }

    public IReadOnlyList<SkillSlot> GetRootSkills(Character character)
    {
        AssertUtils.NotNull(character);
        // Roots have no parents, so having the hero is all that unlocks them.
        return [.. TreeOf(character).GetRootNodes().Select(skill => new SkillSlot(skill, character.IsObtained))];
    }

    public IReadOnlyList<SkillSlot> GetChildSkills(Character character, SkillId skillId)
    {
        AssertUtils.NotNull(character);
        AssertUtils.NotEmpty(skillId);
        if (_skillConfiguration.GetCharacter(skillId) != character.Id) return [];
        var tree = TreeOf(character);
        return [.. GetChildren(character, skillId).Select(child => new SkillSlot(child, HasParents(tree, child)))];
    }

    /// <summary>A screen asks a hundred times in one frame, so the last tree serves again while its nodes show the same records.</summary>
    private DAGraph<Skill> TreeOf(Character character)
    {
        var skills = _skillConfiguration.GetAllSkills(character.Id).Select(skillId => GetSkill(character, skillId)).ToList();
        var states = skills.ConvertAll(skill => skill.State);
        // Records are compared by reference and in order. Level changes keep the tree valid, since
        // its nodes read levels from those same records; a replaced record or another hero forces
        // a new tree. This works because the factory returns the same record for a skill not yet
        // obtained.
        if (_last is { } last && last.States.SequenceEqual(states, ReferenceEqualityComparer.Instance)) return last.Tree;

        var tree = new DAGraph<Skill>();
        // Each skill is linked to its children, which gives the incoming links that the parent
        // checks follow.
        foreach (var skill in skills) tree.AddNode(skill, GetChildren(character, skill.Id));
        _last = (states, tree);
        return tree;
    }

    private IEnumerable<Skill> GetChildren(Character character, SkillId skillId) =>
        _skillConfiguration.GetChildSkills(skillId).Select(childId => GetSkill(character, childId));

    private List<Skill> GetUnlockedSkills(Character character, DAGraph<Skill> tree) =>
        _skillConfiguration.GetAllSkills(character.Id)
            .Select(skillId => GetSkill(character, skillId))
            .Where(skill => HasParents(tree, skill))
            .ToList();

    // A hero on trial takes along what was paid for him.
    private static bool CanLearn(Character character) => character is { IsObtained: true, IsOnTrial: false };

    /// <summary>
    /// Looks one step up only. In a chain A, B, C with B obtained but A not, C passes here and
    /// fails HasAllAncestors.
    /// </summary>
    private static bool HasParents(DAGraph<Skill> tree, Skill skill) =>
        tree.GetIncomingNodes(skill).All(parent => parent.IsObtained);

    /// <summary>
    /// Stops at the first ancestor that is missing. A root passes at once, which ends the
    /// recursion.
    /// </summary>
    private static bool HasAllAncestors(DAGraph<Skill> tree, Skill skill) =>
        tree.GetIncomingNodes(skill).All(parent => parent.IsObtained && HasAllAncestors(tree, parent));
}
