using System.Runtime.InteropServices;

namespace Arena.Engine.Drawing;

public readonly record struct DebugLine(Vector3 From, Vector3 To, Color Color);

/// <summary>Lines that developers see over the picture. Whoever wants one adds it again in every frame.</summary>
public sealed class DebugLines
{
    private const int CircleParts = 16;

    private readonly List<DebugLine> _lines = [];

    public DebugViews Shown { get; set; }

    /// <summary>Off, nothing is kept, so that game code may add lines without asking.</summary>
    public bool IsOn => Shown != DebugViews.None;

    public ReadOnlySpan<DebugLine> All => CollectionsMarshal.AsSpan(_lines);

    public bool Shows(DebugViews view) => (Shown & view) != 0;

    public void Add(Vector3 from, Vector3 to, Color color)
    {
        if (IsOn) _lines.Add(new(from, to, color));
    }

    public void AddBox(Vector3 center, Vector3 size, Quaternion turn, Color color)
    {
        var (right, up, forward) = (turn.Right() * size.X / 2, turn.Up() * size.Y / 2, turn.Forward() * size.Z / 2);
        AddEdges(center, right, up, forward, color);
        AddEdges(center, up, forward, right, color);
        AddEdges(center, forward, right, up, color);
    }

    public void AddSphere(Vector3 center, float radius, Color color)
    {
        AddArc(center, Vector3.UnitX * radius, Vector3.UnitZ * radius, CircleParts, color);
        AddArc(center, Vector3.UnitX * radius, Vector3.UnitY * radius, CircleParts, color);
        AddArc(center, Vector3.UnitZ * radius, Vector3.UnitY * radius, CircleParts, color);
    }

    /// <param name="length">Of the part between the round ends.</param>
    public void AddCapsule(Vector3 center, float radius, float length, Quaternion turn, Color color)
    {
        var (right, up, forward) = (turn.Right() * radius, turn.Up(), turn.Forward() * radius);
        for (var end = -1; end <= 1; end += 2)
        {
            var middle = center + up * (end * length / 2);
            AddArc(middle, right, forward, CircleParts, color);
            AddArc(middle, right, up * (end * radius), CircleParts / 2, color);
            AddArc(middle, forward, up * (end * radius), CircleParts / 2, color);
            var side = end * right;
            Add(center + side - up * (length / 2), center + side + up * (length / 2), color);
            side = end * forward;
            Add(center + side - up * (length / 2), center + side + up * (length / 2), color);
        }
    }

    internal void Clear() => _lines.Clear();

    /// <summary>The four edges of a box that run along one direction.</summary>
    private void AddEdges(Vector3 center, Vector3 along, Vector3 one, Vector3 other, Color color)
    {
        foreach (var corner in (ReadOnlySpan<Vector3>)[one + other, one - other, other - one, -one - other])
            Add(center + corner - along, center + corner + along, color);
    }

    /// <summary>From one direction over the other and on, as many sixteenths of a circle as wanted.</summary>
    private void AddArc(Vector3 center, Vector3 from, Vector3 over, int parts, Color color)
    {
        var last = center + from;
        for (var i = 1; i <= parts; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2 * MathF.PI / CircleParts);
            var next = center + from * cosine + over * sine;
            Add(last, next, color);
            last = next;
        }
    }
}
