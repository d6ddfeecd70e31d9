/*
 * Keeps opened chests in the save until the player has taken their items. Results are appended on
 * opening and leave the list once nothing is left in them, so list order is opening order. Items
 * are taken one at a time by id, or a whole chest at once.
 */
namespace Arena.Common.Metagame.Entities;

/// <summary>Chest drops that wait to be taken. Each opened chest has its own result, also when the chests are alike.</summary>
public sealed class NotConsumedContent(NotConsumedContentState state)
{
    private readonly NotConsumedContentState _state = AssertUtils.NotNull(state);

    /// <summary>
    /// This is the live list, which taking items may shorten; GetChestDropResults builds a new list
    /// instead.
    /// </summary>
    public IReadOnlyList<ChestDropResult> GetAllChestDropResults() => _state.ChestDropResults;

    public IReadOnlyList<ChestDropResult> GetChestDropResults(ChestId chestId) =>
        _state.ChestDropResults.FindAll(result => result.ChestId == chestId);

    public void AddChestDropResult(ChestDropResult chestDropResult) =>
        _state.ChestDropResults.Add(AssertUtils.NotNull(chestDropResult));

    public ChestDropResult? FindChestDropResult(ChestId chestId, Guid itemId) =>
        _state.ChestDropResults.Find(result =>
            result.ChestId == chestId && result.DropItems.Any(item => item.Id == itemId));

    public bool CanTakeChestDropItem(ChestId chestId, Guid itemId)
    {
        AssertUtils.NotEmpty(chestId);
        return FindChestDropResult(chestId, itemId) is not null;
    }

    /// <summary>
    /// The chest and the item id must match together, otherwise this throws; CanTakeChestDropItem
    /// tells beforehand.
    /// </summary>
    public ChestDropItem TakeChestDropItem(ChestId chestId, Guid itemId)
    {
        AssertUtils.NotEmpty(chestId);
        var result = FindChestDropResult(chestId, itemId);
        if (result?.TakeDropItem(itemId) is not { } item)
            throw new InvalidOperationException($"Can't take chest drop item {itemId} from chest {chestId}");
        // An emptied result must go, or TakeAllChestDropItems would find it first and return
        // nothing while a later chest still waits.
        if (result.IsEmpty) _state.ChestDropResults.Remove(result);
        return item;
    }

    /// <summary>Everything out of the chest of this kind that was opened first.</summary>
    public IReadOnlyList<ChestDropItem> TakeAllChestDropItems(ChestId chestId)
    {
        AssertUtils.NotEmpty(chestId);
        var result = _state.ChestDropResults.Find(result => result.ChestId == chestId);
        if (result is null) return [];
        _state.ChestDropResults.Remove(result);
        return result.TakeAllDropItems();
    }
}
