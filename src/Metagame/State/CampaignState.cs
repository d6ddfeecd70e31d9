namespace Arena.Common.Metagame.State;

public sealed class CampaignProgressState
{
    /// <summary>The level to play next.</summary>
    public int CurrentLevel { get; set; } = 1;

    public List<IContent> LastCompletedLevelLoot { get; set; } = [];
    public bool IsLastCompletedLevelBoss { get; set; }
    public int CasesMetaGameShownCount { get; set; }
    public int BossCasesMetaGameShownCount { get; set; }
}

public sealed class CampaignStatsState
{
    /// <summary>Levels completed since the application started.</summary>
    public int LevelInSession { get; set; }
}
