using Arena.Common.Metagame.Configuration.Assets;
using Arena.Common.Metagame.Core;
using static Arena.Content.Progress.Grants;

namespace Arena.Content.Progress;

internal static class DailyRewards
{
    public static DailyRewardsConfig Create() => new()
    {
        RefreshTimerAtUtc = TimeSpan.Zero,
        RewardSets =
        [
            Set("Staircase", 100, 150, 200, 300, 400, 600, 1000),
            Set("Rollercoaster", 250, 100, 350, 100, 500, 200, 1200),
            Set("Snowball", 50, 100, 150, 250, 450, 750, 1300),
        ],
    };

    private static DailyRewardSetConfig Set(string id, params int[] cash) =>
        new() { Id = id, Rewards = [.. cash.Select((amount, day) => Item(Coins(amount), day < cash.Length - 1 ? Rarity.Common : Rarity.Epic))] };
}
