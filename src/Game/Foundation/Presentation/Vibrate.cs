using Arena.Engine.Storage;
using Arena.Game.Foundation.Storage;

namespace Arena.Game.Foundation.Presentation;

public enum VibrateType
{
    Default = 1,
    Peek = 2,
    Pop = 4,
    Cancelled = 8,
    TryAgain = 16,
    Failed = 32,
}

public sealed record VibratePlatformType(VibrateType Android, VibrateType Ios, VibrateType Desktop)
    : PlatformType<VibrateType>(Android, Ios, Desktop);

/// <summary>The player's switch for vibration. The machines that the game runs on have nothing that could vibrate.</summary>
public sealed class Vibrate(IPreferenceStore preferences)
{
    private const string VibroKey = "Vibro";

    public bool Vibro
    {
        get => preferences.GetSwitch(VibroKey);
        set => preferences.SetSwitch(VibroKey, value);
    }

    public void Play(VibrateType type)
    {
    }
}
