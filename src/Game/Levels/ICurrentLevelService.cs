using Arena.Game.Levels.Schemes;

namespace Arena.Game.Levels;

/// <summary>The level to be played next.</summary>
public interface ICurrentLevelService
{
    /// <summary>Stays the same until <see cref="Reset"/>.</summary>
    Level Current { get; }

    /// <summary>Counted from 1. Goes on as soon as a level is completed.</summary>
    int LevelNumber { get; }

    void CompleteLevel();
    void Reset();
}
