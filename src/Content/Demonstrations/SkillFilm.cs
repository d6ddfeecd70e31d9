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

    public SkillFilm(FilmStudio studio, SkillDefinition skill, PictureTarget target, ILogger logger)
    {
        _studio = studio;
        _setUp = studio.SetUp(skill, target, logger, _cancellation.Token);
    }

    public Camera? Camera => Set?.Camera;
    public bool IsOver => Set is { IsOver: true };

    private FilmSet? Set => _setUp.IsCompletedSuccessfully ? _setUp.Result : null;

    public void Step() => Set?.Step();

    public void Dispose()
    {
        _cancellation.Cancel();
        _studio.Release(_setUp);
    }
}
