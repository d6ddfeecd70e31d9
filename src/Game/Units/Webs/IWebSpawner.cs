namespace Arena.Game.Units.Webs;

/// <summary>Makes web lines and clears them away.</summary>
public interface IWebSpawner
{
    /// <summary>A new line that waits to be shot.</summary>
    IWebRenderer Spawn();

    void Destroy(IWebRenderer web);

    /// <summary>The webs raise no events.</summary>
    void ClearAll();
}
