namespace Arena.Common.Metagame.Configuration;

public interface IChestConfiguration
{
    ContentPackId GetContentPack(ChestId chestId);
    ChestId GetWelcome(int campaignLevel);
}

public interface IGoldenChestConfiguration
{
    ChestId GetChest(int campaignLevel);
    HeroToken GetOpenPrice(int campaignLevel);
}
