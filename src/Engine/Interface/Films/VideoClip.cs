using Arena.Engine.Drawing;
using Arena.Engine.Logging;

namespace Arena.Engine.Interface.Films;

/// <summary>A film for the interface. Nothing was recorded: its scene is played anew for every showing, in a world of its own.</summary>
/// <param name="Start">Begins one showing into a target, with a logger for its errors. A clip without it shows nothing.</param>
public sealed record VideoClip(string Name, Func<PictureTarget, ILogger, IFilm>? Start = null);

/// <summary>One showing of a clip.</summary>
public interface IFilm : IDisposable
{
    /// <summary>Lives in the film's own world and draws into the target. Null while that is being set up.</summary>
    Camera? Camera { get; }

    /// <summary>It may be stepped further. A film that could not be set up is over without ever having a camera.</summary>
    bool IsOver { get; }

    /// <summary>Plays a sixtieth of a second.</summary>
    void Step();
}
