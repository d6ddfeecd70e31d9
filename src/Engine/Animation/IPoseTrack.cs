namespace Arena.Engine.Animation;

/// <summary>What a clip shows over time. A track may be sampled by many figures, so it holds no state.</summary>
public interface IPoseTrack
{
    void Sample(float time, Pose into);
}
