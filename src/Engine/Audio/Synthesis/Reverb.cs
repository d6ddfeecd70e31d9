namespace Arena.Engine.Audio.Synthesis;

/// <summary>
/// Echoing walls: eight delay lines that feed each other. Runs on without end, so it also serves streamed music.
/// Works in stretches shorter than the shortest line, because within such a stretch no line hears the others.
/// </summary>
public sealed class Reverb
{
    private const int Stretch = Samples.Block;
    private static readonly int[] Lengths = [1123, 1301, 1499, 1733, 1949, 2203, 2459, 2731];

    private readonly Line[] _lines;
    private readonly float[] _sum = new float[Stretch];

    /// <summary>Size 1 is a club, .3 a closet; ring is the time to fall by 60 dB; damp 0 to 1 swallows treble.</summary>
    public Reverb(double size, double ring, double damp) =>
        _lines = [.. Lengths.Select(length => new Line((int)(length * size), ring, (float)damp / 2))];

    /// <summary>Adds the reverb to both sides.</summary>
    public void Add(ReadOnlySpan<float> input, Span<float> left, Span<float> right)
    {
        for (var start = 0; start < input.Length; start += Stretch)
        {
            var length = Math.Min(Stretch, input.Length - start);
            AddStretch(input.Slice(start, length), left.Slice(start, length), right.Slice(start, length));
        }
    }

    private void AddStretch(ReadOnlySpan<float> input, Span<float> left, Span<float> right)
    {
        var sum = _sum.AsSpan(0, input.Length);
        sum.Clear();
        for (var i = 0; i < _lines.Length; i++)
        {
            var heard = _lines[i].Hear(input.Length);
            Samples.Add(heard, sum, .25f);
            Samples.Add(heard, i % 2 == 0 ? left : right, i % 4 < 2 ? .5f : -.5f);
        }

        foreach (var line in _lines)
            line.Feed(input, sum);
    }

    /// <summary>One way from wall to wall, as long as sound takes for it.</summary>
    private sealed class Line(int length, double ring, float damp)
    {
        private readonly float[] _way = new float[length];
        private readonly float[] _raw = new float[Stretch + 1];
        private readonly float[] _heard = new float[Stretch];
        private readonly float _keep = (float)Math.Exp(-6.908 * length / (ring * Samples.Rate));
        private int _at;

        /// <summary>What arrives now: softer, and mixed with the sample before, which takes treble away.</summary>
        public ReadOnlySpan<float> Hear(int count)
        {
            var heard = _heard.AsSpan(0, count);
            heard.Clear();
            var first = Math.Min(count, _way.Length - _at);
            _way.AsSpan(_at, first).CopyTo(_raw.AsSpan(1));
            _way.AsSpan(0, count - first).CopyTo(_raw.AsSpan(1 + first));
            Samples.Add(_raw.AsSpan(1, count), heard, _keep * (1 - damp));
            Samples.Add(_raw.AsSpan(0, count), heard, _keep * damp);
            _raw[0] = _raw[count];
            return heard;
        }

        /// <summary>Sends off what was heard here, less what all lines heard, plus the new sound.</summary>
        public void Feed(ReadOnlySpan<float> input, ReadOnlySpan<float> sum)
        {
            var heard = _heard.AsSpan(0, input.Length);
            Samples.Add(sum, heard, -1);
            Samples.Add(input, heard, 1);
            var first = Math.Min(heard.Length, _way.Length - _at);
            heard[..first].CopyTo(_way.AsSpan(_at));
            heard[first..].CopyTo(_way);
            _at = (_at + heard.Length) % _way.Length;
        }
    }
}
