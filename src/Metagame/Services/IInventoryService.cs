namespace Arena.Common.Metagame.Services;

/// <summary>Hands out the saved resources themselves: subscribe to them to follow their amounts.</summary>
public interface IInventoryService
{
    Cash GetCash();
    void AddCash(Cash cash);
    HeroToken GetHeroTokens();
    CharacterShards GetCharacterShards(CharacterId characterId);
    CharacterParts GetCharacterParts(CharacterId characterId);
    IReadOnlyList<ChestSet> GetChests();
    int GetResourceAmount(IMatchable<IResource> resourceIdentity);
}
