/*
 * Measures the frame rate between StartTracking and StopTracking by adding up the current rate on
 * every tick.
 */
namespace Arena.Game.Services.Reporting;

/// <summary>Both are 0 when no frame was tracked.</summary>
public readonly record struct PerformanceTrackingData(int AverageFps, float SlowFrameRatio);

/// <summary>Tells how smoothly a level ran.</summary>
public interface IPerformanceTrackingMonitor
{
    void StartTracking();

    /// <summary>Returns the same figures again until tracking starts anew.</summary>
    PerformanceTrackingData StopTracking();
}

public sealed class PerformanceTrackingMonitor(IFrameRateMonitor frameRate) : IPerformanceTrackingMonitor, ITickable
{
    /// <summary>
    /// Exactly 30 is not slow. The fraction is dropped before comparing, so 29.99 counts as 29 and
    /// is slow.
    /// </summary>
    private const int SlowBelow = 30;

    private bool _isTrackingStarted;
    private int _framesCount;
    private int _slowCount;
    /// <summary>
    /// A long, so that a long level can't overflow it.
    /// </summary>
    private long _sum;

    public void StartTracking() => (_isTrackingStarted, _framesCount, _slowCount, _sum) = (true, 0, 0, 0);

    /// <summary>
    /// Averages the rates, not the frame durations, and drops the fraction: 60, 60 and 29 give 149
    /// / 3 = 49 and a slow ratio of 1/3.
    /// </summary>
    public PerformanceTrackingData StopTracking()
    {
        _isTrackingStarted = false;
        return _framesCount == 0 ? default : new((int)(_sum / _framesCount), _slowCount / (float)_framesCount);
    }

    public void Tick()
    {
        if (!_isTrackingStarted) return;
        var fps = (int)frameRate.Current;
        _framesCount++;
        _sum += fps;
        if (fps < SlowBelow) _slowCount++;
    }
}
