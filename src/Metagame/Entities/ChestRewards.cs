/*
 * Works out which chest, and at what price, goes with the level to be played next. Chests and
 * prices are looked up on each read, so they change as soon as CurrentLevel does. Neither class
 * takes payment or hands out the chest; the only thing written here is the flag that the welcome
 * chest was shown.
 */
namespace Arena.Common.Metagame.Entities;

/// <summary>The chest sold for hero tokens on the current campaign level.</summary>
public sealed class GoldenChest(
    CampaignProgressState campaignProgressState, IGoldenChestConfiguration goldenChestConfiguration)
{
    private readonly CampaignProgressState _campaignProgressState = AssertUtils.NotNull(campaignProgressState);
    private readonly IGoldenChestConfiguration _goldenChestConfiguration = AssertUtils.NotNull(goldenChestConfiguration);

    public HeroToken OpenPrice => _goldenChestConfiguration.GetOpenPrice(_campaignProgressState.CurrentLevel);
    public ChestSet Reward => new(_goldenChestConfiguration.GetChest(_campaignProgressState.CurrentLevel), 1);
}

/// <summary>The chest given for free on the current campaign level.</summary>
public sealed class WelcomeChest(GameState gameState, IChestConfiguration chestConfiguration)
{
    /// <summary>
    /// The whole game state is kept because the shown flag sits on it, beside the campaign
    /// progress.
    /// </summary>
    private readonly GameState _gameState = AssertUtils.NotNull(gameState);
    private readonly IChestConfiguration _chestConfiguration = AssertUtils.NotNull(chestConfiguration);

    public ChestSet Reward => new(_chestConfiguration.GetWelcome(_gameState.CampaignProgress.CurrentLevel), 1);

    /// <summary>
    /// Reading Reward leaves this flag alone; it changes only when set.
    /// </summary>
    public bool IsShown
    {
        get => _gameState.IsWelcomeChestShown;
        set => _gameState.IsWelcomeChestShown = value;
    }
}
