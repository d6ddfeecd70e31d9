namespace Arena.Engine.Interface.Clips;

/// <summary>How far a player is in one of its clips, and how fast.</summary>
public sealed class ClipState
{
    internal ClipState(InterfaceClip clip) => Clip = clip;

    public InterfaceClip Clip { get; }
    public float Length => Clip.Length;
    public float Speed { get; set; } = 1;
    public float Time { get; set; }

    /// <summary>0 at the start of the clip, 1 at its end.</summary>
    public float NormalizedTime
    {
        get => Length > 0 ? Time / Length : 0;
        set => Time = value * Length;
    }
}
