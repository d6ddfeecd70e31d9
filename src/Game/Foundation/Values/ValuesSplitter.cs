using System.Globalization;

namespace Arena.Game.Foundation.Values;

/// <summary>Gives each range a value, to be drawn by chance.</summary>
public class ValuesSplitter<T> : Splitter
{
    /// <summary>One for each range.</summary>
    public T[] Values { get; set; } = new T[1];

    /// <summary>The points as text, such as "0.25:0.75". Writing it keeps the values of the ranges that remain.</summary>
    public string SplitterValues
    {
        get => string.Join(':', Arr.Select(point => point.ToString(CultureInfo.InvariantCulture)));
        set
        {
            var points = value.Split(':').Select(part => float.Parse(part, CultureInfo.InvariantCulture)).ToArray();
            UpdateSize(points.Length);
            Arr = points;
        }
    }

    public T GetValueOfChance(float value) => Values[GetIndexOfChance(value)];

    public T GetRandomValue(RandomSource random) => GetValueOfChance(random.Range(0f, 1f));

    /// <summary>Changes the number of points. New ones cut the last range into equal parts.</summary>
    public void UpdateSize(int newSize)
    {
        var points = new float[newSize];
        var values = new T[newSize + 1];
        var kept = Math.Min(Arr.Length, newSize);
        Arr.AsSpan(0, kept).CopyTo(points);
        if (Arr.Length > 0) Values.AsSpan(0, Math.Min(Values.Length, kept + 1)).CopyTo(values);
        var start = kept > 0 ? points[kept - 1] : 0;
        for (var i = kept; i < newSize; i++) points[i] = start + (1 - start) * (i - kept + 1) / (newSize - kept + 1);
        Arr = points;
        Values = values;
    }
}

public sealed class ValueIntSplitter : ValuesSplitter<int>;

public sealed class ValuesColorSplitter : ValuesSplitter<Color>;

public sealed class ValuesStringSplitter : ValuesSplitter<string>;
