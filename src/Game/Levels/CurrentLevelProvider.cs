using Arena.Game.Levels.Schemes;

namespace Arena.Game.Levels;

public interface ICurrentLevelProvider
{
    /// <summary>Generated when it is first asked for, then kept.</summary>
    Level Level { get; }

    void Reset();
}

/// <summary>Lobby, battle and rewards all speak of the same level, although its scheme was drawn by chance.</summary>
public sealed class CurrentLevelProvider(
    ILevelsGenerator levelsGenerator, LevelsGeneratorConfig levelsGeneratorConfig, ICampaignProgressProvider campaignProgressProvider)
    : ICurrentLevelProvider, ICampaignLevelInfoProvider
{
    private Level? _generatedLevel;

    public Level Level => _generatedLevel ??= Generate();
    public bool IsBoss => Level.BossLevel;

    public void Reset() => _generatedLevel = null;

    public IReadOnlyList<IResource> GetLoot() =>
        [.. Level.Scheme.UnitLootSet.Where(resource => resource is not HeroToken).Select(resource => resource.Clone())];

    private Level Generate()
    {
        if (levelsGeneratorConfig.Levels.EnableDebug) levelsGenerator.ResetStoredLevel();
        return levelsGenerator.Generate(campaignProgressProvider.Get().CurrentLevel);
    }
}
