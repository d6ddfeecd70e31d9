namespace Arena.Content.Tests.Progress;

public class EconomyTests
{
    private const int Levels = 60, LongestWait = 3;

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    [InlineData(false, true)]
    public void There_is_always_something_to_buy_soon_and_never_all(bool buysCheapFirst, bool takesEveryBonus)
    {
        var player = new Shopper(buysCheapFirst, takesEveryBonus);
        var wait = 0;
        for (var level = 1; level <= Levels; level++)
        {
            player.WinLevel();
            Assert.True(player.Cash < player.PriceOfAllOnOffer, $"After level {level} {player}. He can buy all of it: make some dearer.");
            wait = player.Shop() ? 0 : wait + 1;
            Assert.True(wait < LongestWait, $"After level {level} {player}. He has bought nothing for {wait} levels: make some cheaper.");
        }

        Assert.Equal(HeroList.All.Count, player.Heroes.Count);
        Assert.True(player.Skills >= player.AllSkills / 2 && player.Skills < player.AllSkills,
            $"After {Levels} levels the player knows {player.Skills} of {player.AllSkills} skills. Prices should allow half, but not all.");
    }
}
