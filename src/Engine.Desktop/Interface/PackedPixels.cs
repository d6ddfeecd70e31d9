namespace Arena.Engine.Desktop.Interface;

/// <summary>
/// A painted picture that waits for its use. Flat colours shrink to a small fraction, and unpack far faster than they paint.
/// </summary>
internal sealed class PackedPixels(PaintedPixels picture) : IPixels
{
    private readonly PackedBytes _bytes = new(picture.Bytes.Length, packer => packer.Write(picture.Bytes));

    public int Width { get; } = picture.Width;
    public int Height { get; } = picture.Height;
    public Vector2 Corner { get; } = picture.Corner;

    public Stream Open() => _bytes.Open();
}
