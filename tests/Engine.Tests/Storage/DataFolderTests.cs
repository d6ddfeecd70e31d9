using System.Diagnostics;
using Arena.Engine.Storage;

namespace Arena.Engine.Tests.Storage;

public sealed class DataFolderTests : IDisposable
{
    private readonly string _path = Directory.CreateTempSubdirectory().FullName;
    private readonly MemoryLogger _log = new();

    public void Dispose() => Directory.Delete(_path, recursive: true);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_log_keeps_its_newest_lines_in_two_files(bool isOnDisk)
    {
        IDataFolder folder = isOnDisk ? new DiskFolder(Path.Combine(_path, "new"), _log) : new MemoryFolder();
        for (var line = 100; line < 107; line++) folder.AppendLine("events.jsonl", $"{line}", limit: 12);

        Assert.Equal(("106\n", "103\n104\n105\n"), (folder.Read("events.jsonl"), folder.Read("events.old.jsonl")));
        Assert.Null(folder.Read("other"));
    }

    [Fact]
    public void A_pipe_in_place_of_a_file_holds_up_nobody()
    {
        if (OperatingSystem.IsWindows()) return;
        Process.Start("mkfifo", Path.Combine(_path, "store.json")).WaitForExit();
        File.CreateSymbolicLink(Path.Combine(_path, "events.jsonl"), Path.Combine(_path, "store.json"));
        using var folder = new DiskFolder(_path, _log);
        Assert.Equal("", folder.Read("store.json"));
        folder.AppendLine("events.jsonl", "{}", limit: 100);
        Assert.Equal("{}\n", folder.Read("events.jsonl"));
    }

    [Fact]
    public void A_folder_that_refuses_costs_one_line_in_the_log()
    {
        File.WriteAllText(Path.Combine(_path, "file"), "");
        using (var folder = new DiskFolder(Path.Combine(_path, "file", "below"), _log))
        {
            folder.Write("store.json", "[]");
            folder.AppendLine("events.jsonl", "{}", limit: 100);
            Assert.Null(folder.Read("store.json"));
        }

        Assert.Single(_log.Lines);
    }
}
