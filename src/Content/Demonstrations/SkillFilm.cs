using Arena.Engine.Interface.Films;
using Arena.Engine.Logging;

namespace Arena.Content.Demonstrations;

/// <summary>
/// One showing of a skill's film. Its set belongs to the main thread from the moment it is set up until this is disposed.
/// </summary>
internal sealed class SkillFilm : IFilm
{
    private readonly FilmStudio _studio;
    private readonly CancellationTokenSource _cancellation = new();
    private readonly Task<FilmSet?> _setUp;

    public SkillFilm(FilmStudio studio, SkillDefinition skill, Action<FilmSet> begin, ILogger logger)
    {
        _studio = studio;
        _setUp = studio.SetUp(skill, begin, logger, _cancellation.Token);
    }

    public Camera? Camera => Set?.Camera;
    public bool IsOver => _setUp.IsCompleted && Set is not { IsOver: false };

    private FilmSet? Set => _setUp.IsCompletedSuccessfully ? _setUp.Result : null;

    public void Step() => Set?.Step();

    public void Dispose()
    {
        _cancellation.Cancel();
        _studio.Release(_setUp);
    }
}
