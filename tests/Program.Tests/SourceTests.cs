using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Arena.Tests;

/// <summary>Whoever knows a type's name finds its file, and only one.</summary>
public partial class SourceTests
{
    // Each of these means one thing in two houses or subjects that never meet.
    private static readonly string[] SharedNames =
        ["Game", "Timer", "IState", "IPayloadState", "IExitableState", "ReflectionUtility", "InterruptTaskNode"];

    private static readonly List<(string File, Match Type)> Types =
    [
        .. from file in Directory.EnumerateFiles(SourceFolder(), "*.cs", SearchOption.AllDirectories)
           where !file.Split(Path.DirectorySeparatorChar).Contains("obj")
           from type in Declaration().Matches(File.ReadAllText(file))
           select (file, type),
    ];

    [Fact]
    public void No_two_types_share_a_name() => Assert.Empty(
        from entry in Types
        group Path.GetDirectoryName(entry.File) by entry.Type.Groups["name"].Value into folders
        where folders.Distinct().Count() > 1 && !SharedNames.Contains(folders.Key)
        select folders.Key);

    [Fact]
    public void A_class_with_methods_has_a_file_of_its_name() => Assert.Empty(
        from entry in Types
        let name = entry.Type.Groups["name"].Value
        where entry.Type.Groups["kind"].Value == "class" && Method().IsMatch(entry.Type.Value)
        where Path.GetFileName(entry.File).Split('.')[0] != name
        select $"{name} in {Path.GetFileName(entry.File)}");

    private static string SourceFolder([CallerFilePath] string here = "") => Path.GetFullPath(Path.Combine(here, "../../../src"));

    /// <summary>A top-level type with its body: all lines up to the next one that begins with a word or a comment.</summary>
    [GeneratedRegex(
        @"^(public|internal) [a-z ]*?(?<kind>class|record struct|record|struct|interface|enum) (?<name>\w+).*\n(([ {}].*)?\n)*",
        RegexOptions.Multiline)]
    private static partial Regex Declaration();

    [GeneratedRegex(@"^    (public|internal|protected|private) ((static|override|virtual|async) )*[\w<>?]+ \w+\(", RegexOptions.Multiline)]
    private static partial Regex Method();
}
