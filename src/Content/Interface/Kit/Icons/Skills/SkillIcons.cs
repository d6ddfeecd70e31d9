namespace Arena.Content.Interface.Kit.Icons.Skills;

/// <summary>A sign for each skill of each hero.</summary>
public static class SkillIcons
{
    /// <summary>Hero by hero.</summary>
    public static readonly IReadOnlyList<IReadOnlyDictionary<SkillId, Sprite>> ByHero =
        [.. new[] { LynxIcons.All, JesterIcons.All, VanguardIcons.All, TitanIcons.All, CometIcons.All }
            .Select(icons => icons.ToDictionary(icon => icon.Key, icon => icon.Value.ToSprite(icon.Key!)))];

    private static readonly Dictionary<SkillId, Sprite> All = ByHero.SelectMany(icons => icons).ToDictionary();

    /// <summary>Nothing for a skill that nobody has drawn yet.</summary>
    public static Sprite? Find(SkillId skill) => All.GetValueOrDefault(skill);
}
