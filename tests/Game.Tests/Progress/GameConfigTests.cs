/*
 * Checks how the authored game configuration is copied, patched from remote JSON and validated
 * before the game uses it. A test puts the patch into TestMeta.Transformation, which TestMeta
 * serves as a remote value, and then resolves a provider, which makes the game load its
 * configuration. The patch has to be set before that first request, because the provider goes on
 * handing out the same object. A refused patch shows in two places: the version stays "test", and
 * the log holds exactly one error.
 */
using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Tests;
using Arena.Game.Progress;

namespace Arena.Game.Tests.Progress;

public class GameConfigTests
{
    private readonly TestMeta _meta = new();

    [Fact]
    public void The_game_works_on_a_copy_of_what_was_authored()
    {
        var config = _meta.Get<IGameConfigProvider>().Get();
        // The game gets its own object, so patching it cannot alter the authored one. Later
        // requests return that same copy.
        Assert.NotSame(_meta.Config, config);
        Assert.Same(config, _meta.Get<IGameConfigProvider>().Get());

        var serializer = _meta.Get<IDataSerializer>();
        // The copy is another object, so the two are compared by their serialized text.
        Assert.Equal(serializer.Serialize(_meta.Config), serializer.Serialize(config));
    }

    [Fact]
    public void A_patch_from_afar_changes_only_what_it_names()
    {
        // The patch names a nested number and a list but nothing about characters, so the top
        // level of Lynx must still be 3 below.
        _meta.Transformation = """{"Version":"2026-03-01T10:00:00Z","GameSettings":{"SlowMotionDuration":2},"RateUs":{"Levels":[5]}}""";

        Assert.Equal("2026-03-01T10:00:00Z", _meta.Get<IGameConfigVersionProvider>().GetVersion());
        Assert.Equal(2, _meta.Get<IGameSettingsConfiguration>().SlowMotionDuration);
        Assert.Equal([5], _meta.Get<IGameConfigProvider>().Get().RateUs.Levels);
        Assert.Equal(3, _meta.Get<ICharacterConfiguration>().GetMaxLevel(TestConfig.Lynx));
        // The authored configuration keeps its own version, so the patch went into the copy only.
        Assert.Equal("test", _meta.Config.Version);
    }

    /// <summary>
    /// The cases run from text that is no JSON, through nulls, emptied sets and ids that lead
    /// nowhere, to repeated entries and a negative duration. A set can be patched by an array or by
    /// an object whose names pick entries by id, as {"Lynx":{...}} does. Most patches also carry a
    /// valid Version "2", so finding "test" afterwards shows that the good part was dropped along
    /// with the bad one.
    /// </summary>
    [Theory]
    [InlineData("""{"Version": }""")]
    [InlineData("""{"Version":"2"} }""")]
    [InlineData("""{"Version":"2","Campaign":null}""")]
    [InlineData("""{"Version":"2","Campaign":{"RegularRewardSet":null}}""")]
    [InlineData("""{"Version":"2","OfferSet":[null]}""")]
    [InlineData("""{"Version":"2","CharacterUnlockSequence":{"Sequence":[null]}}""")]
    [InlineData("""{"Version":"2","Campaign":{"RegularRewardSet":[]}}""")]
    [InlineData("""{"Version":"2","Campaign":{"MetaGameTypeSet":[]}}""")]
    [InlineData("""{"Version":"2","StartGameContentPackId":"Misspelt"}""")]
    [InlineData("""{"Version":"2","CharacterSet":{"Lynx":{"IsHidden":true},"Titan":{"IsHidden":true}}}""")]
    [InlineData("""{"Version":"2","CharacterSet":{"Lynx":{"Levels":[]}}}""")]
    [InlineData("""{"Version":"2","SkillSet":{"Kick":{"Levels":[]}}}""")]
    [InlineData("""{"Version":"2","SkillSet":{"Spin":{"UnlockSkills":["Punch"]}}}""")]
    [InlineData("""{"Version":"2","EnemySet":[]}""")]
    [InlineData("""{"Version":"2","PromoCharacterSet":[{"CampaignLevel":2,"OfferId":"Titan"},{"CampaignLevel":2,"OfferId":"Titan"}]}""")]
    [InlineData("""{"Version":"2","ContentPackSet":{"Coins":{"Id":"Titan"}}}""")]
    [InlineData("""{"Version":"2","InAppPurchaseSet":{"coins":{"Id":"titan"}}}""")]
    [InlineData("""{"Version":"2","CharacterUnlockSequence":{"Sequence":[{"CharacterId":"Titan"},{"CharacterId":"Titan"}]}}""")]
    [InlineData("""{"Version":"2","DailyRewards":{"RewardSets":[{"Id":"Week","Rewards":[]},{"Id":"Week","Rewards":[]}]}}""")]
    [InlineData("""{"Version":"2","StarterPackOffer":{"AvailableDurationHours":-1}}""")]
    public void A_broken_patch_leaves_everything_as_it_was(string patch)
    {
        _meta.Transformation = patch;

        // TestMeta is built before the patch is set, so the patch is read during this call. The
        // log can be checked only afterwards.
        Assert.Equal("test", _meta.Get<IGameConfigVersionProvider>().GetVersion());
        // The single error quotes the whole patch, so the log is enough to find what was sent.
        Assert.Contains(patch, Assert.Single(_meta.Log.Errors));
    }

