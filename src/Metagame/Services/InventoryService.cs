/*
 * Gives access to the player's resources and lets cash be added. Reads take the inventory from the
 * storage on each call, while adding cash and looking up an amount by identity are left to the
 * resource model.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class InventoryService(IGameStateStorage gameStateStorage, IResourceModel resourceModel) : IInventoryService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly IResourceModel _resourceModel = AssertUtils.NotNull(resourceModel);

    /// <summary>
    /// Looked up on each use instead of kept in a field: once another game is saved, a kept
    /// inventory would belong to the old one.
    /// </summary>
    private Inventory Inventory => _gameStateStorage.GetInventory();

    public Cash GetCash() => Inventory.Cash;
    public void AddCash(Cash cash) => _gameStateStorage.Change(game => _resourceModel.AddResource(game.Inventory, cash));
    public HeroToken GetHeroTokens() => Inventory.HeroTokens;

    public CharacterShards GetCharacterShards(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        return Inventory.GetCharacterShards(characterId);
    }

    public CharacterParts GetCharacterParts(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        return Inventory.GetCharacterParts(characterId);
    }

    public IReadOnlyList<ChestSet> GetChests() => Inventory.Chests;

    public int GetResourceAmount(IMatchable<IResource> resourceIdentity) =>
        _resourceModel.GetResourceAmount(Inventory, resourceIdentity);
}
