namespace Arena.Engine.Scenery;

/// <summary>A camera that shows the hero at his best, and where he stands for it.</summary>
public readonly record struct Viewpoint(Vector3 Eye, Vector3 Target, float FieldOfView, Vector3 Hero, float HeroBearing)
{
    private const float Distance = 4.5f;
    private const float EyeHeight = 0.95f;
    private const float TargetHeight = 1.07f;

    /// <summary>The hero fills the picture from head to foot and turns slightly away from the camera.</summary>
    /// <param name="bearing">Where the camera looks, in degrees.</param>
    public static Viewpoint Portrait(float x, float z, float bearing)
    {
        var hero = new Vector3(x, 0, z);
        var eye = hero - Angles.DirectionOf(bearing) * Distance + new Vector3(0, EyeHeight, 0);
        return new(eye, hero + new Vector3(0, TargetHeight, 0), 40, hero, bearing + 190);
    }
}
