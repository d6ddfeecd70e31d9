using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

public sealed class GoldenChestConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IGoldenChestConfiguration
{
    public ChestId GetChest(int campaignLevel) => Find(campaignLevel).ChestId;
    public HeroToken GetOpenPrice(int campaignLevel) => Find(campaignLevel).OpenPrice;

    private GoldenChestConfig Find(int campaignLevel) =>
        Config.GoldenChestSet.GetReached(entry => entry.CampaignLevel, campaignLevel);
}
