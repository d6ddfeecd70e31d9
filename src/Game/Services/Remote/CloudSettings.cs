using Newtonsoft.Json.Linq;

namespace Arena.Game.Services.Remote;

/// <summary>Settings whose JSON form is that of their own public fields.</summary>
public class CloudSettings : AbstractCloudSettings
{
    public override JToken Node
    {
        get => GetSettingsNode(this);
        set => SetSettingsNode(this, value);
    }
}

public sealed class LevelCompleteScreenSettings : CloudSettings
{
    public float ShowNexLevelDelay = 3;
}
