using Newtonsoft.Json.Linq;

namespace Arena.Content.Tests.Services;

/// <summary>An event from the events file. Its parameters read as texts, because assertions take any two JSON values for equal.</summary>
internal sealed record SentEvent(JToken Parameters)
{
    /// <summary>Null when there is no such parameter. A dot leads into a nested one.</summary>
    public string? this[string path] => (string?)Parameters.SelectToken(path);
}
