/*
 * Records which tutorial sequences, known by name, the player has completed.
 */
namespace Arena.Common.Metagame.Services;

public interface ITutorialService
{
    IReadOnlyList<string> GetCompletedSequences();
    void CompleteSequence(string sequenceName);
}
