using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Arena.Engine.Logging;

namespace Arena.Engine.Drawing;

/// <summary>
/// Keeps what the game has painted in a folder, so that only its first start has to paint. Nothing is lost with the folder.
/// </summary>
public sealed class PaintedPictures(string folder, ILogger logger)
{
    /// <summary>Nothing packs better, so a size beyond it is damaged. It could ask for all the memory there is.</summary>
    private const long BestPacking = 1032;

    private static readonly TimeSpan KeptFor = TimeSpan.FromDays(60);

    private readonly Lock _gate = new();
    private Task _writing = Task.CompletedTask;
    private bool _hasFailed;

    /// <summary>Where a game may keep such things on the player's system.</summary>
    public static string FolderFor(string game) => Path.Combine(UserCaches, game, "painted");

    /// <summary>The picture of this description, painted if it isn't there yet.</summary>
    /// <param name="description">All that the picture depends on, save the painter itself.</param>
    /// <param name="painter">A type from the code that paints. Another build of it paints anew.</param>
    public Texture Get(string description, Type painter, Func<Texture> paint)
    {
        if (Find(description, painter) is { } kept) return kept;
        var painted = paint();
        Keep(description, painter, painted);
        return painted;
    }

    /// <summary>Null if it was never kept by this build.</summary>
    public Texture? Find(string description, Type painter) => Read(PathOf(description, painter));

    /// <summary>Writes it in the background, in place of the one before.</summary>
    public void Keep(string description, Type painter, Texture picture)
    {
        var path = PathOf(description, painter);
        lock (_gate) _writing = _writing.ContinueWith(_ => Write(path, picture), TaskScheduler.Default);
    }

    /// <summary>Waits until all that was painted is on the disk. Nobody has to.</summary>
    public void Flush() => _writing.Wait();

    private static string UserCaches
    {
        get
        {
            if (Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } caches) return caches;
            if (OperatingSystem.IsWindows()) return Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData);
            var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
            return Path.Combine(home, OperatingSystem.IsMacOS() ? "Library/Caches" : ".cache");
        }
    }

    private string PathOf(string description, Type painter) =>
        Path.Combine(folder, NameOf($"{painter.Module.ModuleVersionId} {typeof(Texture).Module.ModuleVersionId} {description}"));

    private static string NameOf(string description) =>
        Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(description)).AsSpan(0, 16)) + ".picture";

    private Texture? Read(string path)
    {
        // A pipe has no length, and would keep its reader waiting.
        if (!File.Exists(path) || new FileInfo(path).Length is var length && length == 0) return null;
        try
        {
            using var file = new BinaryReader(new GZipStream(File.OpenRead(path), CompressionMode.Decompress));
            var (width, height) = (file.ReadInt32(), file.ReadInt32());
            var (hasMipmaps, repeats) = (file.ReadBoolean(), file.ReadBoolean());
            var pixels = ReadBytes((long)width * height * 4);
            var copies = ReadBytes(file.ReadInt32());

            // The checksum follows the content, and is compared only by who reads on.
            if (file.BaseStream.ReadByte() >= 0) throw new InvalidDataException("It is too long.");
            return new(width, height, pixels, copies) { HasMipmaps = hasMipmaps, Repeats = repeats };

            byte[] ReadBytes(long count)
            {
                if (count > length * BestPacking) throw new InvalidDataException("Its size is damaged.");
                var bytes = new byte[count];
                file.BaseStream.ReadExactly(bytes);
                return bytes;
            }
        }
        catch (Exception error)
        {
            logger.Warning($"The painted picture {path} can't be read and is painted anew: {error.Message}");
            return null;
        }
    }

    private void Write(string path, Texture picture)
    {
        var fresh = $"{path}.{Guid.NewGuid():N}";
        try
        {
            Directory.CreateDirectory(folder);
            using (var file = new BinaryWriter(new GZipStream(File.Create(fresh), CompressionLevel.Fastest)))
            {
                file.Write(picture.Width);
                file.Write(picture.Height);
                file.Write(picture.HasMipmaps);
                file.Write(picture.Repeats);
                file.Write(picture.Pixels);
                var copies = picture.HasMipmaps ? picture.SmallerCopies : [];
                file.Write(copies.Length);
                file.Write(copies);
            }

            File.Move(fresh, path, overwrite: true);
            Tidy();
        }
        catch (Exception error)
        {
            if (!_hasFailed) logger.Warning($"Painted pictures can't be kept in {folder}: {error.Message}");
            _hasFailed = true;
            Remove(fresh);
        }
    }

    /// <summary>Half a file would only fill a disk that is full already.</summary>
    private static void Remove(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Tidying up removes it one day.
        }
    }

    /// <summary>Older builds leave pictures that nobody asks for any more.</summary>
    private void Tidy()
    {
        foreach (var path in Directory.EnumerateFiles(folder))
            if (DateTime.UtcNow - File.GetLastWriteTimeUtc(path) > KeptFor) File.Delete(path);
    }
}
