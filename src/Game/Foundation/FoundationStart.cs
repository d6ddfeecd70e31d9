namespace Arena.Game.Foundation;

/// <summary>Asks for what has to be there from the first frame on, even if nobody else does.</summary>
public sealed class FoundationStart : IInitializable
{
    public FoundationStart(ISoundsManager sounds, IMusicManager music)
    {
    }

    public void Initialize()
    {
    }
}
