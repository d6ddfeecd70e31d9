namespace Arena.Game.Services;

/// <summary>Tells how the game is played.</summary>
public interface IAnalytics
{
    void CharacterUnlock(string characterId, string? unlockSequenceId);
}
