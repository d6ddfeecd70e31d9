using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

/// <summary>
/// What follows a won level. Nothing remembers that a chest, a case or a multiplied reward was taken:
/// each call grants again, and the reward screens see to it that it comes once.
/// </summary>
public interface ICampaignService
{
    /// <summary>Moves the campaign on and grants the level's regular reward.</summary>
    void CompleteLevel();

    bool CanAcceptLastChestReward();
    void AcceptLastChestReward();
    ContentItem CollectLastCaseReward(int caseIndex);

    /// <summary>Grants and returns what comes on top of the reward granted before: at 3, twice as much again.</summary>
    Cash MultiplyLastRegularCashReward(int multiplier);
}

public interface ICampaignProgressProvider
{
    CampaignProgress Get();
}

/// <summary>Answers for the level just played.</summary>
public interface ICampaignLevelInfoProvider
{
    bool IsBoss { get; }
    IReadOnlyList<IResource> GetLoot();
}

public interface ICampaignStatsProvider
{
    /// <summary>Levels completed since the application started.</summary>
    int GetLevelInSession();

    void IncrementLevelInSession();
}
