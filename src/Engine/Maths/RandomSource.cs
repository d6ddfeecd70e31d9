namespace Arena.Engine.Maths;

/// <summary>Random values that repeat for the same seed.</summary>
public sealed class RandomSource(int seed)
{
    private readonly Random _random = new(seed);

    /// <summary>0 to 1, without 1.</summary>
    public float Value => _random.NextSingle();

    /// <summary>The upper end is excluded. An empty range gives its lower end.</summary>
    public int Range(int from, int to) => to <= from ? from : _random.Next(from, to);

    /// <summary>Both ends are included.</summary>
    public float Range(float from, float to) => from + (to - from) * (_random.Next() / (float)(int.MaxValue - 1));

    public bool Chance(float share) => Value < share;

    public Vector2 InsideCircle(float radius = 1)
    {
        var (sin, cos) = MathF.SinCos(Range(0, MathF.Tau));
        return new Vector2(cos, sin) * (radius * MathF.Sqrt(Value));
    }

    public Vector3 OnSphere()
    {
        var y = Range(-1f, 1f);
        var (sin, cos) = MathF.SinCos(Range(0, MathF.Tau));
        var radius = MathF.Sqrt(Math.Max(0, 1 - y * y));
        return new(cos * radius, y, sin * radius);
    }

    public T Pick<T>(IReadOnlyList<T> items) => items[Range(0, items.Count)];

    public void Shuffle<T>(IList<T> items)
    {
        for (var i = items.Count - 1; i > 0; i--)
        {
            var other = Range(0, i + 1);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }
}
