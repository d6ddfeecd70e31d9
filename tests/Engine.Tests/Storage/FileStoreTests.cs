using System.Diagnostics;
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
        again.Dispose();
        Assert.Equal(0, ReadBack("Sounds"));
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
        var aside = Assert.Single(Directory.GetFiles(Path.GetDirectoryName(File)!, "*.damaged-*"));
        Assert.Equal(content, System.IO.File.ReadAllBytes(aside));
        Assert.Equal(1, ReadBack("Sounds"));
    }

    [Theory]
    [InlineData(": 24", ": 25")]
    [InlineData("Level", "Lever")]
    [InlineData("sha256", "sha257")]
    [InlineData("}", "")]
    [InlineData("\"\":", "\"x\":")]
    public void A_changed_file_is_noticed_and_its_last_good_copy_takes_over(string before, string after)
    {
        using (var store = new FileStore(File, _log)) store.SetInt("Level", 24);

        // Twice, since the first recovery has to leave two good files, and its damaged one must stay.
        for (var round = 1; round <= 2; round++)
        {
            System.IO.File.WriteAllText(File, System.IO.File.ReadAllText(File).Replace(before, after));
            Assert.Equal(24, ReadBack("Level"));
            Assert.Equal(round, _log.Lines.Count);
            Assert.Equal(round, Directory.GetFiles(Path.GetDirectoryName(File)!, "*.damaged-*").Length);
        }
    }

    [Fact]
    public void A_file_without_a_checksum_opens_and_is_protected_from_then_on()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(File)!);
        System.IO.File.WriteAllText(File, """{ "Level": 24 }""");
        Assert.Equal(24, ReadBack("Level"));
        Assert.Empty(_log.Lines);

        System.IO.File.Delete(File);
        Assert.Equal(24, ReadBack("Level"));
    }

    [Theory]
    [InlineData("{}")]
    [InlineData("""{ "Level": 3 }""")]
    public void A_file_that_has_lost_its_checksum_does_not_replace_the_good_copy(string content)
    {
        using (var store = new FileStore(File, _log)) store.SetInt("Level", 24);
        System.IO.File.WriteAllText(File, content);

        Assert.Equal(24, ReadBack("Level"));
        Assert.Equal(content, System.IO.File.ReadAllText(File + ".damaged-1"));
    }

    [Theory]
    [InlineData("""{ "Level": 3 }""")]
    [InlineData("{ broken")]
    public void A_file_without_a_checksum_is_preferred_to_a_copy_without_a_valid_one(string copy)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(File)!);
        System.IO.File.WriteAllText(File, """{ "Level": 24 }""");
        System.IO.File.WriteAllText(File + ".last-good", copy);

        Assert.Equal(24, ReadBack("Level"));
    }

    [Fact]
    public void A_second_copy_is_refused_until_the_first_has_ended()
    {
        using (var first = new FileStore(File, _log))
        {
            first.SetInt("Level", 2);
            Assert.Contains("already running", Assert.Throws<StoreUnavailableException>(() => ReadBack("Level")).Message);
        }

        Assert.Equal(2, ReadBack("Level"));
    }

    [Fact]
    public void A_busy_file_is_left_alone()
    {
        using (var store = new FileStore(File, _log)) store.SetInt("Level", 24);
        using (new FileStream(File, FileMode.Open, FileAccess.Read, FileShare.None))
            Assert.Contains("left alone", Assert.Throws<StoreUnavailableException>(() => ReadBack("Level")).Message);

        Assert.Equal(24, ReadBack("Level"));
        Assert.Empty(_log.Lines);
    }

    /// <summary>Folders, pipes and links to pipes in place of one file after another.</summary>
    [Theory]
    [InlineData("", 1)]
    [InlineData(".last-good", 1)]
    [InlineData(".new", 0)]
    [InlineData(".lock", 0)]
    public void What_only_bears_a_files_name_stops_neither_the_start_nor_the_saving(string name, int warnings)
    {
        foreach (var kind in OperatingSystem.IsWindows() ? ["folder"] : (string[])["folder", "pipe", "link"])
        {
            using (var store = new FileStore(File, _log)) store.SetInt("Level", 24);
            System.IO.File.Delete(File + name);
            if (kind == "folder") Directory.CreateDirectory(Path.Combine(File + name, "full"));
            if (kind == "pipe") Process.Start("mkfifo", File + name).WaitForExit();
            if (kind == "link")
            {
                Process.Start("mkfifo", File + ".pipe").WaitForExit();
                System.IO.File.CreateSymbolicLink(File + name, File + ".pipe");
            }

            using (var store = new FileStore(File, _log))
            {
                Assert.Equal(24, store.GetInt("Level"));
                Assert.Throws<StoreUnavailableException>(() => ReadBack("Level"));
                store.SetInt("Level", 25);
            }

            Assert.Equal(25, ReadBack("Level"));
            Assert.Equal(kind != "folder" && name == ".last-good" ? 0 : warnings, _log.Lines.Count);
            _log.Clear();
            Directory.Delete(_folder, recursive: true);
        }

        Directory.CreateDirectory(_folder);
    }

    [Fact]
    public void A_disk_that_takes_nothing_costs_one_line_and_the_write_is_made_up_for()
    {
        var blocked = Path.GetDirectoryName(File)!;
        System.IO.File.WriteAllText(blocked, "a file where the folder should be");
        using var store = new FileStore(File, _log);
        for (var level = 1; level <= 3; level++)
        {
            store.SetInt("Level", level);
            store.Flush();
        }

        Assert.Single(_log.Errors);
        Assert.Equal((3, true), (store.GetInt("Level"), store.IsFailing));

        System.IO.File.Delete(blocked);
        Assert.True(SpinWait.SpinUntil(() => !store.IsFailing, TimeSpan.FromMinutes(1)));
        Assert.Throws<StoreUnavailableException>(() => ReadBack("Level"));
        store.Dispose();
        Assert.Equal(3, ReadBack("Level"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("empty")]
    [InlineData("gone")]
    [InlineData("unreadable at first")]
    public void A_saved_game_that_comes_back_with_its_disk_is_not_replaced(string file)
    {
        if (OperatingSystem.IsWindows()) return; // not everybody may make links there
        using (var store = new FileStore(File, _log)) store.SetInt("Level", 24);
        if (file == "empty") System.IO.File.WriteAllText(File, "");
        if (file == "gone") System.IO.File.Delete(File);

        // Through a link the disk is back in one step: between two, the store's next attempt could make a folder of its own.
        var (folder, disk, unplugged) = (Path.GetDirectoryName(File)!, Path.Combine(_folder, "disk"), Path.Combine(_folder, "unplugged"));
        Directory.Move(folder, unplugged);
        Directory.CreateSymbolicLink(folder, disk);
        using (var store = new FileStore(File, _log))
        {
            store.SetInt("Level", 1);
            Assert.True(SpinWait.SpinUntil(() => store.IsFailing, TimeSpan.FromMinutes(1)));
            Directory.Move(unplugged, disk);
            using (file == "unreadable at first" ? new FileStream(File, FileMode.Open, FileAccess.Read, FileShare.None) : null)
                store.Flush();
            store.Flush();
            Assert.True(store.IsFailing);
        }

        Assert.Equal(24, ReadBack("Level"));
    }

    /// <summary>A link to itself can't be opened, whoever asks.</summary>
    [Theory]
    [InlineData("")]
    [InlineData(".last-good")]
    public void Of_two_files_the_one_that_can_be_read_serves(string unreadable)
    {
        using (var store = new FileStore(File, _log)) store.SetInt("Level", 24);
        System.IO.File.Delete(File + unreadable);
        System.IO.File.CreateSymbolicLink(File + unreadable, File + unreadable);

        using (var store = new FileStore(File, _log)) Assert.Equal(24, store.GetInt("Level"));

        System.IO.File.Delete(File);
        Assert.Equal(24, ReadBack("Level"));
    }

    [Fact]
    public void Without_a_lock_nothing_is_written()
    {
        using (var store = new FileStore(File, _log)) store.SetInt("Level", 30);
        System.IO.File.Delete(File + ".lock");
        System.IO.File.CreateSymbolicLink(File + ".lock", File + ".lock");
        using (var store = new FileStore(File, _log))
        {
            Assert.Equal(30, store.GetInt("Level"));
            store.SetInt("Level", 24);
            store.Flush();
            Assert.True(store.IsFailing);
        }

        Assert.Equal(30, ReadBack("Level"));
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

    private int ReadBack(string key)
    {
        using var store = new FileStore(File, _log);
        return store.GetInt(key);
    }
}
