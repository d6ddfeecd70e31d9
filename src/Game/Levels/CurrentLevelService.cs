/*
 * Forwards to the campaign and level providers and stores nothing itself. CompleteLevel does not
 * call Reset, which alone makes the provider drop its level here.
 */
using Arena.Game.Levels.Schemes;

namespace Arena.Game.Levels;

public sealed class CurrentLevelService(
    ICampaignProgressProvider campaignProgressProvider, ICurrentLevelProvider currentLevelProvider, ICampaignService campaignService)
        : ICurrentLevelService
{
    public Level Current => currentLevelProvider.Level;
    public int LevelNumber => campaignProgressProvider.Get().CurrentLevel;
    public void CompleteLevel() => campaignService.CompleteLevel();
    public void Reset() => currentLevelProvider.Reset();
}
