/*
 * Runs a curve over a duration and writes the result to CameraFollow, which only stores it for its
 * readers.
 */
namespace Arena.Game.Cameras;

/// <summary>Zooms the view for a moment, in real time.</summary>
public sealed class CameraZoomController : Component, ICameraZoomController
{
    private Routine? _zoomRoutine;

    /// <summary>Keeps the zoom for whichever camera shows the battle.</summary>
    public required CameraFollow FollowCamera { get; init; }

    public void Zoom(ZoomSettings settings)
    {
        if (settings.Duration <= 0 || settings.ZoomCurve is not { } curve) return;
        // The newest zoom wins. A stopped routine never reaches its reset, but its successor
        // overwrites both values.
        _zoomRoutine?.Stop();
        _zoomRoutine = StartRoutine(ZoomRoutine(settings, curve));
    }

    private IEnumerator ZoomRoutine(ZoomSettings settings, Curve curve)
    {
        FollowCamera.ZoomToPlayer = settings.PlayerInFocus;
        for (var time = 0f; time <= settings.Duration; time += World.Clock.UnscaledDeltaTime)
        {
            // At 0.1 of 0.4 seconds the curve is read at 0.25; a value of 0.5 there and a zoom of
            // -2 give -1.
            FollowCamera.Zoom = curve.At(time / settings.Duration) * settings.Zoom;
            yield return null;
        }

        FollowCamera.Zoom = 0;
        FollowCamera.ZoomToPlayer = false;
    }
}
