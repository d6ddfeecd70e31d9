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
}
