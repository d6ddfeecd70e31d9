/*
 * Paint builds the tubes of the figure once more, at detail 1, and colours the atlas area of each.
 * For every pixel, PaintRow finds the matching point on the surface and lets the costume colour
 * it. Swatches skip the costume and are filled with plain palette colours at the end. All of this
 * writes to one shared pixel array, and the spec must have a Costume.
 */
using Arena.Engine.Drawing;

namespace Arena.Engine.Figures;

/// <summary>Paints a figure's costume into one texture, on all processors.</summary>
internal sealed class CostumePainter
{
    private readonly FigureSpec _spec;
    private readonly int _size;
    private readonly byte[] _pixels;

    private CostumePainter(FigureSpec spec)
    {
        _spec = spec;
        _size = spec.TextureSize;
        _pixels = new byte[_size * _size * 4];
    }

    public static Texture Paint(FigureSpec spec)
    {
        var painter = new CostumePainter(spec);
        foreach (var tube in new FigureBuilder(spec, detail: 1).Tubes)
            if (tube.Part != BodyPart.Swatch) painter.Paint(new TubeSurface(tube));
        foreach (var swatch in Enum.GetValues<Swatch>()) painter.Fill(AtlasLayout.Of(swatch), spec.Palette[swatch]);
        return new(painter._size, painter._size, painter._pixels);
    }

    private void Paint(TubeSurface surface)
    {
        Paint(surface, Expression.Calm);
        // Only the head has an area for each expression.
        if (surface.Tube.Part != BodyPart.Head) return;
        Paint(surface, Expression.Hurt);
        Paint(surface, Expression.Shout);
    }

    private void Paint(TubeSurface surface, Expression face)
    {
        var tube = surface.Tube;
        var area = AtlasLayout.Of(tube.Part, tube.IsLeft, face);
        // Rows can run side by side without a lock, because each writes only its own pixels and
        // has its own CostumePoint. Both ends are rounded alike, so areas that touch neither
        // overlap nor leave a gap.
        Parallel.For(Pixel(area.Y), Pixel(area.Y + area.Height), row => PaintRow(surface, face, area, row));
    }

    private void PaintRow(TubeSurface surface, Expression face, AtlasArea area, int row)
    {
        var tube = surface.Tube;
        var inner = area.Inner;
        // Clamped to 0 to 1, so pixels in the margin around Inner repeat the nearest edge of the
        // surface.
        var height = ShareOf(row, inner.Y, inner.Height);
        // Stops at the last ring but one, since the blend below also needs ring + 1.
        var ring = 0;
        while (ring < surface.Rings.Length - 2 && surface.Heights[ring + 1] < height) ring++;
        var up = (height - surface.Heights[ring]) / (surface.Heights[ring + 1] - surface.Heights[ring]);
        var along = float.Lerp(surface.Rings[ring].Mark, surface.Rings[ring + 1].Mark, up);

        // One point serves the whole row: Move replaces its place, and Costume.Paint covers the
        // old colour first.
        var spot = new CostumePoint(_spec, tube.Part, !tube.IsLeft, face);
        // Carried from pixel to pixel, as across only grows along the row.
        var column = 0;
        for (var x = Pixel(area.X); x < Pixel(area.X + area.Width); x++)
        {
            var across = ShareOf(x, inner.X, inner.Width);
            while (column < tube.Segments - 1 && Edge(tube, column + 1) < across) column++;
            // Columns need not be equally wide in the atlas, so the share is measured between the
            // edges of this one.
            var right = Math.Clamp((across - Edge(tube, column)) / (Edge(tube, column + 1) - Edge(tube, column)), 0, 1);
            var point = Vector3.Lerp(
                Vector3.Lerp(surface[ring, column], surface[ring, column + 1], right),
                Vector3.Lerp(surface[ring + 1, column], surface[ring + 1, column + 1], right),
                up);
            // Runs from -π to π around the tube. With 22 segments, column 11 gives 0, the front.
            spot.Move(point, -MathF.PI + 2 * MathF.PI * (column + right) / tube.Segments, along);
            _spec.Costume!.Paint(ref spot);
            Put(x, row, spot.Color);
        }
    }

    private static float Edge(Tube tube, int column) => AtlasLayout.Across(tube.Part, column / (float)tube.Segments);

    /// <summary>
    /// Measures from the centre of the pixel, hence the half.
    /// </summary>
    private float ShareOf(int pixel, float from, float length) => Math.Clamp(((pixel + 0.5f) / _size - from) / length, 0, 1);

    private void Fill(AtlasArea area, Color color)
    {
        for (var y = Pixel(area.Y); y < Pixel(area.Y + area.Height); y++)
            for (var x = Pixel(area.X); x < Pixel(area.X + area.Width); x++) Put(x, y, color);
    }

    private int Pixel(float share) => (int)MathF.Round(share * _size);

    private void Put(int x, int y, Color color)
    {
        var place = (y * _size + x) * 4;
        _pixels[place] = Byte(color.R);
        _pixels[place + 1] = Byte(color.G);
        _pixels[place + 2] = Byte(color.B);
        _pixels[place + 3] = 255;
    }

    /// <summary>
    /// Adding a half before the cast rounds to the nearest: 0.5 gives 128, and 1 stays at 255.
    /// </summary>
    private static byte Byte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
