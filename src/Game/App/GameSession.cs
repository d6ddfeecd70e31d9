namespace Arena.Game.App;

/// <summary>What the states remember for one run of the application. Nothing of it is saved.</summary>
public sealed class GameSession
{
    /// <summary>The lobby has not been entered yet.</summary>
    public bool IsFirstLoad { get; set; } = true;

    /// <summary>How often the battle state was entered since the last completed level.</summary>
    public int Attempt { get; set; }

    /// <summary>The campaign level that the running battle was begun for. A tester may move the campaign on meanwhile.</summary>
    public int BattleLevel { get; set; }
}
