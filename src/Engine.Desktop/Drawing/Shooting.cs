using Arena.Engine.Interface.Films;
using Arena.Engine.Logging;
using Arena.Engine.Scenery;
using Arena.Engine.Scenes;

namespace Arena.Engine.Desktop.Drawing;

/// <summary>The scene of a photo that has not been taken yet.</summary>
internal sealed class Shooting : IDisposable
{
    private readonly World? _world;
    private readonly IFilm? _film;

    public Shooting(Photo photo, PictureTarget target, ILogger logger)
    {
        (Photo, Target) = (photo, target);
        if (photo is FilmPhoto filmed) _film = filmed.Start(target, logger);
        if (photo is not ScenePhoto posed) return;
        _world = new(new() { Logger = logger });
        new Template(photo.Name, posed.SetScene).Spawn(_world, Vector3.Zero);
    }

    public Photo Photo { get; }
    public PictureTarget Target { get; }

    /// <summary>Its picture lies on the graphics card.</summary>
    public bool IsDrawn { get; set; }

    public bool HasFailed =>
        _film is { IsOver: true, Camera: null } || _world?.Drawing.Of<PlaceRenderer>() is [.., PlaceRenderer { HasFailed: true }];

    /// <summary>Call it once a frame. Returns the world to draw, or null while that is being set up.</summary>
    public World? Advance()
    {
        if (_world is null) return _film!.Camera?.World;
        _world.Loop.StepFrames(1);
        _world.Drawing.Cameras[0].Target = Target;
        return _world;
    }

    public void Dispose() => _film?.Dispose();
}
