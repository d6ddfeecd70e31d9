namespace Arena.Engine.Figures;

/// <summary>A soft bump on both sides of the body, as seen from the middle.</summary>
internal readonly struct Bump(double x, double y, double z, double radius, double height)
{
    private readonly Vector3 _centre = new((float)x, (float)y, (float)z);
    private readonly float _radius = (float)radius;
    private readonly float _height = (float)height;

    public float At(Vector3 point)
    {
        point.X = MathF.Abs(point.X);
        return _height * MathF.Exp(-Vector3.DistanceSquared(point, _centre) / (_radius * _radius));
    }

    public static Func<Vector3, float> Sum(params Bump[] bumps) => point =>
    {
        var sum = 0f;
        foreach (var bump in bumps) sum += bump.At(point);
        return sum;
    };
}
