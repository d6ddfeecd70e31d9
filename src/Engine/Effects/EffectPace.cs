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
