using Arena.Engine.Loop;

namespace Arena.Engine.Effects;

public static class EffectPaces
{
    private const float SpeedWhileStopped = 0.5f;
    private const float SlowestSpeed = 0.8f;

    /// <summary>Seconds of this frame.</summary>
    public static float Pass(this EffectPace pace, Clock clock) => pace switch
    {
        EffectPace.Real => clock.UnscaledDeltaTime,
        EffectPace.Lively when !clock.IsPaused =>
            clock.UnscaledDeltaTime * (clock.TimeScale <= 0 ? SpeedWhileStopped : MathF.Max(clock.TimeScale, SlowestSpeed)),
        _ => clock.DeltaTime,
    };
}
