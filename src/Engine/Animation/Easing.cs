namespace Arena.Engine.Animation;

/// <summary>How a pose is reached.</summary>
public enum Easing
{
    Linear,

    /// <summary>Speeds up.</summary>
    In,

    /// <summary>Slows down.</summary>
    Out,
    InOut,

    /// <summary>Nearly there at once.</summary>
    Snap,

    /// <summary>Passes through without stopping. Poses reached so in a row make one smooth way.</summary>
    Flow,
}
