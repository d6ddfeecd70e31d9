namespace Arena.Common.Metagame.Core;

/// <summary>What an opened chest dropped. It waits in the saved game until the player takes it.</summary>
public sealed class ChestDropResult
{
    private List<ChestDropItem> _dropItems = [];

    public ChestDropResult(ChestId chestId, IEnumerable<ChestDropItem> dropItems)
    {
        AssertUtils.NotEmpty(chestId);
        ChestId = chestId;
        DropItems = AssertUtils.NotNull(dropItems);
    }

    private ChestDropResult() => ChestId = null!;

    public ChestId ChestId { get; private set; }

    public IEnumerable<ChestDropItem> DropItems
    {
        get => _dropItems;
        private set => _dropItems = [.. value];
    }

    public bool IsEmpty => _dropItems.Count == 0;

    /// <summary>Null when no item has that id.</summary>
    public ChestDropItem? TakeDropItem(Guid itemId)
    {
        var item = _dropItems.Find(item => item.Id == itemId);
        if (item is not null) _dropItems.Remove(item);
        return item;
    }

    public List<ChestDropItem> TakeAllDropItems()
    {
        var items = _dropItems;
        _dropItems = [];
        return items;
    }
}

public sealed class ChestDropItem
{
    public ChestDropItem(Guid id, ContentItem contentItem)
    {
        Id = id;
        ContentItem = AssertUtils.NotNull(contentItem);
    }

    private ChestDropItem() => ContentItem = null!;

    public Guid Id { get; private set; }
    public ContentItem ContentItem { get; private set; }
}
