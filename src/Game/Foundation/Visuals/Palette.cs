/*
 * Describes the looks that the switchers blend between: a palette holds a time of day, weather,
 * ambient colour, sunlight and material presets. A preset lists property names with their values,
 * so its entries must keep the same order across palettes that are blended into each other.
 */
namespace Arena.Game.Foundation.Visuals;

public enum TimeState
{
    Dawning,
    Morning,
    Day,
    Sunset,
    Evening,
    Night,
}

public enum Weather
{
    None,
    Rain,
}

/// <summary>How a scene looks at one time of day and in one weather.</summary>
public sealed class Palette : AuthoredAsset
{
    public TimeState Time { get; set; }
    public Weather Weather { get; set; }
    public Color Ambient { get; set; } = Color.White;
    public DirectionLightPreset Light { get; set; } = new(new(50, 60, 0), 1, Color.White);
    public MaterialPreset Skybox { get; set; } = MaterialPreset.Empty;
    public MaterialPreset RoadSteam { get; set; } = MaterialPreset.Empty;
    public MaterialPreset CarsFlashlights { get; set; } = MaterialPreset.Empty;
    public MaterialPreset LampFlashlight { get; set; } = MaterialPreset.Empty;
}

/// <param name="LightRotation">Euler angles in degrees.</param>
public readonly record struct DirectionLightPreset(Vector3 LightRotation, float LightIntencity, Color LightColor);

public readonly record struct MaterialColor(string ColorField, Color Color);

public readonly record struct MaterialFloat(string FloatField, float Value);

/// <summary>
/// Equality compares the arrays by reference, so two presets with equal entries in separate arrays
/// differ.
/// </summary>
public sealed record MaterialPreset(MaterialColor[] Colors, MaterialFloat[] Floats)
{
    /// <summary>
    /// One instance shared by all palettes that set nothing else.
    /// </summary>
    public static readonly MaterialPreset Empty = new([], []);
}