    /// <summary>
    /// Each reason names the place by its path, with indexes from 0, or by the id of the entry. A
    /// price is asked for at every level but the highest: with Lynx at levels 1 and 2, only level 1
    /// is reported. A speed of 1e9 is refused as a number and as text alike, and NaN, which
    /// compares false with any bound, gets the same message.
    /// </summary>
    [Theory]
    [InlineData("""{"CharacterSet":{"Lynx":{"Levels":[{"Level":1},{"Level":2}]}}}""", "CharacterSet[0].Levels[0] has no Stats")]
    [InlineData("""{"CharacterSet":{"Lynx":{"Levels":[{"Level":1,"Stats":[]},{"Level":2,"Stats":[]}]}}}""", "Lynx has no price at level 1")]
    [InlineData("""{"SkillSet":{"Kick":{"Levels":[{"Level":0},{"Level":1}]}}}""", "Kick has no price at level 0")]
    [InlineData("""{"EnemySet":[""]}""", "EnemySet[0] is empty")]
    [InlineData("""{"EnemySet":[{"Units":["Thug"]}]}""", "EnemySet[0] has no StatSet")]
    [InlineData("""{"Campaign":{"RegularRewardSet":[{"Rewards":[{}]}]}}""", "RegularRewardSet[0].Rewards[0] has no Content")]
    [InlineData("""{"OfferSet":[{"Id":"New","Price":{"$type":"InAppPurchasePrice"}}]}""", "OfferSet[0] has no ContentPackId")]
    [InlineData("""{"OfferSet":{"Coins":{"IsConstant":false}}}""", "Coins is in the shop, but not constant")]
    [InlineData("""{"DailyRewards":{"RefreshTimerAtUtc":"-05:00:00"}}""", "at -05:00:00: it is no time of day")]
    [InlineData("""{"Roulette":{"Speed":1e9}}""", "Roulette.Speed must lie between 0 and 100.")]
    [InlineData("""{"Roulette":{"Speed":"1e9"}}""", "Roulette.Speed must lie between 0 and 100.")]
    [InlineData("""{"Roulette":{"Speed":NaN}}""", "Roulette.Speed must lie between 0 and 100.")]
    public void What_is_left_out_or_endless_is_refused_in_plain_words(string patch, string reason)
    {
        _meta.Transformation = patch;

        Assert.Equal("test", _meta.Get<IGameConfigVersionProvider>().GetVersion());
        // Only the end of the message is compared, because other text comes before the reason.
        Assert.EndsWith(reason, Assert.Single(_meta.Log.Errors));
    }

    /// <summary>
    /// Nobody draws from a pack that gives everything, a skill may have neither film nor still, and the highest level leads nowhere.
    /// </summary>
    [Fact]
    public void What_nobody_asks_for_may_be_left_out()
    {
        // Stats is an empty array here because leaving it out is refused, as the case "has no
        // Stats" shows. Level 1 is the only level of Lynx and so the highest, which is why it
        // needs no price. The same holds for the second level of Punch.
        _meta.Transformation = """
            {
              "Version": "2",
              "ContentPackSet": [
                { "Id": "Start", "DropAll": true, "DropSet": [{ "ContentDrop": [{ "Content": { "$type": "NoAdsContent" } }] }] }
              ],
              "SkillSet": [
                {
                  "Id": "Punch", "CharacterId": "Lynx", "UnlockSkills": [], "ComboSequence": [],
                  "Levels": [{ "LevelUpPrice": { "$type": "ResourcePrice", "Resources": [] } }, { "Level": 1 }]
                }
              ],
              "CharacterSet": { "Lynx": { "Levels": [{ "Level": 1, "Stats": [] }] } }
            }
            """;

        Assert.Equal("2", _meta.Get<IGameConfigVersionProvider>().GetVersion());
        Assert.Empty(_meta.Log.Errors);
    }

    /// <summary>
    /// One case names a framework class outright, the other hides it as the argument of a generic
    /// type name. In both the reward must remain a ResourceContent, so the $type text does not
    /// decide by itself which class is created.
    /// </summary>
    [Theory]
    [InlineData("""{"PremiumSubscription":{"DailyReward":{"Content":{"$type":"System.IO.FileInfo, System.Private.CoreLib"}}}}""")]
    [InlineData("""{"PremiumSubscription":{"DailyReward":{"Content":{"$type":"EntityId`1[[System.IO.FileInfo]]"}}}}""")]
    public void A_patch_cannot_choose_types(string patch)
    {
        _meta.Transformation = patch;
        Assert.IsType<ResourceContent>(_meta.Get<IPremiumSubscriptionConfiguration>().DailyReward!.Content);
    }
}
