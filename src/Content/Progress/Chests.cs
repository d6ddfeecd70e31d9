using static Arena.Content.Progress.Grants;

namespace Arena.Content.Progress;

/// <summary>
/// The meta-game can give and open them, but no screen does so yet. What the player opens after a level is in <see cref="CasePrizes"/>.
/// </summary>
internal static class Chests
{
    public static readonly ChestId Wooden = new("Chest.Wooden"), Iron = new("Chest.Iron"), Golden = new("Chest.Golden");

    private const int MostDrops = 3;

    public static ChestSetConfig All => [Chest(Wooden), Chest(Iron), Chest(Golden)];
    public static WelcomeChestSetConfig Welcome =>
        [new() { CampaignLevel = 1, ChestId = Wooden }, new() { CampaignLevel = 20, ChestId = Iron }];

    public static GoldenChestSetConfig ForTokens =>
    [
        new() { CampaignLevel = 1, ChestId = Golden, OpenPrice = new(5) },
        new() { CampaignLevel = 30, ChestId = Golden, OpenPrice = new(10) },
    ];

    public static ContentPackConfig[] Packs => [Pack(Wooden, worth: 1), Pack(Iron, worth: 3), Pack(Golden, worth: 8)];

    private static ChestConfig Chest(ChestId id) => new() { Id = id, ContentPackId = new(id) };

    private static ContentPackConfig Pack(ChestId id, int worth) => new()
    {
        Id = new(id),
        DropCountSet = [new() { Count = MostDrops - 1, Weight = 3 }, new() { Count = MostDrops, Weight = 1 }],
        DropRaritySet =
        [
            new() { Rarity = Rarity.Common, Weight = 12 }, new() { Rarity = Rarity.Rare, Weight = 6 },
            new() { Rarity = Rarity.Epic, Weight = worth },
        ],
        DropSet =
        [
            Drops(Rarity.Common, Coins(100 * worth), Tokens(1), Shards(LynxHero.Id, 5 * worth), Shards(JesterHero.Id, 5 * worth)),
            Drops(Rarity.Rare, Coins(250 * worth), Tokens(2), Shards(VanguardHero.Id, 5 * worth), Shards(TitanHero.Id, 5 * worth)),
            Drops(Rarity.Epic, Coins(600 * worth), Tokens(4), Shards(CometHero.Id, 10 * worth), Shards(TitanHero.Id, 10 * worth)),
        ],
    };

    private static ContentPackDropConfig Drops(Rarity rarity, params IContent[] contents) =>
        new() { Rarity = rarity, ContentDrop = [.. contents.Select(content => new ContentDropData(weight: 1, content))] };

    private static IContent Tokens(int amount) => new ResourceContent(new HeroToken(amount));
    private static IContent Shards(CharacterId hero, int amount) => new ResourceContent(new CharacterShards(hero, amount));
}
