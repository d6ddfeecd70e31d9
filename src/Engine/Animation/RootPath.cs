namespace Arena.Engine.Animation;

/// <summary>The way that a clip carries the body: place on the floor in leg lengths, and turn to the right in degrees.</summary>
public sealed class RootPath
{
    public readonly record struct Mark(float Time, Vector3 Place, float Yaw, Easing Easing);

    private readonly Mark[] _marks;

    public RootPath(IEnumerable<Mark> marks)
    {
        _marks = [.. marks];
        if (_marks.Length == 0) throw new ArgumentException("A root path needs at least one mark.");
    }

    public (Vector3 Place, float Yaw) At(float time)
    {
        var next = 0;
        while (next < _marks.Length && _marks[next].Time <= time) next++;
        if (next == _marks.Length) return (_marks[^1].Place, _marks[^1].Yaw);

        var from = next == 0 ? default : _marks[next - 1];
        var to = _marks[next];
        var share = to.Easing.At((time - from.Time) / (to.Time - from.Time));
        return (Vector3.Lerp(from.Place, to.Place, share), float.Lerp(from.Yaw, to.Yaw, share));
    }

    internal RootStep Between(float start, float end)
    {
        var (place, yaw) = At(start);
        var (target, heading) = At(end);
        return new(Vector3.Transform(target - place, Rotations.Euler(0, -yaw, 0)), heading - yaw);
    }
}
