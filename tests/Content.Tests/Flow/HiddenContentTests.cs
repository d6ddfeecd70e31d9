using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Services;
using Arena.Game.App.States;

namespace Arena.Content.Tests.Flow;

public class HiddenContentTests
{
    /// <summary>The levels are those whose trials, offers and rewards name what is missing.</summary>
    [Theory]
    [InlineData(2, """{ "SkillSet": { "LynxEvasion": { "IsHidden": true }, "LynxZipKick": { "IsHidden": true } } }""")]
    [InlineData(4, """{ "SkillSet": { "LynxCatastrophe": { "IsHidden": true } } }""")]
    [InlineData(7, """{ "SkillSet": { "VanguardLastStand": { "IsHidden": true } } }""")]
    [InlineData(2, """{ "CharacterSet": { "Lynx": { "IsHidden": true } } }""")]
    [InlineData(7, """{ "CharacterSet": { "Jester": { "IsHidden": true }, "Vanguard": { "IsHidden": true } } }""")]
    [InlineData(4, """{ "StarterPackOffer": { "Offer": "" }, "PremiumSubscription": { "PurchaseId": "" } }""")]
    [InlineData(6, """{ "GameFeatures": { "IsRouletteEnabled": false } }""")]
    [InlineData(10, """{ "OfferSet": [] }""")]
    [InlineData(7, """{ "OfferSet": [], "InAppPurchaseSet": [] }""")]
    public void Whatever_is_hidden_the_game_starts_and_a_won_level_leads_back_to_the_lobby(int level, string patch)
    {
        var flow = new FlowFixture(level, game => FlowFixture.Patch(game, patch));

        flow.Fight().Win();
        flow.SkipTo<GamePreparedState>().Step(1);

        Assert.Equal((level + 1, false), (flow.Level, flow.World.Loop.HasQuit));
        Assert.Empty(flow.Log.Errors);
    }

    [Fact]
    public void A_hero_who_was_hidden_for_a_while_comes_back_with_his_skills()
    {
        var preferences = new MemoryStore();
        var flow = new FlowFixture(level: 3, preferences: preferences).SkipTo<GamePreparedState>();
        flow.Get<IInventoryService>().AddCash(new(100_000));
        flow.Get<ISkillService>().Obtain(LynxHero.Id, ReelIn.Id);

        const string patch = """{ "CharacterSet": { "Lynx": { "IsHidden": true } }, "SkillSet": { "LynxReelIn": { "IsHidden": true } } }""";
        var without = new FlowFixture(level: 3, game => FlowFixture.Patch(game, patch), preferences);
        without.Fight().Win();
        without.SkipTo<GamePreparedState>();
        Assert.DoesNotContain(without.Get<ICharacterProvider>().GetObtained(), hero => hero.Id == LynxHero.Id);

        var again = new FlowFixture(level: 4, preferences: preferences).SkipTo<GamePreparedState>();
        Assert.True(again.Get<ISkillService>().IsObtained(LynxHero.Id, ReelIn.Id));
        Assert.Equal(4, again.Level);
        Assert.Empty(without.Log.Errors.Concat(again.Log.Errors));
    }

    [Fact]
    public void Whoever_begins_while_the_first_hero_is_hidden_gets_him_with_his_skill_once_he_is_back()
    {
        var preferences = new MemoryStore();
        const string patch = """{ "CharacterSet": { "Lynx": { "IsHidden": true } } }""";
        var without = new FlowFixture(setUp: game => FlowFixture.Patch(game, patch), preferences: preferences).SkipTo<GameLoopState>();
        var standIn = without.Get<ICharacterService>().GetSelected()!.Id;

        var again = new FlowFixture(preferences: preferences).SkipTo<GameLoopState>();
        Assert.Equal([standIn, LynxHero.Id], again.Get<ICharacterProvider>().GetObtained().Select(hero => hero.Id));
        Assert.True(again.Get<ISkillService>().IsObtained(LynxHero.Id, ZipKick.Id));
        Assert.Empty(without.Log.Errors.Concat(again.Log.Errors));
    }

    [Fact]
    public void Nothing_of_a_hidden_hero_is_lent_sold_or_given()
    {
        var set = new GameSet(typeof(HiddenContentTests).Assembly);
        var config = set.Settings.GameConfig;
        var container = new ArenaGame(ArenaGame.CreateWorld(1, new MemoryLogger()), new MemoryStore(), set).Container;
        Assert.All(HeroList.All, hero =>
        {
            Assert.Contains($"{hero.Id}", NamesGiven());
            container.Resolve<IGameConfigProvider>().Get().CharacterSet.Single(other => other.Id == hero.Id).IsHidden = true;
            Assert.DoesNotContain(NamesGiven(), name => name.StartsWith($"{hero.Id}"));
        });

        List<string> NamesGiven()
        {
            var (campaign, packs) = (container.Resolve<ICampaignConfiguration>(), container.Resolve<IContentPackConfiguration>());
            var contents = config.ContentPackSet.SelectMany(pack => packs.GetContentDrop(pack.Id)).Select(entry => entry.Drop.Content)
                .Concat(Enumerable.Range(1, 100).SelectMany(campaign.GetRegularReward).Select(item => item.Content));
            return
            [
                .. contents.Select(content => content switch
                {
                    CharacterContent hero => $"{hero.CharacterId}",
                    SkillContent skill => $"{skill.SkillId}",
                    ResourceContent { Resource: CharacterShards shards } => $"{shards.CharacterId}",
                    _ => "",
                }),
                .. Enumerable.Range(1, 100).SelectMany(campaign.GetSkillsForTrying).Select(skill => $"{skill}"),
            ];
        }
    }
}
