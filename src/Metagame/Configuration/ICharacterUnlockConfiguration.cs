namespace Arena.Common.Metagame.Configuration;

public interface ICharacterUnlockConfiguration
{
    /// <summary>A copy for the saved game to keep.</summary>
    CharacterUnlockSequenceState GetUnlockSequence();
}
