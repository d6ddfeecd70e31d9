namespace Arena.Engine.Drawing;

/// <summary>The sun of a world. It shines along its object's forward, and replaces the sun that the place came with.</summary>
public sealed class DirectionalLight : Component, ILateUpdate
{
    public Color Color { get; set; } = Color.White;
    public float Intensity { get; set; } = 1;

    public void LateUpdate(float deltaTime)
    {
        var (sun, sunlight) = (-Transform.Forward, Color.Rgb * Intensity);
        var air = World.Drawing.Atmosphere;
        if (air.Sun != sun || air.Sunlight != sunlight) World.Drawing.Atmosphere = air with { Sun = sun, Sunlight = sunlight };
    }
}
