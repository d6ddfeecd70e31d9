namespace Arena.Engine.Desktop.Interface;

/// <summary>How a graphic lies in the window: a corner in pixels, and the way of one canvas unit to its right and down.</summary>
internal readonly record struct Standing(Vector2 Corner, Vector2 Right, Vector2 Down)
{
    /// <summary>Long enough for the ways to be exact.</summary>
    private const float Ruler = 256;

    /// <param name="corner">As seen from the pivot, y up.</param>
    public static Standing Of(in ShownGraphic shown, Vector2 corner)
    {
        var start = OnScreen(shown, corner);
        var right = OnScreen(shown, corner + new Vector2(Ruler, 0)) - start;
        var down = OnScreen(shown, corner - new Vector2(0, Ruler)) - start;
        return new(start, right / Ruler, down / Ruler);
    }

    /// <summary>Pixels to a unit.</summary>
    public float Scale => Right.Length();

    public Vector2 At(Vector2 units) => Corner + Right * units.X + Down * units.Y;

    /// <summary>The same on whole pixels, where a painted picture is as sharp as it was painted.</summary>
    public Standing Settled() => IsUpright ? this with { Corner = new(MathF.Round(Corner.X), MathF.Round(Corner.Y)) } : this;

    /// <summary>Whether a picture of that many pixels to a unit falls on the window pixel by pixel.</summary>
    public bool IsStill(float scale) =>
        IsUpright && Corner.X == MathF.Round(Corner.X) && Corner.Y == MathF.Round(Corner.Y) && MathF.Abs(Right.X - scale) < 1e-3f * scale;

    private bool IsUpright => MathF.Abs(Right.Y) < 1e-5f && MathF.Abs(Down.X) < 1e-5f && Right.X > 0 && Down.Y > 0;

    private static Vector2 OnScreen(in ShownGraphic shown, Vector2 own) =>
        shown.Canvas.ToScreen(shown.Graphic.Rectangle.ToCanvas(own) + shown.Offset);
}
