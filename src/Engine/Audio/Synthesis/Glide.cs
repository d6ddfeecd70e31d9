namespace Arena.Engine.Audio.Synthesis;

/// <summary>A value that changes with time: a pitch, a cutoff, a loudness.</summary>
public sealed class Glide
{
    /// <summary>Samples between two looks at a curve.</summary>
    public const int Step = 32;

    private readonly Func<double, double> _at;

    private Glide(Func<double, double> at, bool isFixed = false)
    {
        _at = at;
        IsFixed = isFixed;
    }

    public bool IsFixed { get; }

    public double At(double seconds) => _at(seconds);

    public static implicit operator Glide(double value) => new(_ => value, isFixed: true);

    public static Glide Of(Func<double, double> at) => new(at);

    /// <summary>Fast at first, then ever slower; nearly there after the given time. The pitch of anything struck.</summary>
    public static Glide Fall(double from, double to, double seconds) =>
        new(t => to + (from - to) * Math.Exp(-3 * t / seconds));

    /// <summary>Smoothly through the points, in equal steps: for loudness.</summary>
    public static Glide Through(params (double Time, double Value)[] points) =>
        new(t => Between(points, t, (a, b, x) => a + (b - a) * x));

    /// <summary>Smoothly through the points, in equal ratios: for pitch and cutoff.</summary>
    public static Glide Sweep(params (double Time, double Value)[] points) =>
        new(t => Between(points, t, (a, b, x) => a * Math.Pow(b / a, x)));

    /// <summary>The same curve, wavering: vibrato, flutter.</summary>
    public Glide Waver(double perSecond, double depth, double after = 0)
    {
        return new Glide(t =>
        {
            var grown = Math.Clamp((t - after) * 6, 0, 1);
            return _at(t) * (1 + depth * grown * Math.Sin(2 * Math.PI * perSecond * t));
        });
    }

    private static double Between((double Time, double Value)[] points, double t, Func<double, double, double, double> blend)
    {
        if (t <= points[0].Time) return points[0].Value;

        for (var i = 1; i < points.Length; i++)
        {
            if (t >= points[i].Time) continue;

            double x = (t - points[i - 1].Time) / (points[i].Time - points[i - 1].Time);
            return blend(points[i - 1].Value, points[i].Value, x * x * (3 - 2 * x));
        }

        return points[^1].Value;
    }
}
