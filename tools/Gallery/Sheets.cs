using SkiaSharp;

namespace Arena.Gallery;

internal static class Sheets
{
    /// <summary>Writes a drawing as a PNG file and prints where it is.</summary>
    public static void Save(SKSurface surface, string file)
    {
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var stream = File.Create(file);
        data.SaveTo(stream);
        Console.WriteLine(file);
    }
}
