namespace Arena.Common.Metagame.Configuration;

public sealed class ChestConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IChestConfiguration
{
    public ContentPackId GetContentPack(ChestId chestId)
    {
        AssertUtils.NotEmpty(chestId);
        return Config.ChestSet.GetSingle(chest => chest.Id == chestId, "with id", chestId).ContentPackId;
    }

    public ChestId GetWelcome(int campaignLevel) =>
        Config.WelcomeChestSet.GetReached(entry => entry.CampaignLevel, campaignLevel).ChestId;
}
