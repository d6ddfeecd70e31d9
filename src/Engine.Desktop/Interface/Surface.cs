using System.Numerics;
using Raylib_cs;

namespace Arena.Engine.Desktop.Interface;

/// <summary>
/// A texture laid over a graphic. Places are canvas units from the upper left corner of the graphic, y down; the surface reaches
/// from <paramref name="Min"/> to <paramref name="Max"/>.
/// </summary>
internal readonly record struct Surface(uint Texture, Vector2 Min, Vector2 Max, Vector2 Start, Vector2 Step)
{
    public static Surface White(Vector2 size) => new(Rlgl.GetTextureIdDefault(), Vector2.Zero, size, new(0.5f), Vector2.Zero);

    /// <summary>What a camera drew: its lowest row comes first.</summary>
    public static Surface OfTarget(uint texture, Vector2 size) => new(texture, Vector2.Zero, size, new(0, 1), new(1 / size.X, -1 / size.Y));

    /// <summary>Stretched if it was painted for another size.</summary>
    public static Surface Of(Painting painting, Vector2 size)
    {
        var place = painting.Place!;
        var pixel = size / painting.Size / painting.Scale;
        var corner = new Vector2(painting.Corner);
        var min = -corner * pixel;
        var start = (new Vector2(place.X, place.Y) + corner) / place.Sheet.Size;
        return new(place.Sheet.Id, min, min + new Vector2(painting.Width, painting.Height) * pixel, start, Vector2.One / pixel / place.Sheet.Size);
    }

    public Vector2 TextureAt(Vector2 units) => Start + units * Step;
}
