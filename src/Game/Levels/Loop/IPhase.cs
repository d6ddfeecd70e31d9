namespace Arena.Game.Levels.Loop;

public enum PrepareResponseType
{
    Default,
    UnitsSpawned,
}

/// <summary>A phase may yield it while it prepares, to say what it has done. That takes one frame.</summary>
public readonly record struct PrepareResponse(PrepareResponseType ResponseType);

/// <summary>A part of a level. Phases are played one after the other.</summary>
public interface IPhase
{
    /// <summary>Raised once, when the next phase may begin.</summary>
    event Action? OnComplete;

    /// <summary>Raised for every wave of enemies but the first.</summary>
    event Action? OnNextWave;

    /// <summary>Weight in the level's progress.</summary>
    float ImpactToProgress { get; }

    /// <summary>0 to 1.</summary>
    IReadOnlyReactiveProperty<float> Progress { get; }

    IEnumerator Prepare();
    IEnumerator Clear();
    void Enter();
    void Exit();
}
