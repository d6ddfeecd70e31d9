using Arena.Engine.Drawing;
using Arena.Engine.Interface.Vectors;

namespace Arena.Engine.Interface;

/// <summary>
/// A picture that is painted by code, for the size at which it is shown. So it is sharp in every window, and a frame keeps the width
/// of its border however large it gets. Sprites of one name are the same picture; one without a painter is empty.
/// </summary>
public sealed record Sprite(string Name, Vector2 Size = default, Action<IPainter, Vector2>? Painter = null)
{
    /// <summary>A plain white area, to be coloured by the image that shows it.</summary>
    public static readonly Sprite Plain = new("plain");

    /// <summary>How far it paints beyond its rectangle: outlines and shadows.</summary>
    public float Margin { get; init; }

    /// <summary>What <see cref="IPainter.DrawPhoto"/> draws. The sprite is painted without it until it has been taken.</summary>
    public Photo? Photo { get; init; }

    public bool IsEmpty => Painter is null && this != Plain;

    /// <summary>
    /// Called when a size is shown for the first time, not always on the main thread: it must not look at anything that changes.
    /// </summary>
    public void Paint(IPainter painter, Vector2 shownSize) => Painter?.Invoke(painter, shownSize);

    public bool Equals(Sprite? other) => ReferenceEquals(this, other) || other is not null && other.Name == Name;
    public override int GetHashCode() => Name.GetHashCode();
    public override string ToString() => Name;
}
