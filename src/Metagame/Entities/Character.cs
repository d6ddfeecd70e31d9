using Arena.Engine.Reactive;

namespace Arena.Common.Metagame.Entities;

/// <summary>A hero with its skills, held by the player or not.</summary>
public sealed class Character(
    CharacterState state, ICharacterConfiguration characterConfiguration, ISkillConfiguration skillConfiguration)
    : IHasState<CharacterState>
{
    private readonly ICharacterConfiguration _characterConfiguration = AssertUtils.NotNull(characterConfiguration);
    private readonly ISkillConfiguration _skillConfiguration = AssertUtils.NotNull(skillConfiguration);

    public CharacterState State { get; } = AssertUtils.NotNull(state);

    /// <summary>Lent for one level. Whatever he learns goes with him.</summary>
    public bool IsOnTrial { get; init; }

    public CharacterId Id => State.Id;
    public IReadOnlyReactiveProperty<int> Level => State.Level;
    public bool IsObtained => Level.Value > 0;
    public int MaxLevel => _characterConfiguration.GetMaxLevel(Id);
    public bool HasMaxLevel => Level.Value >= MaxLevel;

    /// <summary>For a hero that is not obtained, the price of obtaining it.</summary>
    public IPrice LevelUpPrice =>
        HasMaxLevel ? ResourcePrice.Zero : _characterConfiguration.GetLevelUpPrice(Id, Level.Value);

    public float BaseDamage => _characterConfiguration.GetBaseDamage(Id);
    public IReadOnlyList<Stat> Stats => GetStats(Level.Value);

    /// <summary>The skills held for good, then those on trial. Records of skills that the configuration lacks stay unseen.</summary>
    public IReadOnlyList<Skill> Skills =>
        [.. State.Skills.Concat(State.TemporarySkills).Where(skill => _skillConfiguration.IsExists(skill.Id)).Select(ToSkill)];

    public IReadOnlyList<Skill> TemporarySkills => [.. State.TemporarySkills.Select(ToSkill)];

    public IReadOnlyList<Stat> GetStats(int level) =>
        _characterConfiguration.GetStats(Id, Math.Min(level, MaxLevel));

    public bool CanLevelUp() => !HasMaxLevel;

    public void LevelUp()
    {
        if (!CanLevelUp()) throw new InvalidOperationException("The character can't level up now");
        State.Level.Value++;
    }

    public Skill? FindSkill(SkillId skillId) => FindSkillState(skillId) is { } skill ? ToSkill(skill) : null;
    public bool HasSkill(SkillId skillId) => FindSkillState(skillId) is not null;

    /// <summary>A skill that is already held keeps the larger level; one on trial is kept for good from now on.</summary>
    public void AddSkill(Skill skill)
    {
        AssertUtils.NotNull(skill);
        var held = FindSkillState(skill.Id) ?? skill.State;
        held.Level.RaiseTo(skill.Level.Value);
        if (State.Skills.Contains(held)) return;
        State.TemporarySkills.Remove(held);
        State.Skills.Add(held);
    }

    public void AddTemporarySkill(Skill skill)
    {
        AssertUtils.NotNull(skill);
        if (!HasSkill(skill.Id)) State.TemporarySkills.Add(skill.State);
    }

    public void RemoveTemporarySkill(SkillId skillId)
    {
        AssertUtils.NotEmpty(skillId);
        State.TemporarySkills.RemoveAll(skill => skill.Id == skillId);
    }

    private SkillState? FindSkillState(SkillId skillId) =>
        State.Skills.Find(skill => skill.Id == skillId) ?? State.TemporarySkills.Find(skill => skill.Id == skillId);

    private Skill ToSkill(SkillState skill) => new(skill, _skillConfiguration);
}
