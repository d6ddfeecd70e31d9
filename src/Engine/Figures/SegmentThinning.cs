using static System.MathF;

namespace Arena.Engine.Figures;

/// <summary>Takes segments from thin tubes, such as thumbs and straps, which are written with as many for every level of detail.</summary>
internal static class SegmentThinning
{
    private const int Fewest = 4;

    // A squarer ring needs its corners.
    private const float Roundest = 2.5f;

    /// <param name="tolerance">Metres by which the outline may move.</param>
    public static int Count(Tube tube, float tolerance)
    {
        // The parts of the body, which have textures, count theirs by the level of detail already.
        if (tube.Part != BodyPart.Swatch || tube.Rings.Any(HasCorners)) return tube.Segments;
        var radius = tube.Rings.Max(ring => Max(ring.Width, Max(ring.Front, ring.Back)));
        var needed = tolerance < radius ? (int)Ceiling(PI / Acos(1 - tolerance / radius)) : Fewest;
        return Math.Min(tube.Segments, Math.Max(Fewest, needed));
    }

    private static bool HasCorners(CrossSection ring) => ring.Squareness > Roundest || ring.Pleats != 0 || ring.Zigzag != 0;
}
