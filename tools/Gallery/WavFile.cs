/*
 * Writes 16-bit samples behind a WAV header of 44 bytes, whose sizes are worked out from the
 * number of samples before the header is written.
 */
using System.Runtime.InteropServices;
using Arena.Engine.Audio;

namespace Arena.Gallery;

public static class WavFile
{
    public static void Write(string path, ReadOnlySpan<short> samples, short channels)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using BinaryWriter writer = new(File.Create(path));
        var bytes = samples.Length * sizeof(short);
        writer.Write("RIFF"u8);
        // 36 is the header after this field: 4 for WAVE, 24 for the format chunk and 8 for the
        // head of the data.
        writer.Write(36 + bytes);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write(channels);
        writer.Write(Samples.Rate);
        writer.Write(Samples.Rate * channels * sizeof(short));
        writer.Write((short)(channels * sizeof(short)));
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(bytes);
        writer.Write(MemoryMarshal.AsBytes(samples));
    }
}
