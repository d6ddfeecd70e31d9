using Arena.Engine.Effects;

namespace Arena.Game.Units.Webs;

/// <summary>The waves of one web line. No two webs fly alike.</summary>
internal sealed class WebShape
{
    private Vector3 _vertical;
    private Vector3 _horizontal;
    private int _verticalFunction;
    private int _horizontalFunction;
    private float _noise;
    private float _amplitude;

    public void Regenerate(IMathWebData? data, RandomSource random)
    {
        _noise = random.Value;
        _verticalFunction = random.Value >= 0.5f ? 1 : 0;
        _horizontalFunction = random.Value >= 0.5f ? 1 : 0;
        if (data is not null) _amplitude = data.WaveAmplitude.GetRandom(random);
    }

    /// <summary>Returns the direction.</summary>
    public Vector3 Aim(Vector3 start, Vector3 finish)
    {
        var direction = (finish - start).NormalizedOrZero();
        _horizontal = new(direction.Z, 0, -direction.X);
        _vertical = Vector3.Cross(direction, _horizontal);
        return direction;
    }

    /// <summary>
    /// Where the line ends and the cone begins. However near the target is, some line is left: the cone looks along it, and must not
    /// look back at the hand.
    /// </summary>
    public static Vector3 BeforeCone(Vector3 start, Vector3 target, float coneHeight)
    {
        const float largestShare = 0.9f;
        var way = target - start;
        return target - way.NormalizedOrZero() * MathF.Min(coneHeight, way.Length() * largestShare);
    }

    /// <summary>Sets the cone on the end of a line, or where it would end if it is too short to be drawn.</summary>
    public static void Place(IWebConeEffect cone, LineDrawer line, Vector3 finish, Vector3 direction)
    {
        if (direction != Vector3.Zero) cone.SetPosition(EndOf(line, finish), direction);
    }

    public static Vector3 EndOf(LineDrawer line, Vector3 finish) => line.PointCount < 2 ? finish : line.Points[^1];

    /// <summary>Lays a line from start to finish. Its last point stays one piece short of the finish.</summary>
    /// <param name="line">As many points as it has.</param>
    /// <param name="start">Of the line.</param>
    /// <param name="finish">Of the line.</param>
    /// <param name="end">The waves are counted from here.</param>
    /// <param name="data">What the waves are like.</param>
    /// <param name="fade">Size of the waves.</param>
    public void Lay(LineDrawer line, Vector3 start, Vector3 finish, Vector3 end, IMathWebData data, float fade)
    {
        var count = line.PointCount;
        if (count < 2) return;
        for (var i = 0; i < count; i++)
        {
            var share = i / (float)count;
            line[i] = PointAt(share, Vector3.Lerp(start, finish, share), end, data, fade);
        }
    }

    public Vector3 PointAt(float share, Vector3 straight, Vector3 end, IMathWebData data, float fade)
    {
        var phase = (Vector3.Distance(end, straight) + _noise) / (data.WaveFrequency * data.WaveFrequencyFadeFactor.At(share));
        var vertical = MathWeb.GetFunctionValue(phase, _verticalFunction) * data.WaveVerticalAmplitudeFadeFactor.At(share);
        var horizontal = MathWeb.GetFunctionValue(phase, _horizontalFunction) * data.WaveHorizontalAmplitudeFadeFactor.At(share);
        return straight + (_vertical * vertical + _horizontal * horizontal) * (_amplitude * fade);
    }
}
