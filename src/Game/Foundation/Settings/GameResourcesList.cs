namespace Arena.Game.Foundation.Settings;

/// <summary>The ids of everything that is counted, earned or shown with an icon.</summary>
public static class GameResourcesList
{
    public const string LynxId = "Lynx";
    public const string JesterId = "Jester";
    public const string VanguardId = "Vanguard";
    public const string TitanId = "Titan";
    public const string CometId = "Comet";

    public static readonly ResourceId level = new("currentGameLevelIndex1");
    public static readonly ResourceId levelInSession = new("levelInSession");
    public static readonly ResourceId totalPaid = new("totalPaid");
    public static readonly ResourceId totalInAppCount = new("totalInAppCount");
    public static readonly ResourceId totalPurchasedSkills = new("totalPurchasedSkills");

    public static readonly ResourceId softCoins = new("softCoins");
    public static readonly ResourceId hardCoins = new("hardCoins");
    public static readonly ResourceId expToken = new("expToken");
    public static readonly ResourceId Cash = new("Cash");
    public static readonly ResourceId Gold = new("Gold");
    public static readonly ResourceId Energy = new("Energy");
    public static readonly ResourceId Skip = new("Skip");

    public static readonly ResourceId Crystal1 = new("Crystal1");
    public static readonly ResourceId Crystal2 = new("Crystal2");
    public static readonly ResourceId Crystal3 = new("Crystal3");
    public static readonly ResourceId Crystal4 = new("Crystal4");
    public static readonly ResourceId Metal1 = new("Metal1");
    public static readonly ResourceId Metal2 = new("Metal2");
    public static readonly ResourceId Metal3 = new("Metal3");
    public static readonly ResourceId Metal4 = new("Metal4");
    public static readonly ResourceId Chip1 = new("Chip1");
    public static readonly ResourceId Chip2 = new("Chip2");
    public static readonly ResourceId Chip3 = new("Chip3");
    public static readonly ResourceId Chip4 = new("Chip4");
    public static readonly ResourceId XP = new("XP");

    public static readonly ResourceId LynxShard = new("LynxShard");
    public static readonly ResourceId LynxToken = new("LynxToken");
    public static readonly ResourceId CometShard = new("CometShard");
    public static readonly ResourceId CometToken = new("CometToken");
    public static readonly ResourceId JesterShard = new("JesterShard");
    public static readonly ResourceId JesterToken = new("JesterToken");
    public static readonly ResourceId TitanShard = new("TitanShard");
    public static readonly ResourceId TitanToken = new("TitanToken");
    public static readonly ResourceId VanguardShard = new("VanguardShard");
    public static readonly ResourceId VanguardToken = new("VanguardToken");
    public static readonly ResourceId RangerShard = new("RangerShard");
    public static readonly ResourceId RangerToken = new("RangerToken");

    public static readonly ResourceId DisableAds = new("DisableAds");
    public static readonly ResourceId HeroToken = new("HeroToken");
    public static readonly ResourceId SilverCase = new("SilverCase");
    public static readonly ResourceId GoldenCase = new("GoldenCase");

    /// <summary>The id whose icon and effects stand for a resource of the meta-game. Coins stand in for what has none.</summary>
    public static ResourceId ToResourceId(this IResource resource, ILogger logger)
    {
        switch (resource)
        {
            case Common.Metagame.Core.Cash:
                return softCoins;
            case Common.Metagame.Core.HeroToken:
                return HeroToken;
            case ChestSet:
                return SilverCase;
            case CharacterShards shards:
                return ShardsOf((string?)shards.CharacterId);
            default:
                logger.Error($"Conversion IResource {resource.GetType().Name} to ResourceId is not implemented");
                return softCoins;
        }
    }

    private static ResourceId ShardsOf(string? character) => character switch
    {
        LynxId => LynxShard,
        VanguardId => VanguardShard,
        JesterId => JesterShard,
        TitanId => TitanShard,
        CometId => CometShard,
        _ => softCoins,
    };
}

/// <summary>The ids of what each unit counts for itself.</summary>
public static class UnitResourcesList
{
    public static readonly ResourceId takedHits = new("takedHits");
    public static readonly ResourceId health = new("health");
    public static readonly ResourceId attackPower = new("attackPower");
    public static readonly ResourceId unitLevel = new("unitLevel");
}
