using System.IO.Compression;

namespace Arena.Engine.Drawing;

/// <summary>Pixels, compressed in pieces that all processors unpack side by side: a frame is waiting for them.</summary>
public sealed class PackedBytes
{
    private const int PieceSize = 256 * 1024;

    private readonly byte[][] _pieces;

    public PackedBytes(ReadOnlySpan<byte> bytes)
    {
        Length = bytes.Length;
        _pieces = new byte[(Length + PieceSize - 1) / PieceSize][];
        using var packed = new MemoryStream();
        for (var i = 0; i < _pieces.Length; i++)
        {
            packed.SetLength(0);
            using (var packer = new DeflateStream(packed, new ZLibCompressionOptions { CompressionLevel = 2 }, leaveOpen: true))
                packer.Write(bytes[Piece(i)]);
            _pieces[i] = packed.ToArray();
        }
    }

    /// <summary>When unpacked.</summary>
    public int Length { get; }

    public unsafe void Unpack(Span<byte> into)
    {
        fixed (byte* pinned = into[..Length])
        {
            var first = pinned;
            Parallel.For(0, _pieces.Length, i =>
            {
                using var unpacker = new DeflateStream(new MemoryStream(_pieces[i]), CompressionMode.Decompress);
                unpacker.ReadExactly(new Span<byte>(first, Length)[Piece(i)]);
            });
        }
    }

    private Range Piece(int index) => (index * PieceSize)..Math.Min(Length, (index + 1) * PieceSize);
}
