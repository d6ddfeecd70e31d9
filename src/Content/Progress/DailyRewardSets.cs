using static Arena.Content.Progress.Grants;

namespace Arena.Content.Progress;

/// <summary>All of a set can be had in one day, each reward for watching something. So a day is worth a few levels and no more.</summary>
internal static class DailyRewardSets
{
    public static DailyRewardsConfig Create() => new()
    {
        RefreshTimerAtUtc = TimeSpan.Zero,
        RewardSets =
        [
            Set("Staircase", 40, 60, 80, 100, 140, 180, 400),
            Set("Rollercoaster", 100, 40, 140, 60, 180, 80, 400),
            Set("Snowball", 20, 40, 60, 100, 160, 220, 400),
        ],
    };

    private static DailyRewardSetConfig Set(string id, params int[] cash) =>
        new()
        {
            Id = id,
            Rewards = [.. cash.Select((amount, step) => Item(Coins(amount), step < cash.Length - 1 ? Rarity.Common : Rarity.Epic))]
        };
}
