using Newtonsoft.Json.Linq;

namespace Arena.Game.Services.Remote;

/// <summary>Settings that can be published to the remote configuration, and filled from it.</summary>
public interface ICloudSettings
{
    JToken Node { get; set; }

    /// <summary>Never throws: a text that does not fit costs a warning.</summary>
    void ParseData(string data, ILogger logger);

    /// <summary>The compact JSON text of <see cref="Node"/>.</summary>
    string GetSettings(ILogger logger);
}
