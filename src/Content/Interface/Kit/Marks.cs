using Arena.Engine.Interface;
using Arena.Engine.Interface.Vectors;
using Arena.Engine.Maths;

namespace Arena.Content.Interface.Kit;

/// <summary>Small signs without a frame.</summary>
public static class Marks
{
    /// <summary>Points down at a place.</summary>
    public static readonly Sprite Arrow = new("arrow", new(27), (painter, size) =>
        painter.Body([new(0, 0), new(size.X, 0), new(size.X / 2, size.Y)], Color.White, 4.5f, 3, 3)) { Margin = 16 };

    /// <summary>Look out!</summary>
    public static readonly Sprite Alarm = new("alarm", new(45), (painter, size) =>
    {
        painter.Body(Outline.Burst(size / 2, size * 0.52f, 9, 0.2f, 2, 0.6f), Palette.Sun, 3.9f, 2, 2, hasShadow: false);
        painter.Fill(Shapes.Outline(2, 18.5f, 9, 26.5f, 9, 25, 26, 20, 26), Palette.Ink);
        painter.Fill(Shapes.Circle(22.5f, 32.5f, 3.4f), Palette.Ink);
    }) { Margin = 16 };
}
