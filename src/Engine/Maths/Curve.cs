namespace Arena.Engine.Maths;

/// <summary>A value over time through given keys. Before the first and after the last key the end values hold.</summary>
public sealed class Curve
{
    private readonly CurveKey[] _keys;

    public Curve(params CurveKey[] keys)
    {
        if (keys.Length == 0) throw new ArgumentException("A curve needs at least one key.");
        _keys = [.. keys.OrderBy(key => key.Time)];
    }

    /// <summary>From 0 to 1, slowing down: how a tween moves unless it is told otherwise.</summary>
    public static Curve OutQuad { get; } = new(new CurveKey(0, 0, SlopeOut: 2), new CurveKey(1, 1));

    /// <summary>Time of the last key.</summary>
    public float Length => _keys[^1].Time;

    public static Curve Constant(float value) => new(new CurveKey(0, value));

    /// <summary>Straight lines through points.</summary>
    public static Curve Linear(params (float Time, float Value)[] points)
    {
        var keys = new CurveKey[points.Length];
        for (var i = 0; i < points.Length; i++)
            keys[i] = new(points[i].Time, points[i].Value, Slope(points, i - 1), Slope(points, i));
        return new(keys);
    }

    /// <summary>A soft way through points; it starts and ends flat.</summary>
    public static Curve Smooth(params (float Time, float Value)[] points)
    {
        var keys = new CurveKey[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var isEnd = i == 0 || i == points.Length - 1;
            var slope = isEnd ? 0 : (points[i + 1].Value - points[i - 1].Value) / (points[i + 1].Time - points[i - 1].Time);
            keys[i] = new(points[i].Time, points[i].Value, slope, slope);
        }

        return new(keys);
    }

    public float At(float time)
    {
        if (time <= _keys[0].Time) return _keys[0].Value;
        if (time >= _keys[^1].Time) return _keys[^1].Value;
        var next = 1;
        while (_keys[next].Time <= time) next++;
        ref readonly var from = ref _keys[next - 1];
        ref readonly var to = ref _keys[next];
        var length = to.Time - from.Time;
        return new Hermite((time - from.Time) / length).Between(from.Value, from.SlopeOut * length, to.Value, to.SlopeIn * length);
    }

    private static float Slope((float Time, float Value)[] points, int from)
    {
        if (from < 0 || from >= points.Length - 1) return 0;
        return (points[from + 1].Value - points[from].Value) / (points[from + 1].Time - points[from].Time);
    }
}

public readonly record struct CurveKey(float Time, float Value, float SlopeIn = 0, float SlopeOut = 0);
