using static Arena.Common.Metagame.Tests.Expect;
using static Arena.Common.Metagame.Tests.TestConfig;

namespace Arena.Common.Metagame.Tests.Services;

public class ChestServiceTests
{
    private readonly TestGame _game = TestGame.New();

    [Fact]
    public void Drops_wait_also_over_a_restart_and_are_granted_when_taken()
    {
        _game.Grant(new ResourceContent(new ChestSet(Wood, 2)));
        var first = _game.Chests.Open(Wood).DropItems.ToList();
        var second = _game.Chests.Open(Wood).DropItems.ToList();
        Assert.False(_game.Chests.CanOpen(Wood));
        Assert.Equal(2, first.Count);
        Assert.False(first[0].ContentItem.Content.IsMatch(first[1].ContentItem.Content));
        Assert.Equal((100, 0), (_game.Cash, _game.State.Inventory.HeroTokens.Amount));

        var game = _game.Restart();
        Assert.Equal(first.Select(item => item.Id), game.Chests.ConsumeAllDropItems(Wood).Select(item => item.Id));
        Assert.Equal(1, game.State.Inventory.HeroTokens.Amount);

        foreach (var item in second) game.Chests.ConsumeDropItem(Wood, item.Id);
        Assert.Equal(2, game.State.Inventory.HeroTokens.Amount);
        Assert.False(game.Chests.HasNotConsumedDropItems());
        Assert.Empty(game.Chests.ConsumeAllDropItems(Wood));
        AssertFails($"Can't take chest drop item {second[0].Id} from chest Wood", () => game.Chests.ConsumeDropItem(Wood, second[0].Id));
    }

    [Fact]
    public void A_dropped_hero_who_is_hidden_meanwhile_goes_on_waiting()
    {
        _game.Config.Config.ChestSet[0].ContentPackId = new("Titan");
        _game.Grant(new ResourceContent(new ChestSet(Wood, 1)));
        var hero = _game.Chests.Open(Wood).DropItems.First();
        var titan = _game.Config.Config.CharacterSet.Single(hero => hero.Id == Titan);
        titan.IsHidden = true;
        Assert.Throws<InvalidOperationException>(() => _game.Chests.ConsumeDropItem(Wood, hero.Id));
        Assert.DoesNotContain(hero, _game.Chests.ConsumeAllDropItems(Wood));

        titan.IsHidden = false;
        _game.Restart().Chests.ConsumeDropItem(Wood, hero.Id);
    }

    [Fact]
    public void A_draw_that_fails_does_not_cost_the_chest()
    {
        _game.Config.Config.ContentPackSet.Single(pack => pack.Id == new ContentPackId("Random")).DropCountSet[0].Count = 3;
        _game.Grant(new ResourceContent(new ChestSet(Wood, 1)));
        Assert.Throws<InvalidOperationException>(() => _game.Chests.Open(Wood));
        Assert.True(_game.Chests.CanOpen(Wood));
    }

    [Fact]
    public void The_golden_chest_costs_hero_tokens()
    {
        Assert.False(_game.GoldenChests.CanClaimReward());
        AssertFails("The resource can't be taken now", _game.GoldenChests.ClaimReward);

        _game.Grant(new ResourceContent(new HeroToken(4)));
        _game.GoldenChests.ClaimReward();
        Assert.Equal(1, _game.State.Inventory.HeroTokens.Amount);
        Assert.True(_game.Chests.CanOpen(Gold));
    }
}
