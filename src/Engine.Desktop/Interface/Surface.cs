namespace Arena.Engine.Desktop.Interface;

/// <summary>
/// A texture laid over a graphic. Places are canvas units from the upper left corner of the graphic, y down; the surface reaches
/// from <paramref name="Min"/> to <paramref name="Max"/>. An exact one lies pixel on pixel.
/// </summary>
internal readonly record struct Surface(uint Texture, Vector2 Min, Vector2 Max, Vector2 Start, Vector2 Step, bool IsExact = false)
{
    /// <summary>One colour all over: the middle of a small white picture.</summary>
    public static Surface Plain(SheetPlace white, Vector2 size) =>
        new(white.Sheet.Id, Vector2.Zero, size, (white.Min + white.Size / 2) / white.Sheet.Size, Vector2.Zero, IsExact: true);

    /// <summary>What a camera drew: its lowest row comes first.</summary>
    public static Surface OfTarget(uint texture, Vector2 size) => new(texture, Vector2.Zero, size, new(0, 1), new(1 / size.X, -1 / size.Y));

    /// <summary>Stretched if it was painted for another size.</summary>
    public static Surface Of(Painting painting, Vector2 size, in Standing standing)
    {
        var place = painting.Place!;
        var pixel = size / painting.Size / painting.Scale;
        var min = -place.Corner * pixel;
        var sheet = place.Sheet.Size;
        var isExact = size == painting.Size && standing.IsStill(painting.Scale);

        // Filtering at the very edge would mix in the neighbour on the sheet, so it ends in the middle of the empty rim.
        var inset = isExact ? Vector2.Zero : pixel * (PaintedPixels.Rim / 2f);
        var max = min + place.Size * pixel;
        return new(place.Sheet.Id, min + inset, max - inset, (place.Min + place.Corner) / sheet, Vector2.One / pixel / sheet, isExact);
    }

    public Vector2 TextureAt(Vector2 units) => Start + units * Step;
}
