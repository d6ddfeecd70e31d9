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
}
