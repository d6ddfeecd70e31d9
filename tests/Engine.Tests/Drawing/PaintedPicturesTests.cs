namespace Arena.Engine.Tests.Drawing;

public sealed class PaintedPicturesTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("arena-painted-");
    private readonly MemoryLogger _log = new();
    private int _painted;

    [Fact]
    public void A_picture_is_painted_once_and_comes_back_whole()
    {
        var first = Get("red");
        var second = Get("red");
        Assert.Equal(1, _painted);
        Assert.Equal(first.Pixels, second.Pixels);
        Assert.Equal(first.SmallerCopies, second.SmallerCopies);
        Assert.True(second.Repeats);

        Get("blue");
        Assert.Equal(2, _painted);
    }

    [Fact]
    public void A_damaged_file_is_painted_anew()
    {
        Get("red");
        File.WriteAllBytes(_folder.GetFiles().Single().FullName, [1, 2, 3]);
        Assert.Equal(3, Get("red").Width);
        Assert.Equal(2, _painted);
        Assert.Contains(_log.Lines, line => line.Level == LogLevel.Warning);
    }

    public void Dispose() => _folder.Delete(recursive: true);

    /// <summary>Each start of the game asks anew.</summary>
    private Texture Get(string description)
    {
        var pictures = new PaintedPictures(_folder.FullName, _log);
        var picture = pictures.Get(description, GetType(), Paint);
        pictures.Flush();
        return picture;
    }

    private Texture Paint()
    {
        _painted++;
        return new(3, 2, [.. Enumerable.Range(0, 24).Select(value => (byte)(value * 10))]) { Repeats = true };
    }
}
