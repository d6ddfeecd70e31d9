using System.Numerics;

namespace Arena.Engine.Animation;

/// <summary>The way that a clip carries the body: place on the floor in leg lengths, and turn to the right in degrees.</summary>
public sealed class RootPath
{
    public readonly record struct Mark(float Time, Vector3 Place, float Yaw, Easing Easing);

    private readonly Mark[] marks;

    public RootPath(IEnumerable<Mark> marks)
    {
        this.marks = marks.ToArray();
        if (this.marks.Length == 0)
            throw new ArgumentException("A root path needs at least one mark.");
    }

    public (Vector3 Place, float Yaw) At(float time)
    {
        var next = 0;
        while (next < marks.Length && marks[next].Time <= time)
            next++;
        if (next == marks.Length)
            return (marks[^1].Place, marks[^1].Yaw);

        var from = next == 0 ? default : marks[next - 1];
        var to = marks[next];
        var share = to.Easing.At((time - from.Time) / (to.Time - from.Time));
        return (Vector3.Lerp(from.Place, to.Place, share), float.Lerp(from.Yaw, to.Yaw, share));
    }
}
