using Arena.Engine.Storage;
using Newtonsoft.Json;

namespace Arena.Game.Services.Local;

/// <summary>One JSON line for each event, in a file of the data folder. Nothing leaves the computer.</summary>
public sealed class EventLog(IDataFolder folder, World world)
{
    public const string FileName = "events.jsonl";

    private const int SizeLimit = 1 << 20;

    private static readonly JsonSerializerSettings WithoutNulls = new() { NullValueHandling = NullValueHandling.Ignore };

    public void Write(string service, string name, object parameters)
    {
        var line = new { time = world.Clock.UtcNow, service, @event = name, parameters };
        folder.AppendLine(FileName, JsonConvert.SerializeObject(line, WithoutNulls), SizeLimit);
    }
}
