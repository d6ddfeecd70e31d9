/*
 * Wraps the saved balances so that a change made here is at once a change of the save. Cash and
 * tokens are single records, while shards, parts and chests are lists with an entry per hero or
 * chest. Adding and taking first look up the entry, then change it in place, so a resource object
 * already handed out shows the new amount.
 */
namespace Arena.Common.Metagame.Entities;

/// <summary>
/// Hands out the saved resources themselves, so that screens can follow their amounts.
/// Taking does not look at the balance; <see cref="IResourceModel"/> does.
/// </summary>
public sealed class Inventory(InventoryState state)
{
    private readonly InventoryState _state = AssertUtils.NotNull(state);

    public Cash Cash => _state.Cash;
    public HeroToken HeroTokens => _state.HeroTokens;
    public AdToken AdTokens => _state.AdTokens;
    public IReadOnlyList<CharacterShards> CharacterShards => _state.CharacterShards;
    public IReadOnlyList<CharacterParts> CharacterParts => _state.CharacterParts;
    public IReadOnlyList<ChestSet> Chests => _state.Chests;

    /// <summary>
    /// Even this read can grow the saved list: a hero without shards gets an entry of 0. Don't call
    /// it for an unknown hero inside a foreach over CharacterShards, because the list would change
    /// under the loop.
    /// </summary>
    public CharacterShards GetCharacterShards(CharacterId characterId) =>
        FindOrAdd(_state.CharacterShards, new CharacterShards(characterId, 0));

    public CharacterParts GetCharacterParts(CharacterId characterId) =>
        FindOrAdd(_state.CharacterParts, new CharacterParts(characterId, 0));

    public ChestSet GetChests(ChestId chestId) => FindOrAdd(_state.Chests, new ChestSet(chestId, 0));

    public void AddCharacterShards(CharacterShards characterShards) =>
        GetCharacterShards(AssertUtils.NotNull(characterShards).CharacterId).Add(characterShards);

    public void TakeCharacterShards(CharacterShards characterShards) =>
        GetCharacterShards(AssertUtils.NotNull(characterShards).CharacterId).Subtract(characterShards);

    public void AddCharacterParts(CharacterParts characterParts) =>
        GetCharacterParts(AssertUtils.NotNull(characterParts).CharacterId).Add(characterParts);

    public void TakeCharacterParts(CharacterParts characterParts) =>
        GetCharacterParts(AssertUtils.NotNull(characterParts).CharacterId).Subtract(characterParts);

    public void AddChests(ChestSet chestSet) => GetChests(AssertUtils.NotNull(chestSet).ChestId).Add(chestSet);
    public void TakeChests(ChestSet chestSet) => GetChests(AssertUtils.NotNull(chestSet).ChestId).Subtract(chestSet);

    private static T FindOrAdd<T>(List<T> entries, T empty) where T : class, IResource
    {
        // The empty resource serves as the search key and, when nothing matches, becomes the
        // stored entry itself.
        var entry = entries.Find(empty.IsMatch);
        if (entry is null) entries.Add(entry = empty);
        return entry;
    }
}
