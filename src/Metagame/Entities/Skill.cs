/*
 * Joins a skill's saved level with its configured limits, prices and media. Level 0 means not
 * obtained, so obtaining a skill is its first level-up. The level lives in the record and is
 * reactive, so whoever watches Level sees LevelUp take effect.
 */
using Arena.Engine.Reactive;

namespace Arena.Common.Metagame.Entities;

public sealed class Skill(SkillState state, ISkillConfiguration skillConfiguration) : IHasState<SkillState>, DAGraph<Skill>.INode
{
    private readonly ISkillConfiguration _skillConfiguration = AssertUtils.NotNull(skillConfiguration);

    public SkillState State { get; } = AssertUtils.NotNull(state);
    public SkillId Id => State.Id;
    public IReadOnlyReactiveProperty<int> Level => State.Level;
    public bool IsObtained => Level.Value > 0;
    public int MaxLevel => _skillConfiguration.GetMaxLevel(Id);
    /// <summary>
    /// A saved level above the configured maximum also counts as full.
    /// </summary>
    public bool HasMaxLevel => Level.Value >= MaxLevel;

    /// <summary>For a skill that is not obtained, the price of obtaining it.</summary>
    public IPrice LevelUpPrice =>
        HasMaxLevel ? ResourcePrice.Zero : _skillConfiguration.GetLevelUpPrice(Id, Level.Value);

    public string LocalizedNameKey => _skillConfiguration.GetLocalizedNameKey(Id);
    public SpriteAssetId IconId => _skillConfiguration.GetIconId(Id);
    public SpriteAssetId PreviewIconId => _skillConfiguration.GetPreviewIconId(Id);
    public VideoClipAssetId VideoClipId => _skillConfiguration.GetVideoClipId(Id);
    public IReadOnlyList<SkillComboItemData> ComboSequence => _skillConfiguration.GetComboSequence(Id);

    public bool CanLevelUp() => !HasMaxLevel;

    /// <summary>
    /// Takes no payment; LevelUpPrice must be read before this call, as it depends on the current
    /// level.
    /// </summary>
    public void LevelUp()
    {
        if (!CanLevelUp()) throw new InvalidOperationException("The skill can't level up now");
        State.Level.Value++;
    }

    /// <summary>
    /// Only the id counts: two objects with different levels are equal.
    /// </summary>
    public bool Equals(Skill x) => Id == x.Id;
}
