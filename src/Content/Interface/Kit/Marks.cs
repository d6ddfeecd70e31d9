using Arena.Engine.Interface;
using Arena.Engine.Maths;

namespace Arena.Content.Interface.Kit;

/// <summary>Small signs without a frame.</summary>
public static class Marks
{
    /// <summary>Points down at a place.</summary>
    public static readonly Sprite Arrow = new("arrow", new(27), (painter, size) =>
        painter.Body([new(0, 0), new(size.X, 0), new(size.X / 2, size.Y)], Color.White, 4.5f, 3, 3)) { Margin = 16 };
}
