using System.IO.Compression;
using System.Runtime.InteropServices;

namespace Arena.Engine.Drawing;

/// <summary>Pixels, compressed in the background and unpacked in a frame.</summary>
public sealed unsafe class PackedBytes
{
    private readonly byte[] _packed;

    /// <param name="size">Of what is written, or more.</param>
    /// <param name="write">Writes the bytes, in as many pieces as it likes.</param>
    public PackedBytes(int size, Action<Stream> write)
    {
        // Outside the managed heap, where only what is used of it counts, and nothing is left until the next collection.
        var room = size + size / 8 + 1024;
        var memory = (byte*)NativeMemory.Alloc((nuint)room);
        try
        {
            using var packed = new UnmanagedMemoryStream(memory, 0, room, FileAccess.Write);
            using (var packer = new DeflateStream(packed, new ZLibCompressionOptions { CompressionLevel = 6 }, leaveOpen: true))
                write(packer);
            _packed = new ReadOnlySpan<byte>(memory, (int)packed.Length).ToArray();
        }
        finally
        {
            NativeMemory.Free(memory);
        }
    }

    /// <summary>Unpacks while it is read, so that nobody needs room for all of it.</summary>
    public Stream Open() => new DeflateStream(new MemoryStream(_packed), CompressionMode.Decompress);
}
