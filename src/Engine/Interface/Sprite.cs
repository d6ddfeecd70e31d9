using System.Numerics;
using Arena.Engine.Interface.Vectors;

namespace Arena.Engine.Interface;

/// <summary>
/// A picture that is painted by code, for the size at which it is shown. So it is sharp in every window, and a frame keeps the width
/// of its border however large it gets. One without a painter is empty.
/// </summary>
public sealed class Sprite(string name, Vector2 size = default, Action<IPainter, Vector2>? paint = null)
{
    /// <summary>A plain white area, to be coloured by the image that shows it.</summary>
    public static readonly Sprite Plain = new("plain");

    public string Name => name;

    /// <summary>Its natural size.</summary>
    public Vector2 Size => size;

    public bool IsEmpty => paint is null && this != Plain;

    /// <summary>How far it paints beyond its rectangle: outlines and shadows.</summary>
    public float Margin { get; init; }

    /// <summary>Called whenever a size is shown for the first time, not always on the main thread: it must not look at anything that changes.</summary>
    public void Paint(IPainter painter, Vector2 shownSize) => paint?.Invoke(painter, shownSize);

    public override string ToString() => name;
}
