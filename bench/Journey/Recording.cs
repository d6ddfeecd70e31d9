using System.Text.Json;

namespace Arena.Bench.Journey;

/// <summary>The frames of one run of a stage, which its process leaves to the one that compares them.</summary>
/// <param name="UnusedSkills">Of a hero who should have used all.</param>
internal sealed record Recording(IReadOnlyList<RecordedFrame> Frames, IReadOnlyList<string> UnusedSkills)
{
    public static Recording Read(string folder) => JsonSerializer.Deserialize<Recording>(File.ReadAllText(PathIn(folder)))!;

    public void Write(string folder) => File.WriteAllText(PathIn(folder), JsonSerializer.Serialize(this));

    private static string PathIn(string folder) => Path.Combine(folder, "recording.json");
}
