using Arena.Game.Foundation.Storage;

namespace Arena.Game.Foundation.Settings;

/// <summary>A changed value takes effect at once and is kept for the next run.</summary>
public sealed class DevelopmentSettings(IEncryptedPreferences preferences) : IDevelopmentSettings
{
    public const float DefaultUnitsSpeed = 0.25f;

    private const string UnitSpeedKey = "UnitSpeed";
    private const string CameraSensitivityKey = "CameraSensitivity";

    public float UnitsSpeed
    {
        get;
        set => preferences.SetFloat(UnitSpeedKey, field = value);
    } = preferences.GetFloat(UnitSpeedKey, DefaultUnitsSpeed);

    public float CameraSensitivity
    {
        get;
        set => preferences.SetFloat(CameraSensitivityKey, field = value);
    } = preferences.GetFloat(CameraSensitivityKey, 0.2f);
}
