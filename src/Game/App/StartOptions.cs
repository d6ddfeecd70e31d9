namespace Arena.Game.App;

/// <summary>What the host of the game adds to its start.</summary>
public sealed record StartOptions
{
    /// <summary>Called as soon as the saved game is open. The loading screen stays until its task has ended.</summary>
    public Func<Task> Prepare { get; init; } = () => Task.CompletedTask;

    /// <summary>Null where nothing is drawn.</summary>
    public ILevelPreloader? Preloader { get; init; }

    /// <summary>The first battle begins without login popups and lobby.</summary>
    public bool StartsInBattle { get; init; }
}
