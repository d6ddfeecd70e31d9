namespace Arena.Game.Levels.Loop;

/// <summary>One run of a level.</summary>
public interface ILevelLoop
{
    /// <summary>Raised once, when all phases are complete and there is a listener.</summary>
    event Action? OnComplete;

    /// <summary>Raised when a wave other than the first starts.</summary>
    event Action? OnNextWave;

    /// <summary>0 to 1.</summary>
    IReadOnlyReactiveProperty<float> Progress { get; }

    /// <summary>The real time at which play started, in seconds.</summary>
    double LevelStartTime { get; }

    IEnumerator Prepare();
    IEnumerator Clear();
    void PLay();
}

public sealed class LevelLoop(IReadOnlyList<IPhase> phases, World world) : AbstractLevelLoop(phases, world);
