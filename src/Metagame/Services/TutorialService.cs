/*
 * Keeps the names of completed tutorial sequences in the saved game, in the order in which they
 * were first completed.
 */
namespace Arena.Common.Metagame.Services;

public sealed class TutorialService(IGameStateStorage gameStateStorage) : ITutorialService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);

    public IReadOnlyList<string> GetCompletedSequences() => _gameStateStorage.Get().TutorialProgress.CompletedSequences;

    public void CompleteSequence(string sequenceName)
    {
        AssertUtils.NotEmpty(sequenceName);
        _gameStateStorage.Change(game =>
        {
            var completed = game.State.TutorialProgress.CompletedSequences;
            // Completing a sequence again adds nothing. The comparison is case-sensitive.
            if (!completed.Contains(sequenceName)) completed.Add(sequenceName);
        });
    }
}
