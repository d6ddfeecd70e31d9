using Arena.Common.Metagame.Configuration.Assets;
using Arena.Common.Metagame.Tests.Serialization;
using Newtonsoft.Json.Linq;

namespace Arena.Common.Metagame.Tests.Configuration;

public class GameConfigJsonTests
{
    private readonly string _text = Json.Write(new TestConfig().Config);

    [Fact]
    public void The_configuration_survives_its_text()
    {
        var copy = Json.Read<GameConfig>(_text);
        Assert.Equal(_text, Json.Write(copy));

        var offers = new OfferConfiguration(new TestConfig { Config = copy });
        Assert.Equal("Titan", offers.FindByInAppProductId(new("android.titan")));
    }

    [Fact]
    public void Remote_changes_find_the_members_by_these_names()
    {
        var json = JObject.Parse(_text);
        Assert.Equal(
            [
                "Version", "GameSettings", "GameFeatures", "Ad", "RateUs", "AttributionEvents", "Roulette",
                "StartGameContentPackId", "StarterPackOffer", "Campaign", "DailyRewards", "PremiumSubscription",
                "InAppPurchaseSet", "CharacterSet", "ContentPackSet", "ChestSet", "WelcomeChestSet", "GoldenChestSet",
                "OfferSet", "ShopProductSet", "EnemySet", "SkillSet", "CharacterUnlockSequence", "PromoCharacterSet",
                "DefaultCharacterSkinSet",
            ],
            json.Properties().Select(property => property.Name));
        Assert.Equal("10:00:00", (string?)json.SelectToken("DailyRewards.RefreshTimerAtUtc"));
        Assert.Equal("ResourcePrice", (string?)json.SelectToken("CharacterSet[0].Levels[1].LevelUpPrice.$type"));
        Assert.Equal(24, (int?)json.SelectToken("StarterPackOffer.AvailableDurationHours"));
        Assert.Equal("", (string?)json.SelectToken("Ad.MediationAd.SdkKey"));
    }
}
