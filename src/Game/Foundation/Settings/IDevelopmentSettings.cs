namespace Arena.Game.Foundation.Settings;

/// <summary>Values to tune by while playing. Both are added to 1 where they are used.</summary>
public interface IDevelopmentSettings
{
    float UnitsSpeed { get; set; }
    float CameraSensitivity { get; set; }
}
