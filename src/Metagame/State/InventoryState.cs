namespace Arena.Common.Metagame.State;

/// <summary>The lists hold at most one entry for each id. Entries stay when they reach 0.</summary>
public sealed class InventoryState
{
    public Cash Cash { get; set; } = new();
    public HeroToken HeroTokens { get; set; } = new();
    public AdToken AdTokens { get; set; } = new();
    public List<CharacterShards> CharacterShards { get; set; } = [];
    public List<ChestSet> Chests { get; set; } = [];
    public List<CharacterParts> CharacterParts { get; set; } = [];
}

/// <summary>Opened chests whose drops were not all taken yet, in the order they were opened.</summary>
public sealed class NotConsumedContentState
{
    public List<ChestDropResult> ChestDropResults { get; set; } = [];
}
