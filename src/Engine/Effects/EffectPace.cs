using Arena.Engine.Loop;

namespace Arena.Engine.Effects;

/// <summary>How an effect goes with slow motion.</summary>
public enum EffectPace
{
    /// <summary>As slow as the world: dust, splinters, whatever lasts.</summary>
    World,

    /// <summary>Never quite stops and hardly slows: a star that hangs before a face looks like a fault.</summary>
    Lively,

    /// <summary>In real time, also while the game is paused.</summary>
    Real,
}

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
