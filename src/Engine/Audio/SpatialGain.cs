namespace Arena.Engine.Audio;

/// <summary>How loud a sound reaches each ear, and how much its pitch is bent.</summary>
public readonly record struct SpatialGain(float Left, float Right, float Pitch)
{
    public static readonly SpatialGain Plain = new(1, 1, 1);
}
