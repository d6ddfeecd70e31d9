/*
 * Trades the opening price of the golden chest for its reward, both worked out from the saved
 * campaign progress and the configuration.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class GoldenChestService(
    IGameStateStorage gameStateStorage, IResourceModel resourceModel, IGoldenChestConfiguration goldenChestConfiguration)
    : IGoldenChestService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly IResourceModel _resourceModel = AssertUtils.NotNull(resourceModel);
    private readonly IGoldenChestConfiguration _goldenChestConfiguration = AssertUtils.NotNull(goldenChestConfiguration);

    public GoldenChest GetGoldenChest() => new(_gameStateStorage.Get().CampaignProgress, _goldenChestConfiguration);

    public bool CanClaimReward() =>
        _resourceModel.CanTakeResource(_gameStateStorage.GetInventory(), GetGoldenChest().OpenPrice);

    public void ClaimReward() => _gameStateStorage.Change(game =>
    {
        var chest = GetGoldenChest();
        // Read before the price is taken, so the payment cannot influence which reward is given.
        var reward = chest.Reward;
        // Taking comes before adding, so if it throws, no reward has been handed out. Both changes
        // share one save.
        _resourceModel.TakeResource(game.Inventory, chest.OpenPrice);
        _resourceModel.AddResource(game.Inventory, reward);
    });
}
