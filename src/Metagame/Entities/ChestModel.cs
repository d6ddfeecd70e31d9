/*
 * Opens chests from an inventory, where a chest is a resource counted in a ChestSet. Open checks
 * that one is there, draws from the content pack configured for it, takes the chest and returns
 * the drops. It does not grant the drops; the result only lists them.
 */
namespace Arena.Common.Metagame.Entities;

public sealed class ChestModel(
    IResourceModel resourceModel,
    IChestConfiguration chestConfiguration,
    IContentPackConfiguration contentPackConfiguration,
    IRandomService randomService) : IChestModel
{
    private readonly IResourceModel _resourceModel = AssertUtils.NotNull(resourceModel);
    private readonly IChestConfiguration _chestConfiguration = AssertUtils.NotNull(chestConfiguration);
    private readonly IContentPackConfiguration _contentPackConfiguration = AssertUtils.NotNull(contentPackConfiguration);
    private readonly IRandomService _randomService = AssertUtils.NotNull(randomService);

    public bool CanOpen(Inventory inventory, ChestId chestId) =>
        _resourceModel.CanTakeResource(inventory, new ChestSet(chestId, 1));

    public ChestDropResult Open(Inventory inventory, ChestId chestId)
    {
        if (!CanOpen(inventory, chestId)) throw new InvalidOperationException("Can't open chest now");

        // Drawn before the chest is taken: a draw that fails must not cost the chest.
        var packId = _chestConfiguration.GetContentPack(chestId);
        var content = new ContentPack(packId, _contentPackConfiguration, _randomService).DropContent();
        _resourceModel.TakeResource(inventory, new ChestSet(chestId, 1));
        // Each drop gets an id of its own, so that drops can be told apart whatever their content.
        return new(chestId, content.Select(item => new ChestDropItem(Guid.NewGuid(), item)));
    }
}
