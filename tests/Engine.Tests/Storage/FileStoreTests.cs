using Arena.Engine.Storage;

namespace Arena.Engine.Tests.Storage;

public sealed class FileStoreTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("arena-store-").FullName;
    private readonly MemoryLogger _log = new();

    private string File => Path.Combine(_folder, "kept", "preferences.json");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void What_was_set_reads_back_at_once_and_after_a_restart()
    {
        const string strange = "ENC-a/b+c== \"quoted\" \n новый 💥";
        using (var store = new FileStore(File, _log))
        {
            store.SetInt("Sounds", -3);
            store.SetText(strange, strange);
            store.SetText("gone", "x");
            store.SetText("half a sign", "\ud83d");
            store.Delete("gone");
            Assert.Equal(-3, store.GetInt("Sounds"));
        }

        using var again = new FileStore(File, _log);
        Assert.Equal(-3, again.GetInt("Sounds"));
        Assert.Equal(strange, again.GetText(strange));
        Assert.True(again.Has("half a sign"));
        Assert.False(again.Has("gone"));
        Assert.Equal(5, again.GetInt(strange, 5));
        Assert.Equal("none", again.GetText("Sounds", "none"));
        again.DeleteAll();
        again.Flush();
        Assert.False(new FileStore(File, _log).Has("Sounds"));
        Assert.Empty(_log.Lines);
    }

    public static TheoryData<string, byte[]> DamagedFiles => new()
    {
        { "empty", [] },
        { "cut off", "{\n  \"Sounds\": 1,\n  \"Music"u8.ToArray() },
        { "random", [.. Enumerable.Range(0, 500).Select(i => (byte)(i * 7919 >> 3))] },
        { "zeros", new byte[4096] },
        { "something else", "[1, 2]"u8.ToArray() },
        { "a number too large", "{ \"Sounds\": 1e99 }"u8.ToArray() },
    };

    [Theory]
    [MemberData(nameof(DamagedFiles))]
    public void A_damaged_file_is_kept_aside_and_the_game_starts_with_none(string damage, byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(File)!);
        System.IO.File.WriteAllBytes(File, content);
        using (var store = new FileStore(File, _log))
        {
            Assert.False(store.Has("Sounds"), damage);
            store.SetInt("Sounds", 1);
        }

        Assert.Equal(LogLevel.Warning, Assert.Single(_log.Lines).Level);
        var aside = Assert.Single(Directory.GetFiles(Path.GetDirectoryName(File)!), path => path != File);
        Assert.Equal(content, System.IO.File.ReadAllBytes(aside));
        Assert.Equal(1, new FileStore(File, _log).GetInt("Sounds"));
    }

    [Fact]
    public void A_disk_that_takes_nothing_is_logged_and_the_next_change_tries_again()
    {
        var blocked = Path.GetDirectoryName(File)!;
        using var store = new FileStore(File, _log);
        System.IO.File.WriteAllText(blocked, "a file where the folder should be");
        store.SetInt("Level", 1);
        store.Flush();
        Assert.Single(_log.Errors);
        Assert.Equal(1, store.GetInt("Level"));

        System.IO.File.Delete(blocked);
        store.SetInt("Coins", 2);
        store.Flush();
        Assert.Equal(1, new FileStore(File, _log).GetInt("Level"));
    }

    [Fact]
    public void A_game_killed_while_it_writes_leaves_the_old_file_or_the_new_one_whole()
    {
        var random = new Random(1);
        for (var round = 0; round < 8; round++)
        {
            using var writer = StoreWriter.Start(File);
            Assert.Equal(StoreWriter.Greeting, writer.StandardOutput.ReadLine());
            Thread.Sleep(random.Next(20));
            writer.Kill();
            writer.WaitForExit();

            using var store = new FileStore(File, _log);
            Assert.Empty(_log.Lines);
            StoreWriter.AssertWhole(store);
        }
    }
}
