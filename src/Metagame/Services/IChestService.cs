using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public interface IChestService
{
    bool CanOpen(ChestId chestId);

    /// <summary>What drops waits, saved, until it is consumed. Only then is it granted.</summary>
    ChestDropResult Open(ChestId chestId);

    bool HasNotConsumedDropItems();
    IReadOnlyList<ChestDropResult> GetNotConsumedDropItems();
    bool CanConsumeDropItem(ChestId chestId, Guid itemId);
    ChestDropItem ConsumeDropItem(ChestId chestId, Guid itemId);

    /// <summary>Everything out of the chest of this kind that was opened first.</summary>
    IReadOnlyList<ChestDropItem> ConsumeAllDropItems(ChestId chestId);
}

public interface IGoldenChestService
{
    GoldenChest GetGoldenChest();
    bool CanClaimReward();

    /// <summary>Pays for the chest. It lands in the inventory unopened.</summary>
    void ClaimReward();
}

public interface IWelcomeChestService
{
    WelcomeChest GetWelcomeChest();
    void AddWelcomeChest();
    void SetWelcomeChestShown();
}
