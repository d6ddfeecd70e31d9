using Arena.Engine.Animation;

namespace Arena.Engine.Figures;

/// <summary>Shapes that fit themselves to the body they are put on.</summary>
public static class GearShapes
{
    /// <summary>
    /// One ring of a hat or a helmet, in sizes of the head: height above its joint, half width, depth to both sides, centre.
    /// </summary>
    public readonly record struct HeadRing(double Height, double Width, double Front, double Back, double Centre);

    public static void Shell(
        this FigureBuilder figure, Swatch swatch, int segments, ReadOnlySpan<HeadRing> rings, Weighting? weights = null)
    {
        var size = figure.HeadSize;
        var shell = new CrossSection[rings.Length];
        for (var i = 0; i < rings.Length; i++)
        {
            var (height, width, front, back, centre) = rings[i];
            shell[i] = new(figure.OnHead(0, height, centre), (float)width * size, (float)front * size, (float)back * size)
            {
                Squareness = 2.2f,
                Mark = (float)height,
            };
        }

        figure.Add(new(shell, figure.Segments(segments), weights ?? Limbs.On(Bone.Head)) { Swatch = swatch });
    }

    /// <summary>A belt round the torso.</summary>
    public static void Band(this FigureBuilder figure, Swatch swatch, float from, float to, float growth)
    {
        var full = growth + 0.015f;
        CrossSection[] rings =
        [
            Around(figure, from, 0.9f),
            Around(figure, from + 0.004f, full),
            Around(figure, (from + to) / 2, full),
            Around(figure, to - 0.004f, full),
            Around(figure, to, 0.9f),
        ];
        figure.Add(new(rings, figure.Segments(22), BodyTorso.Weigh) { Swatch = swatch });
    }

    /// <summary>A round thing on the head that looks into a direction, such as a lens.</summary>
    public static Tube Disc(this FigureBuilder figure, Vector3 centre, Vector3 direction, float radius, float thickness, Swatch swatch)
    {
        var ahead = Vector3.Normalize(direction);
        var side = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead));
        var up = Vector3.Cross(ahead, side);
        CrossSection At(float along, float size) => new(centre + ahead * along, radius * size) { Side = side, Ahead = up };
        return new(
            [At(-thickness, 0.9f), At(thickness * 0.7f, 1), At(thickness, 0.8f), At(thickness, 0.03f)],
            figure.Detail < 0.5f ? 6 : 8, Limbs.On(Bone.Head))
        {
            Swatch = swatch,
        };
    }

    private static CrossSection Around(FigureBuilder figure, float height, float growth)
    {
        const float Room = 0.006f;
        var torso = figure.TorsoAt(height);
        return torso with
        {
            Width = torso.Width * growth + Room,
            Front = torso.Front * growth + Room,
            Back = torso.Back * growth + Room,
        };
    }
}
