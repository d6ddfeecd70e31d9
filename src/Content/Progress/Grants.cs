namespace Arena.Content.Progress;

/// <summary>Short words for what the player gets and pays.</summary>
internal static class Grants
{
    public static IContent Coins(int amount) => new ResourceContent(new Cash(amount));
    public static IContent Skill(SkillId id) => new SkillContent(id, level: 1);
    public static IContent Hero(CharacterId id, int level) => new CharacterContent(id, level);
    public static ContentItem Item(IContent content, Rarity rarity = Rarity.Common) => new(content, rarity, hideByDefault: false);

    public static ResourcePrice Price(int cash) => new([new Cash(cash)]);
    public static InAppPurchasePrice StorePrice(string purchase) => new(new(purchase));

    /// <summary>A pack that gives all of this, in this order.</summary>
    public static ContentPackConfig Pack(ContentPackId id, params IContent[] contents) => new()
    {
        Id = id,
        DropAll = true,
        DropSet =
            [new() { Rarity = Rarity.Common, ContentDrop = [.. contents.Select(content => new ContentDropData(weight: 1, content))] }],
    };
}
