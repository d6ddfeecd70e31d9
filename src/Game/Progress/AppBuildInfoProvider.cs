/*
 * Reads two resources embedded in the given assembly, once and in the constructor; the getters
 * only return the stored texts.
 */
using System.Reflection;

namespace Arena.Game.Progress;

public interface IAppBuildInfoProvider
{
    string GetBuildNumber();
    string GetCommitHash();
}

/// <summary>Reads what the build wrote into the program. Where one of the two is missing, both are "null".</summary>
public sealed class AppBuildInfoProvider : IAppBuildInfoProvider
{
    private const string Missing = "null";

    private readonly string _buildNumber = Missing;
    private readonly string _commitHash = Missing;

    public AppBuildInfoProvider(Assembly program)
    {
        // Both are read into locals before a field is set, so the early return can't leave one
        // real value beside a missing one. Only an absent resource counts as missing; an empty one
        // gives an empty text.
        if (Read(program, "build-number") is not { } buildNumber || Read(program, "commit-hash") is not { } commitHash) return;
        _buildNumber = buildNumber;
        _commitHash = commitHash;
    }

    public string GetBuildNumber() => _buildNumber;
    public string GetCommitHash() => _commitHash;

    private static string? Read(Assembly program, string name)
    {
        using var resource = program.GetManifestResourceStream(name);
        if (resource is null) return null;
        using var reader = new StreamReader(resource);
        return reader.ReadToEnd().Trim();
    }
}
