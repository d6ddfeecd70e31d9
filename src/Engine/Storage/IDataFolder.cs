namespace Arena.Engine.Storage;

/// <summary>Text files beside the preferences. Writing never throws and never holds up the frame.</summary>
public interface IDataFolder
{
    /// <summary>Null when there is no such file. Throws when there is one that can't be read.</summary>
    string? Read(string name);

    void Write(string name, string text);

    /// <summary>A file that would outgrow <paramref name="limit"/> bytes first replaces its one older copy and starts anew.</summary>
    void AppendLine(string name, string line, int limit);

    /// <summary>The name of the older copy of a file.</summary>
    static string OlderCopyOf(string name) => Path.ChangeExtension(name, ".old" + Path.GetExtension(name));
}
