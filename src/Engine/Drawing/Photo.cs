using Arena.Engine.Interface.Films;
using Arena.Engine.Logging;

namespace Arena.Engine.Drawing;

/// <summary>A picture of figures or of a place that is taken when the interface first shows it.</summary>
/// <param name="Name">Photos of one name are the same picture.</param>
public abstract record Photo(string Name, int Width, int Height)
{
    /// <summary>Of the code that sets the scene: another build of it takes the photo anew.</summary>
    public abstract Type Author { get; }

    public Vector2 Size => new(Width, Height);
}

/// <param name="SetScene">Adds what is to be seen, and the camera that sees it, to an empty world.</param>
public sealed record ScenePhoto(string Name, int Width, int Height, Action<SceneObject> SetScene) : Photo(Name, Width, Height)
{
    public override Type Author => SetScene.Method.DeclaringType!;
}

/// <param name="Start">Begins a film whose first frame is the photo, as <see cref="VideoClip.Start"/> does.</param>
public sealed record FilmPhoto(string Name, int Width, int Height, Func<PictureTarget, ILogger, IFilm> Start) : Photo(Name, Width, Height)
{
    public override Type Author => Start.Method.DeclaringType!;
}
