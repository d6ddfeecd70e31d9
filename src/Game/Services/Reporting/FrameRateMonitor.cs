namespace Arena.Game.Services.Reporting;

/// <summary>Frames a second: of the last frame, and over the last few seconds. All are 0 before the first frame.</summary>
public interface IFrameRateMonitor
{
    float Current { get; }
    float Average { get; }
    float Min { get; }
    float Max { get; }
}

public sealed class FrameRateMonitor(World world) : IFrameRateMonitor, ITickable
{
    private const float LongestStall = 10;

    private readonly float[] _durations = new float[300];
    private double _lastTick = world.Clock.RealTime;
    private int _next;
    private int _count;

    public float Current { get; private set; }
    public float Average => _count == 0 ? 0 : RateOf(Recent.Average());
    public float Min => _count == 0 ? 0 : RateOf(Recent.Max());
    public float Max => _count == 0 ? 0 : RateOf(Recent.Min());

    private ArraySegment<float> Recent => new(_durations, 0, _count);

    public void Tick()
    {
        var (duration, now) = (world.Clock.UnscaledDeltaTime, world.Clock.RealTime);
        var real = (float)(now - _lastTick);
        _lastTick = now;
        if (duration <= 0) return;

        // The clock's frames are evened out, but a stall reaches it cut short. After still longer the window was minimised.
        if (real > 2 * duration && real < LongestStall) duration = real;
        Current = RateOf(duration);
        _durations[_next] = duration;
        _next = (_next + 1) % _durations.Length;
        _count = Math.Min(_count + 1, _durations.Length);
    }

    // Readers drop the fraction, and 1 / (1 / 60f) is a little less than 60.
    private static float RateOf(float duration) => MathF.Round(1 / duration, 2);
}
