using System.Numerics;

namespace Arena.Engine.Animation;

/// <summary>The three bones of a scarf or cape: damped points that hang on the back and flutter in the wind.</summary>
internal sealed class Tail
{
    private const float Segment = 0.25f;

    private readonly Vector3[] points = new Vector3[4];
    private readonly Vector3[] speeds = new Vector3[4];
    private float flutter;
    private bool isHung;

    public Vector3 this[int index] => points[index];

    /// <summary>Hangs it anew, after its owner was moved somewhere else at once.</summary>
    public void Reset() => isHung = false;

    /// <param name="root">Where it is fixed, in the world; so are the others.</param>
    /// <param name="back">Away from the back.</param>
    /// <param name="right">To the right of the chest.</param>
    /// <param name="skull">Middle of the head, which it may not cover.</param>
    /// <param name="floor">Height below which it doesn't hang.</param>
    public void Move(
        Vector3 root, Vector3 back, Vector3 right, Vector3 skull, float floor, float scale, Vector3 wind, float seconds)
    {
        if (!isHung)
            Hang(root, back, scale);
        points[0] = root;
        if (seconds <= 0)
            return;

        seconds = MathF.Min(seconds, 0.033f);
        var breeze = new Vector2(wind.X, wind.Z).Length();
        flutter += seconds * (9 + 2 * breeze);
        var across = (right + new Vector3(0, 0.5f, 0)) * (2 + 2.2f * breeze);
        var pull = new Vector3(0, -7.5f, 0) + wind + back * 4;
        for (var i = 1; i < points.Length; i++)
        {
            speeds[i] += (pull + across * MathF.Sin(flutter - i * 1.7f)) * seconds;
            speeds[i] *= MathF.Exp(-3.2f * seconds);
            points[i] = Hold(points[i - 1], points[i] + speeds[i] * seconds, back, skull, scale);
            points[i].Y = MathF.Max(points[i].Y, floor + 0.04f);
        }
    }

    private void Hang(Vector3 root, Vector3 back, float scale)
    {
        isHung = true;
        var down = Vector3.Normalize(back * 0.66f - Vector3.UnitY * 0.75f);
        for (var i = 0; i < points.Length; i++)
        {
            points[i] = root + down * (Segment * scale * i);
            speeds[i] = default;
        }
    }

    /// <summary>Keeps a point at its distance from the one above, off the back and the face.</summary>
    private static Vector3 Hold(Vector3 above, Vector3 point, Vector3 back, Vector3 skull, float scale)
    {
        var direction = Vector3.Normalize(point - above);
        var off = Vector3.Dot(direction, back);
        if (off < 0.22f)
            direction = Vector3.Normalize(direction + back * (0.22f - off));
        point = above + direction * (Segment * scale);

        var fromSkull = point - skull;
        var distance = fromSkull.Length();
        var least = 0.24f * scale;
        return distance < least && distance > 1e-3f ? skull + fromSkull * (least / distance) : point;
    }
}
