/*
 * Checks that packed samples take little more than half the memory of 16-bit ones, stay close to
 * what went in, and can be read from any position. Closeness is measured as the distance between
 * the power of the sound and that of the error.
 */
using Arena.Engine.Audio;

namespace Arena.Engine.Tests.Audio;

public class PackedSamplesTests
{
    private const int Count = 5000;

    /// <summary>
    /// Each sound comes with the least distance in decibels it must keep. The quiet one asks for
    /// infinity, which only a perfect copy reaches.
    /// </summary>
    public static TheoryData<string, Func<int, double>, double> Sounds => new()
    {
        { "deep tone", i => 30000 * Math.Sin(i * .01), 60 },
        { "high tone", i => 30000 * Math.Sin(i * 2.9), 40 },
        { "noise that dies away", i => new Random(i).Next(-32768, 32768) * Math.Exp(-i / 800.0), 40 },
        { "full jumps", i => i / 50 % 2 == 0 ? short.MaxValue : short.MinValue, 40 },
        { "hardly anything", i => 100 * Math.Sin(i * .3), double.PositiveInfinity },
    };

    [Theory]
    [MemberData(nameof(Sounds))]
    public void Sound_keeps_its_shape_in_half_the_memory(string name, Func<int, double> sound, double decibels)
    {
        short[] played = [.. Enumerable.Range(0, Count).Select(i => (short)sound(i))];
        var packed = new PackedSamples(played);
        var heard = packed.ToArray();
        var power = played.Sum(sample => (double)sample * sample);
        var noise = played.Zip(heard, (before, after) => Math.Pow(before - after, 2)).Sum();
        // 40 dB means that the error has a ten-thousandth of the power. Without any error the
        // division by zero gives infinity, which passes every limit.
        var distance = 10 * Math.Log10(power / noise);
        Assert.True(distance >= decibels, $"{name} lies only {distance:0.0} dB above its noise.");
        // Unpacked, 5000 samples take 10000 bytes; packed, at most 5750.
        Assert.InRange(packed.Bytes, 0, Count * 1.15);
    }

    [Theory]
    [InlineData(0, 10)]
    [InlineData(63, 2)]
    [InlineData(100, 300)]
    [InlineData(Count - 3, 3)]
    public void Any_part_sounds_as_in_the_whole(int first, int count)
    {
        // The tone keeps rising, so a part read from the wrong position would not match. The last
        // case ends exactly with the final sample.
        var packed = new PackedSamples([.. Enumerable.Range(0, Count).Select(i => (short)(20000 * Math.Sin(i * i * .0001)))]);
        var part = new short[count];
        packed.Read(first, part);
        Assert.Equal(packed.ToArray()[first..(first + count)], part);
    }
}
