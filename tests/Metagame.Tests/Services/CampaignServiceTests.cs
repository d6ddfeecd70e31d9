using static Arena.Common.Metagame.Tests.Expect;
using static Arena.Common.Metagame.Tests.TestConfig;

namespace Arena.Common.Metagame.Tests.Services;

public class CampaignServiceTests
{
    private readonly TestGame _game = TestGame.New();

    [Fact]
    public void A_new_game_starts_with_the_start_pack()
    {
        Assert.Equal((1, 100, "Player"), (_game.State.CampaignProgress.CurrentLevel, _game.Cash, _game.State.Player.Nickname));
        Assert.Equal(Lynx, _game.Characters.GetSelected()!.Id);
        Assert.True(_game.Skills.IsObtained(Lynx, Punch));
        Assert.Equal("A", _game.State.CharacterUnlock.UnlockSequence.Id);
        AssertFails("The game is not created", () => new TestGame().Games.Get());
    }

    [Fact]
    public void A_won_level_grants_its_reward_its_loot_and_parts_of_the_next_hero()
    {
        _game.Loot.Add(new HeroToken(2));
        _game.Campaign.CompleteLevel();
        Assert.Equal((2, 200, 2), (_game.State.CampaignProgress.CurrentLevel, _game.Cash, _game.State.Inventory.HeroTokens.Amount));
        Assert.Equal(0, _game.Inventory.GetCharacterParts(Titan).Amount);

        _game.Loot.Clear();
        _game.Campaign.CompleteLevel();
        Assert.Equal(400, _game.Cash);
        Assert.Equal(8, _game.Inventory.GetCharacterParts(Titan).Amount);
        Assert.Equal(3, _game.Saves);
        Assert.Equal(400, _game.Restart().Cash);

        var reward = _game.Progress.Get().LastRegularReward;
        Assert.Equal([(Rarity.Rare, false), (Rarity.Common, true)], reward.Select(item => (item.Rarity, item.IsHide)));
    }

    [Fact]
    public void Before_the_first_won_level_there_is_nothing_to_collect()
    {
        var progress = _game.Progress.Get();
        Assert.Empty(progress.LastRegularReward);
        Assert.Empty(progress.LastCaseReward);
        Assert.True(_game.Campaign.CanAcceptLastChestReward());
        AssertFails("Complete at least one level", _game.Campaign.AcceptLastChestReward);
        Assert.Equal(1, _game.Saves);
    }

    [Fact]
    public void Cases_follow_the_number_of_their_showings_for_each_kind_of_level()
    {
        _game.Campaign.CompleteLevel();
        _game.Campaign.CompleteLevel();
        Assert.Equal(MetaGameType.Skills, _game.Progress.Get().LastMetaGameType);
        _game.IsBoss = true;
        _game.Campaign.CompleteLevel();
        var progress = _game.Progress.Get();
        Assert.Equal((1, 1), (progress.CasesMetaGameShownCount, progress.BossCasesMetaGameShownCount));

        var cash = _game.Cash;
        _game.Campaign.CollectLastCaseReward(0);
        Assert.Equal(cash + 10, _game.Cash);
        Assert.Throws<ArgumentOutOfRangeException>(() => _game.Campaign.CollectLastCaseReward(1));
        Assert.StartsWith("Invalid value of argument",
            Assert.Throws<ArgumentException>(() => _game.Campaign.CollectLastCaseReward(-1)).Message);
    }

    [Fact]
    public void Multiplied_cash_comes_on_top_of_what_was_granted()
    {
        _game.Campaign.CompleteLevel();
        Assert.Equal(200, _game.Campaign.MultiplyLastRegularCashReward(3).Amount);
        Assert.Equal(400, _game.Cash);
    }

    [Fact]
    public void The_reward_chest_is_paid_for()
    {
        _game.Campaign.CompleteLevel();
        _game.Campaign.AcceptLastChestReward();
        Assert.Equal(190, _game.Cash);
        Assert.True(_game.Chests.CanOpen(Wood));
    }
}
