using Arena.Engine.Input;
using Raylib_cs;

namespace Arena.Engine.Desktop.Window;

/// <summary>Keys for developers that show what the picture hides, and a line that names them.</summary>
public sealed class DebugKeys(World world)
{
    private const int TextSize = 20;

    private static readonly (Key Key, DebugViews View, string Text)[] Keys =
    [
        (Key.F4, DebugViews.Colliders, "F4 colliders"),
        (Key.F5, DebugViews.Triggers, "F5 triggers"),
        (Key.F6, DebugViews.Ground, "F6 ground"),
        (Key.F7, DebugViews.Searches, "F7 searches"),
    ];

    private static readonly Color Off = new(150, 150, 150, 255);

    /// <summary>A layer of the window.</summary>
    public void Draw()
    {
        var lines = world.Drawing.DebugLines;
        var left = 8;
        foreach (var (key, view, text) in Keys)
        {
            if (world.Input.IsPressed(key)) lines.Shown ^= view;
            var width = Raylib.MeasureText(text, TextSize);
            Raylib.DrawRectangle(left - 8, 28, width + 16, 28, new(0, 0, 0, 140));
            Raylib.DrawText(text, left, 32, TextSize, lines.Shows(view) ? Color.White : Off);
            left += width + 16;
        }
    }
}
