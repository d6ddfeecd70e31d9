using System.Collections;

namespace Arena.Content.Progress.Skills;

/// <summary>
/// The skills of one hero, each with its price, its buttons and the skills that it opens. The first one is the root. Whatever opens a skill
/// stands one column before it on the skills screen.
/// </summary>
public sealed class SkillTree(CharacterId hero) : IEnumerable<SkillConfig>
{
    private readonly List<SkillConfig> _skills = [];

    public CharacterId Hero => hero;
    public SkillId Root => _skills[0].Id;

    public void Add(SkillId id, int price, SkillComboItemData[] buttons, params SkillId[] opens) => _skills.Add(new()
    {
        Id = id,
        CharacterId = hero,
        LocalizedNameKey = PhraseList.NameOf(id),
        IconId = new($"Skill.{id}"),
        PreviewIconId = new($"Preview.{id}"),
        VideoClipId = new($"Preview.{id}"),
        ComboSequence = [.. buttons],
        UnlockSkills = [.. opens],
        Levels = [new() { Level = 0, LevelUpPrice = Grants.Price(price) }, new() { Level = 1, LevelUpPrice = ResourcePrice.Zero }],
    });

    public IEnumerator<SkillConfig> GetEnumerator() => _skills.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
