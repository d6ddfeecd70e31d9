using Arena.Engine.Storage;

namespace Arena.Game.Services;

/// <summary>Counts the runs of the game on this computer, this one included.</summary>
public sealed class SessionCounter
{
    private const string CountKey = "SessionCount";

    public SessionCounter(IPreferenceStore preferences)
    {
        Count = preferences.GetInt(CountKey) + 1;
        preferences.SetInt(CountKey, Count);
    }

    public int Count { get; }
    public bool IsFirst => Count == 1;
}
