namespace Arena.Engine.Desktop.Window;

/// <summary>
/// A paused game that nobody touches is a still picture. It is drawn anew only now and then, while the game runs on at its full rate: music
/// and clocks go on, and whatever the player does shows at once.
/// </summary>
public sealed class StillPicture(World world)
{
    /// <summary>By then every menu has opened and every button has come to rest.</summary>
    private const double TimeToSettle = 1.5;

    /// <summary>Another window may have lain over this one.</summary>
    private const double BetweenPictures = 0.25;

    private Vector2 _size;
    private double _movedAt;
    private double _drawnAt;

    /// <summary>To be asked once in a frame.</summary>
    public bool MustBeDrawn()
    {
        var now = world.Clock.UnscaledTime;
        var size = world.Drawing.PictureSize;
        if (!world.Clock.IsPaused || world.Input.IsTouched || size != _size) _movedAt = now;
        _size = size;
        if (now - _movedAt >= TimeToSettle && now - _drawnAt < BetweenPictures) return false;
        _drawnAt = now;
        return true;
    }
}
