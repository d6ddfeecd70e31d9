/*
 * Supplies the string keys that name badge counters: fixed ones as constants, and one per hero
 * made by appending a suffix to the id.
 */
namespace Arena.Game.Services;

public static class VisualNotificationsList
{
    public const string AvailableCharacterSkillsUpgrades = "TotalAvailableCharacterSkillsUpgrades";
    public const string DailyRewardReset = "DailyRewardReset";
    public const string SubscriptionDailyRewardUpdate = "SubscriptionDailyRewardUpdate";

    /// <summary>The skills that one hero can learn now.</summary>
    public static string SkillsOf(string? characterId) => characterId + "_skills";
}
