namespace Arena.Game.Levels.Schemes;

/// <summary>Consecutive levels of one location, for showing the way through it.</summary>
public interface ILocationRangeProvider
{
    /// <param name="currentLevelIndex">Number of a level, from 1.</param>
    /// <param name="resultIndex">Where that level is among those answered.</param>
    IReadOnlyList<LevelStructure> GetLevelsRange(int currentLevelIndex, ref int resultIndex);
}

/// <param name="provider">Knows the order of levels.</param>
/// <param name="addLastLevel">Adds the first level of the next location.</param>
public sealed class SceneProgressRangeProvider(ILevelsStructureProvider provider, bool addLastLevel) : ILocationRangeProvider
{
    private readonly int _firstPassLength = provider.Levels.Count(level => level.OnLoopType != LevelLoopType.RepeatOnly);

    public IReadOnlyList<LevelStructure> GetLevelsRange(int currentLevelIndex, ref int resultIndex)
    {
        var start = currentLevelIndex;
        while (start > 1 && IsSameLocation(start - 1, currentLevelIndex)) start--;
        var end = currentLevelIndex;
        while (MayReach(end + 1, currentLevelIndex) && IsSameLocation(end + 1, currentLevelIndex)) end++;

        resultIndex = currentLevelIndex - start;
        if (addLastLevel) end++;
        return [.. Enumerable.Range(start, end - start + 1).Select(provider.Get)];
    }

    private bool MayReach(int level, int current) =>
        (level <= _firstPassLength || current >= _firstPassLength) && level < current + provider.Levels.Count;

    private bool IsSameLocation(int level, int current) =>
        provider.GetLevelFamily(level) == provider.GetLevelFamily(current) || provider.Get(level).Scene == provider.Get(current).Scene;
}
