using Arena.Engine.Drawing;
using Arena.Engine.Logging;
using Xunit;

namespace Arena.Engine.Tests.Drawing;

public sealed class PaintedPicturesTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("arena-painted-");
    private readonly MemoryLogger _log = new();
    private int _painted;

    [Fact]
    public async Task A_picture_is_painted_once_and_comes_back_whole()
    {
        var first = Get("red");
        await Written(1);
        var second = Get("red");
        Assert.Equal(1, _painted);
        Assert.Equal(first.Pixels, second.Pixels);
        Assert.Equal(first.SmallerCopies, second.SmallerCopies);
        Assert.True(second.Repeats);

        Get("blue");
        Assert.Equal(2, _painted);
    }

    [Fact]
    public async Task A_damaged_file_is_painted_anew()
    {
        Get("red");
        var file = (await Written(1))[0];
        await File.WriteAllBytesAsync(file.FullName, [1, 2, 3]);
        Assert.Equal(3, Get("red").Width);
        Assert.Equal(2, _painted);
        Assert.Contains(_log.Lines, line => line.Level == LogLevel.Warning);
    }

    public void Dispose() => _folder.Delete(recursive: true);

    /// <summary>Each start of the game asks anew.</summary>
    private Texture Get(string description) => new PaintedPictures(_folder.FullName, _log).Get(description, GetType(), () =>
    {
        _painted++;
        return new(3, 2, [.. Enumerable.Range(0, 24).Select(value => (byte)(value * 10))]) { Repeats = true };
    });

    private async Task<FileInfo[]> Written(int count)
    {
        while (_folder.GetFiles("*.picture").Length < count) await Task.Delay(5);
        return _folder.GetFiles("*.picture");
    }
}
