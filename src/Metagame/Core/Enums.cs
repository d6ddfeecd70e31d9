namespace Arena.Common.Metagame.Core;

// Saved games and remote configuration hold the numbers, so they must not change.

public enum Rarity
{
    Common = 1,
    Uncommon = 2,
    Rare = 4,
    Epic = 8,
    Legendary = 16,
}

/// <summary>The little game that follows a campaign level.</summary>
public enum MetaGameType
{
    None = 0,
    Cases = 1,
    Chests = 2,
    Skills = 3,
    Cash = 4,
    TrySkill = 5,
}

public enum InAppPurchaseType
{
    Consumable = 0,
    NonConsumable = 1,
    Subscription = 2,
}

public enum ApplicationStoreName
{
    Apple = 0,
    Google = 1,
}
