namespace Arena.Engine.Platform;

/// <summary>What the game asks of the player's system.</summary>
public interface IPlatform
{
    /// <summary>Shows a page of the web in the player's browser.</summary>
    void OpenAddress(string address);
}
