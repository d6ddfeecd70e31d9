/*
 * Opens chests and hands out what was in them, in two separately saved steps. Open stores the drop
 * among the contents not yet consumed, where it survives a restart; the Consume methods take items
 * from there and pass them to Grant. Grant applies what the configuration allows now and puts the
 * rest back.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class ChestService(IGameStateStorage gameStateStorage, IChestModel chestModel, IContentModel contentModel)
    : IChestService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly IChestModel _chestModel = AssertUtils.NotNull(chestModel);
    private readonly IContentModel _contentModel = AssertUtils.NotNull(contentModel);

    /// <summary>
    /// For reading only: the commands use the one of their own game, which is what gets saved.
    /// </summary>
    private NotConsumedContent NotConsumed => new(_gameStateStorage.Get().NotConsumedContent);

    public bool CanOpen(ChestId chestId)
    {
        AssertUtils.NotEmpty(chestId);
        return _chestModel.CanOpen(_gameStateStorage.GetInventory(), chestId);
    }

    public ChestDropResult Open(ChestId chestId)
    {
        AssertUtils.NotEmpty(chestId);
        return _gameStateStorage.Change(game =>
        {
            var result = _chestModel.Open(game.Inventory, chestId);
            // Nothing is granted yet. The drop is stored in the same save that records the
            // opening, so neither can be kept without the other.
            game.NotConsumedContent.AddChestDropResult(result);
            return result;
        });
    }

    public bool HasNotConsumedDropItems() => GetNotConsumedDropItems().Count > 0;
    public IReadOnlyList<ChestDropResult> GetNotConsumedDropItems() => NotConsumed.GetAllChestDropResults();

    public bool CanConsumeDropItem(ChestId chestId, Guid itemId)
    {
        AssertUtils.NotEmpty(chestId);
        return NotConsumed.CanTakeChestDropItem(chestId, itemId);
    }

    public ChestDropItem ConsumeDropItem(ChestId chestId, Guid itemId)
    {
        AssertUtils.NotEmpty(chestId);
        return _gameStateStorage.Change(game =>
        {
            var item = game.NotConsumedContent.TakeChestDropItem(chestId, itemId);
            // An empty result means the item is hidden. Grant has put it back by then, so although
            // the throw skips the save, the item is still waiting.
            return Grant(game, chestId, [item]).Count > 0
                ? item
                : throw new InvalidOperationException($"The content of chest drop item {itemId} is hidden now");
        });
    }

    public IReadOnlyList<ChestDropItem> ConsumeAllDropItems(ChestId chestId)
    {
        AssertUtils.NotEmpty(chestId);
        // Unlike the single take, hidden items cause no exception here; they are just missing from
        // the returned list.
        return _gameStateStorage.Change(game => Grant(game, chestId, game.NotConsumedContent.TakeAllChestDropItems(chestId)));
    }

    /// <summary>Returns what was granted. What the configuration has hidden since the chest was opened goes on waiting.</summary>
    private List<ChestDropItem> Grant(Game game, ChestId chestId, IReadOnlyList<ChestDropItem> items)
    {
        // Made into a list at once, so that the test runs once per item, before anything is
        // applied that might alter its outcome.
        var visible = items.Where(item => _contentModel.CanApply(item.ContentItem.Content)).ToList();
        // With five items and two hidden, three are granted and two go back under the same chest
        // id. Nothing is added back when all are visible.
        if (visible.Count < items.Count) game.NotConsumedContent.AddChestDropResult(new(chestId, items.Except(visible)));
        _contentModel.ApplyContent(game, visible.Select(item => item.ContentItem.Content));
        return visible;
    }
}
