/*
 * Drives the clock's time scale from a routine that runs along a curve for a set duration. Both
 * public methods go through Start, which turns a request away while another routine runs. SlowDown
 * writes the scale frame by frame, and EndSlowMotion puts back a final one, also when the
 * component is disabled midway.
 */
using Arena.Engine.Loop;

namespace Arena.Game.Cameras;

/// <summary>Slows the whole game down for some real time. A pause stops that time too.</summary>
public sealed class CamSlowMotionDelay : Component, ICamSlowMotionDelay
{
    private const float SlowestScale = 0.01f;

    private Routine? _slowRoutine;
    private bool _isSlow;
    private GameSettings? _settings;

    public float SlowMotionTimeScale { get; set; } = 0.2f;

    private Clock Clock => World.Clock;

    public void Construct(GameSettings? settings = null) => _settings = settings;

    public void StartSlowMotion(SlowMotionSettings settings)
    {
        if (settings.ScaleCurve is { } curve) Start(settings.Duration, curve, endScale: 1);
    }

    public void StartSlowMotionDelay(float duration) =>
        Start(duration, Curve.Constant(SlowMotionTimeScale), endScale: _settings?.TimeScale ?? 1);

    protected override void OnDisabled()
    {
        _slowRoutine?.Stop();
        if (_isSlow) EndSlowMotion(1);
    }

    private void Start(float duration, Curve scale, float endScale)
    {
        // SlowDown divides by the duration, so only a positive one may pass.
        if (duration <= 0 || !IsRunning || _slowRoutine is { IsRunning: true }) return;
        _isSlow = true;
        _slowRoutine = StartRoutine(SlowDown(duration, scale, endScale));
    }

    private IEnumerator SlowDown(float duration, Curve scale, float endScale)
    {
        // Counted in unscaled time, as scaled time would stretch the effect by its own slowness.
        // At 0.25 of 0.5 seconds the curve is read at 0.5.
        for (var time = 0f; time <= duration; time += Clock.IsPaused ? 0 : Clock.UnscaledDeltaTime)
        {
            if (!Clock.IsPaused) Clock.TimeScale = Math.Clamp(scale.At(time / duration), SlowestScale, 1);
            yield return null;
        }

        EndSlowMotion(endScale);
    }

    private void EndSlowMotion(float timeScale)
    {
        _isSlow = false;
        Clock.TimeScale = timeScale;
    }
}
