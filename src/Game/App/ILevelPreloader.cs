namespace Arena.Game.App;

/// <summary>Lets the host prepare what it will draw in the current level.</summary>
public interface ILevelPreloader
{
    /// <summary>Called as soon as the level is known. Works in the background.</summary>
    Task Begin();

    /// <summary>Called behind the fade, which stays until the task has ended. May hold up a frame.</summary>
    Task Finish();

    /// <summary>Called as the battle begins. Must not hold up the frame.</summary>
    void BeginBattle();
}
