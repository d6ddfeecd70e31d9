namespace Arena.Content.Interface.Photos;

/// <summary>Ways to lay a sprite's photo into its rectangle without distorting it.</summary>
internal static class PhotoPainting
{
    /// <summary>All of it, standing on the middle of the lower edge.</summary>
    public static void DrawWhole(this IPainter painter, Photo photo, Vector2 size, Color? flat = null, Vector2 shift = default)
    {
        var shown = photo.Size * Math.Min(size.X / photo.Width, size.Y / photo.Height);
        painter.DrawPhoto((size - shown) * new Vector2(0.5f, 1) + shift, shown, flat);
    }

    /// <summary>So large that it leaves nothing free. Clip it.</summary>
    public static void DrawCovering(this IPainter painter, Photo photo, Vector2 size)
    {
        var shown = photo.Size * Math.Max(size.X / photo.Width, size.Y / photo.Height);
        painter.DrawPhoto((size - shown) / 2, shown);
    }
}
