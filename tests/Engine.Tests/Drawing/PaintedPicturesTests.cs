/*
 * Checks that painted pictures are kept on disk, reused, and painted again when their file is
 * damaged. Get opens a fresh store over the same temporary folder, and Paint counts its calls, so
 * the count tells a picture read from disk from a new one. Dispose removes the folder after the
 * test.
 */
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
        var painted = Get("red").Pixels;
        var file = _folder.GetFiles().Single().FullName;
        var good = File.ReadAllBytes(file);
        // Flips every third bit, one at a time, always starting from the good bytes. Bit 9, for
        // example, is bit 1 of byte 1.
        for (var bit = 0; bit < good.Length * 8; bit += 3)
        {
            var damaged = good.ToArray();
            damaged[bit / 8] ^= (byte)(1 << (bit % 8));
            File.WriteAllBytes(file, damaged);
            Assert.Equal(painted, Get("red").Pixels);
        }

        // There are about 2.7 flips for each byte, so this asks that many of them lead to a
        // repaint, not that every one does.
        Assert.True(_painted > good.Length);
        Assert.Contains(_log.Lines, line => line.Level == LogLevel.Warning);
    }

    public void Dispose() => _folder.Delete(recursive: true);

    /// <summary>Each start of the game asks anew.</summary>
    private Texture Get(string description)
    {
        var pictures = new PaintedPictures(_folder.FullName, _log);
        var picture = pictures.Get(description, GetType(), Paint);
        // Writes the file out now, so that the next Get finds it.
        pictures.Flush();
        return picture;
    }

    private Texture Paint()
    {
        _painted++;
        // 3 by 2 pixels of 4 bytes make 24 values, the highest being 230, which fits a byte.
        return new(3, 2, [.. Enumerable.Range(0, 24).Select(value => (byte)(value * 10))]) { Repeats = true };
    }
}
