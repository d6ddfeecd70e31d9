using Arena.Engine.Maths;
using Arena.Engine.Scenery;
using Raylib_cs;
using Color = Raylib_cs.Color;

namespace Arena.Gallery;

/// <summary>Draws over an arena seen from above what stops whom, where enemies come in and where things stand.</summary>
internal static class ArenaPlan
{
    private const int TextSize = 16;

    private static readonly Color Wall = new(230, 40, 70);
    private static readonly Color Gate = new(40, 210, 95);
    private static readonly Color Breakable = new(255, 220, 60);
    private static readonly Color Hero = new(40, 220, 230);
    private static readonly Color Paper = new(20, 12, 30, 210);

    public static void Draw(Stage stage, ArenaScenery place)
    {
        foreach (var wall in place.Walls) DrawSolid(stage, wall, Wall);
        foreach (var entrance in place.Entrances)
        {
            DrawSolid(stage, entrance.Gate, Gate);
            DrawArrow(stage, entrance.Point(2.2f), entrance.Point(-1), Gate);
            Write(stage, entrance.Name, entrance.Point(3.4f));
        }

        foreach (var prop in place.Props) Raylib.DrawRing(stage.ToScreen(prop.Position), 9, 12, 0, 360, 20, Breakable);
        DrawArrow(stage, place.Start, place.Start + Angles.DirectionOf(place.StartBearing) * 1.4f, Hero);
        Write(stage, "start", place.Start - Vector3.UnitZ * 0.7f);
        DrawArrow(stage, place.Portrait.Eye, place.Portrait.Hero, Color.White);
        Write(stage, "lobby camera", place.Portrait.Eye - Vector3.UnitZ * 0.7f);
        Raylib.DrawRectangle(10, 8, 176, 110, Paper);
        Raylib.DrawText(place.Name, 18, 14, 32, Color.White);
        Raylib.DrawText("red: wall\ngreen: gate\nyellow: breakable", 18, 54, 18, Color.White);
    }

    private static void DrawSolid(Stage stage, Solid solid, Color color)
    {
        var turn = Rotations.Euler(0, solid.Bearing, 0);
        var last = Corner(3);
        for (var i = 0; i < 4; i++)
        {
            var next = Corner(i);
            Raylib.DrawLineEx(last, next, 2.5f, color);
            last = next;
        }

        Vector2 Corner(int number)
        {
            var (right, back) = number switch { 0 => (-1, -1), 1 => (1, -1), 2 => (1, 1), _ => (-1, 1) };
            return stage.ToScreen(solid.Foot + Vector3.Transform(new(right * solid.Size.X / 2, 0, back * solid.Size.Z / 2), turn));
        }
    }

    private static void DrawArrow(Stage stage, Vector3 from, Vector3 to, Color color)
    {
        var (start, end) = (stage.ToScreen(from), stage.ToScreen(to));
        Raylib.DrawLineEx(start, end, 4, color);
        Raylib.DrawPoly(end, 3, 11, MathF.Atan2(end.Y - start.Y, end.X - start.X) * Angles.ToDegrees, color);
    }

    private static void Write(Stage stage, string text, Vector3 point)
    {
        var middle = stage.ToScreen(point);
        var width = Raylib.MeasureText(text, TextSize);
        Raylib.DrawRectangle((int)middle.X - width / 2 - 4, (int)middle.Y - 2, width + 8, TextSize + 3, Paper);
        Raylib.DrawText(text, (int)middle.X - width / 2, (int)middle.Y, TextSize, Color.White);
    }
}
