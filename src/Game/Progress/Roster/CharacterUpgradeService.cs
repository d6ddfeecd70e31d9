/*
 * Unlocks the next hero and tells listeners how it went through one event. UnlockNextCharacter
 * reads the pending unlock, has the character service carry it out, reports it to analytics and
 * raises the event, while an exception in those later steps is logged and becomes a Failed
 * response.
 */
namespace Arena.Game.Progress.Roster;

public interface ICharacterUpgradeService
{
    event Action<CharacterUpgradeResponse>? OnNextCharacterUnlocked;

    /// <summary>Never fails: the event tells how it went.</summary>
    void UnlockNextCharacter();
}

public sealed class CharacterUpgradeResponse
{
    public CharacterId? CharacterId { get; set; }
    public UpgradeState State { get; set; }
    /// <summary>
    /// Counts only when State is Failed: a success leaves it at its default, which reads as
    /// Unexpected (0).
    /// </summary>
    public UpgradeFailCode FailCode { get; set; }
}

public enum UpgradeState
{
    Success = 0,
    Failed = 1,
}

public enum UpgradeFailCode
{
    Unexpected = 0,
    NotEnoughResources = 1,
    AlreadyMaxLevel = 2,
}

public sealed class CharacterUpgradeService(
    ICharacterUnlockProvider characterUnlockProvider,
    ICharacterService characterService,
    ILogger logger,
    IAnalytics analytics) : ICharacterUpgradeService
{
    public event Action<CharacterUpgradeResponse>? OnNextCharacterUnlocked;

    public void UnlockNextCharacter()
    {
        // Read before UnlockNext, so that analytics and either response name the hero and sequence
        // as they stood before the unlock.
        var unlock = characterUnlockProvider.Get();
        var next = unlock.NextCharacter;
        try
        {
            characterService.UnlockNext();
            analytics.CharacterUnlock(next!.ToString()!, unlock.UnlockSequenceId);
            OnNextCharacterUnlocked?.Invoke(new() { CharacterId = next, State = UpgradeState.Success });
        }
        catch (Exception error)
        {
            logger.Error($"Unlocking {next}", error);
            OnNextCharacterUnlocked?.Invoke(
                new() { CharacterId = next, State = UpgradeState.Failed, FailCode = UpgradeFailCode.Unexpected });
        }
    }
}
