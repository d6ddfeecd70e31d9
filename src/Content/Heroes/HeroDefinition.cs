using Arena.Content.Progress;

namespace Arena.Content.Heroes;

/// <summary>Everything about one hero. His preset, skill tree, buttons, levels and phrases are derived from it.</summary>
public sealed record HeroDefinition
{
    /// <summary>Its name is the hero's id.</summary>
    public required FigureSpec Figure { get; init; }

    public required Phrase Name { get; init; }

    /// <summary>Headline of the offer that sells him, if there is one.</summary>
    public Phrase? OfferHeader { get; init; }

    public required Physique Physique { get; init; }

    /// <summary>The move that he stands in on the main screen.</summary>
    public required string LobbyPose { get; init; }

    public required HeroGrowth Growth { get; init; }

    /// <summary>In his hand from the start.</summary>
    public WeaponPreset? Weapon { get; init; }

    public RopeStyle Rope { get; init; } = RopeStyle.Silk;

    /// <summary>What he can do before the player has bought anything.</summary>
    public required Func<IReadOnlyList<Ability>> Abilities { get; init; }

    /// <summary>His skill tree, column by column and from the bottom up. The first one is the root.</summary>
    public required IReadOnlyList<SkillDefinition> Skills { get; init; }

    public CharacterId Id => new(Figure.Name);

    public string OfferId => $"Offer.{Id}";

    public IEnumerable<SkillConfig> SkillTree() => Skills.Select(skill => new SkillConfig
    {
        Id = skill.Id,
        CharacterId = Id,
        LocalizedNameKey = PhraseList.NameOf(skill.Id),
        IconId = new(skill.IconName),
        PreviewIconId = new(skill.PreviewName),
        VideoClipId = new(skill.PreviewName),
        ComboSequence = [.. skill.Buttons.Select(button => button.ToComboItem())],
        UnlockSkills = [.. Skills.Where(other => other.OpenedBy.Contains(skill)).Select(other => other.Id)],
        Levels = [new() { Level = 0, LevelUpPrice = Grants.Price(skill.Price) }, new() { Level = 1, LevelUpPrice = ResourcePrice.Zero }],
    });
}
