/*
 * Maps each resource type to its place in the inventory and adds, takes or counts it there. Taking
 * and counting find the held resource through Find, and taking is refused unless the held amount
 * covers the wanted one. A new resource type needs a case in AddResource, TakeResource and Find
 * alike.
 */
namespace Arena.Common.Metagame.Entities;

public sealed class ResourceModel : IResourceModel
{
    public void AddResource(Inventory inventory, IResource resource)
    {
        AssertUtils.NotNull(inventory);
        AssertUtils.NotNull(resource);
        switch (resource)
        {
            case Cash cash: inventory.Cash.Add(cash); break;
            case HeroToken tokens: inventory.HeroTokens.Add(tokens); break;
            case AdToken tokens: inventory.AdTokens.Add(tokens); break;
            case CharacterShards shards: inventory.AddCharacterShards(shards); break;
            case CharacterParts parts: inventory.AddCharacterParts(parts); break;
            case ChestSet chests: inventory.AddChests(chests); break;
            default: throw NotSupported(resource);
        }
    }

    /// <summary>
    /// The check comes first because the inventory subtracts without looking at the balance.
    /// </summary>
    public void TakeResource(Inventory inventory, IResource resource)
    {
        if (!CanTakeResource(inventory, resource))
            throw new InvalidOperationException("The resource can't be taken now");
        // No default is needed: Find gives null for an unsupported type, so the check above has
        // already thrown.
        switch (resource)
        {
            case Cash cash: inventory.Cash.Subtract(cash); break;
            case HeroToken tokens: inventory.HeroTokens.Subtract(tokens); break;
            case AdToken tokens: inventory.AdTokens.Subtract(tokens); break;
            case CharacterShards shards: inventory.TakeCharacterShards(shards); break;
            case CharacterParts parts: inventory.TakeCharacterParts(parts); break;
            case ChestSet chests: inventory.TakeChests(chests); break;
        }
    }

    /// <summary>
    /// Answers false for an unsupported type, where AddResource and GetResourceAmount throw.
    /// </summary>
    public bool CanTakeResource(Inventory inventory, IResource resource)
    {
        AssertUtils.NotNull(inventory);
        AssertUtils.NotNull(resource);
        return IsEnough(inventory, resource);
    }

    /// <summary>
    /// A hero or chest the player has nothing of gives 0, not an error.
    /// </summary>
    public int GetResourceAmount(Inventory inventory, IMatchable<IResource> resourceIdentity)
    {
        AssertUtils.NotNull(inventory);
        AssertUtils.NotNull(resourceIdentity);
        return (Find(inventory, resourceIdentity) ?? throw NotSupported(resourceIdentity)).Amount;
    }

    public static bool IsEnoughCharacterShards(Inventory inventory, CharacterShards shards) => IsEnough(inventory, shards);
    public static bool IsEnoughCharacterParts(Inventory inventory, CharacterParts parts) => IsEnough(inventory, parts);
    public static bool IsEnoughChests(Inventory inventory, ChestSet chests) => IsEnough(inventory, chests);

    /// <summary>
    /// Holding exactly the wanted amount is enough: 50 held covers 50, but not 51.
    /// </summary>
    private static bool IsEnough(Inventory inventory, IResource resource) =>
        Find(inventory, resource) is { } held && Resource.Compare(held, resource) >= 0;

    /// <summary>
    /// Returns the held record, not the one passed in, which only names the type and id. For
    /// shards, parts and chests the lookup adds a missing entry at 0, so null means only that the
    /// type is unsupported.
    /// </summary>
    private static IResource? Find(Inventory inventory, IMatchable<IResource> identity) => identity switch
    {
        Cash => inventory.Cash,
        HeroToken => inventory.HeroTokens,
        AdToken => inventory.AdTokens,
        CharacterShards shards => inventory.GetCharacterShards(shards.CharacterId),
        CharacterParts parts => inventory.GetCharacterParts(parts.CharacterId),
        ChestSet chests => inventory.GetChests(chests.ChestId),
        _ => null,
    };

    private static NotImplementedException NotSupported(object resource) =>
        new($"The resource type {resource.GetType().Name} is not supported");
}
