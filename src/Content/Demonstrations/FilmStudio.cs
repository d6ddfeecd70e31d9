using Arena.Engine.Interface.Films;
using Arena.Engine.Logging;

namespace Arena.Content.Demonstrations;

/// <summary>
/// Films skills for the interface. Every film that is playing has a training ground to itself, which is set up and cleared in the
/// background and then serves the next one. A ground has its own copy of the content: it shares only what nobody changes with the game.
/// </summary>
public sealed class FilmStudio
{
    /// <summary>No window plays more films at once, and a set takes 3 MB.</summary>
    private const int MostIdleSets = 2;

    /// <summary>Only the jobs touch it, and they run one after the other.</summary>
    private readonly Stack<FilmSet> _idleSets = [];

    private Task _lastJob = Task.CompletedTask;

    /// <summary>A skill that works by itself has nothing to show.</summary>
    public VideoClip ClipOf(SkillDefinition skill) => new(skill.PreviewName, skill.IsPassive
        ? null
        : (target, logger) => new SkillFilm(this, skill, set => set.Begin(skill, target), logger));

    /// <summary>The moment of the skill's film that tells most about it.</summary>
    public FilmPhoto StillOf(SkillDefinition skill, int width, int height) => new(skill.PreviewName, width, height,
        (target, logger) => new SkillFilm(this, skill, set => set.BeginAtClimax(skill, target), logger));

    /// <summary>The result is null when the scene could not be set, or was not wanted any more.</summary>
    internal Task<FilmSet?> SetUp(SkillDefinition skill, Action<FilmSet> begin, ILogger logger, CancellationToken cancellation) =>
        Queue(() =>
    {
        if (cancellation.IsCancellationRequested) return null;
        try
        {
            var set = _idleSets.TryPop(out var idle) ? idle : new(logger);
            begin(set);
            return set;
        }
        catch (Exception error)
        {
            logger.Error($"The film of {skill}", error);
            return null;
        }
    });

    internal void Release(Task<FilmSet?> setUp) => Queue(() =>
    {
        if (setUp.Result is { } set && _idleSets.Count < MostIdleSets) _idleSets.Push(set);
        return null;
    });

    private Task<FilmSet?> Queue(Func<FilmSet?> job)
    {
        var queued = _lastJob.ContinueWith(_ => job(), TaskScheduler.Default);
        _lastJob = queued;
        return queued;
    }
}
