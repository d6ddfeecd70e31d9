/*
 * Gives a figure hair or a beard, bound to the head where the weighting is written out. The wilder
 * styles first add an egg that covers the skull and then root tapering hoses in it, through Tuft,
 * Flash or Spike. Positions go through OnHead, while lock radii are multiplied by HeadSize by
 * hand, so a new lock needs both to fit heads of different sizes. The tiny closing radii stay
 * unscaled, as they only bring a lock to a point.
 */
namespace Arena.Content.Cast.Outfit;

public static class Hair
{
    /// <summary>Wild hair whose two largest tufts stand like a lynx's ears.</summary>
    public static void Tufts(FigureBuilder figure)
    {
        var size = figure.HeadSize;
        var skull = new CrossSection(figure.OnHead(0, 0.155, -0.014), 0.097f * size, 0.088f * size, 0.110f * size);
        figure.Add(TubeShapes.Egg(skull, Vector3.UnitY, 0.100f * size, Swatch.Hair, Limbs.On(Bone.Head), figure.Segments(14)));

        foreach (var side in new[] { 1, -1 })
        {
            // This pair has the widest root and the highest tips of the three, so it forms the
            // ears. The other two point outwards and back, lower down.
            Tuft(figure, new(0.058f * side, 0.190f, 0.005f), new(0.150f * side, 0.300f, -0.015f), 0.056f);
            Tuft(figure, new(0.055f * side, 0.150f, -0.060f), new(0.140f * side, 0.195f, -0.130f), 0.050f);
            Tuft(figure, new(0.050f * side, 0.100f, -0.080f), new(0.090f * side, 0.075f, -0.175f), 0.042f);
        }

        // The single locks lean to different sides, which breaks the symmetry of the mirrored
        // pairs.
        Tuft(figure, new(0.022f, 0.205f, 0.055f), new(-0.060f, 0.275f, 0.150f), 0.054f);
        Tuft(figure, new(-0.030f, 0.220f, 0.010f), new(-0.062f, 0.335f, 0.045f), 0.050f);
        Tuft(figure, new(0.030f, 0.220f, -0.015f), new(0.050f, 0.350f, -0.010f), 0.052f);
        Tuft(figure, new(0, 0.200f, -0.060f), new(-0.010f, 0.310f, -0.130f), 0.056f);
        Tuft(figure, new(0, 0.140f, -0.085f), new(0, 0.165f, -0.215f), 0.054f);
    }

    /// <summary>Six flat spikes in a row from brow to nape.</summary>
    public static void Mohawk(FigureBuilder figure)
    {
        // Arguments are root height and depth, then tip height and depth. The tips climb to 0.395
        // at the third spike and fall towards the nape, and their depth runs from ahead to behind,
        // which fans them out.
        Spike(figure, 0.200, 0.070, 0.330, 0.150);
        Spike(figure, 0.225, 0.030, 0.385, 0.070);
        Spike(figure, 0.232, -0.020, 0.395, -0.030);
        Spike(figure, 0.215, -0.070, 0.365, -0.130);
        Spike(figure, 0.165, -0.100, 0.285, -0.205);
        Spike(figure, 0.100, -0.105, 0.170, -0.225);
    }

    /// <summary>It stands on end, every lock bent like a flash of lightning.</summary>
    public static void Charged(FigureBuilder figure)
    {
        var size = figure.HeadSize;
        var skull = new CrossSection(figure.OnHead(0, 0.150, -0.018), 0.099f * size, 0.084f * size, 0.112f * size);
        figure.Add(TubeShapes.Egg(skull, Vector3.UnitY, 0.096f * size, Swatch.Hair, Limbs.On(Bone.Head), figure.Segments(12)));
        foreach (var side in new[] { 1, -1 })
        {
            Flash(figure, angle: 26 * side, length: 0.30f, back: 0.02f, Swatch.Hair);
            Flash(figure, angle: 62 * side, length: 0.27f, back: 0.05f, Swatch.Hair);
            Flash(figure, angle: 98 * side, length: 0.20f, back: 0.08f, Swatch.Hair);
        }

        // A lone glowing lock, longer than the others and almost upright. It has no mirrored
        // partner.
        Flash(figure, angle: -4, length: 0.36f, back: 0, Swatch.Glow);
    }

    /// <summary>
    /// Rows run from the tip upwards. The last number falls from 0.160 to 0.040, so the beard juts
    /// forward as it goes down.
    /// </summary>
    public static void Beard(FigureBuilder figure) => figure.Shell(Swatch.Hair, 10,
    [
        new(-0.200, 0.008, 0.010, 0.010, 0.160),
        new(-0.160, 0.046, 0.036, 0.040, 0.148),
        new(-0.095, 0.084, 0.060, 0.064, 0.112),
        new(-0.030, 0.096, 0.066, 0.070, 0.066),
        new(0.024, 0.092, 0.060, 0.068, 0.046),
        new(0.040, 0.074, 0.034, 0.055, 0.040),
    ]);

    private static void Tuft(FigureBuilder figure, Vector3 root, Vector3 tip, float radius)
    {
        var from = figure.OnHead(root.X, root.Y, root.Z);
        var to = figure.OnHead(tip.X, tip.Y, tip.Z);
        // Raising the midpoint by 0.012 bends the lock upwards instead of leaving it straight.
        var bow = Vector3.Lerp(from, to, 0.5f) + new Vector3(0, 0.012f, 0);
        radius *= figure.HeadSize;
        figure.Add(TubeShapes.Hose(
            [from, bow, to], [radius, radius * 0.72f, 0.002f], Vector3.UnitY, Swatch.Hair,
            Limbs.On(Bone.Head), segments: 5, flatness: 0.75f));
    }

    /// <param name="angle">Degrees from straight up, as seen from the front.</param>
    private static void Flash(FigureBuilder figure, float angle, float length, float back, Swatch swatch)
    {
        const float Kink = 0.042f;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        var size = figure.HeadSize;
        // Maps a point in the lock's own frame to the head: along follows the angle, across is
        // perpendicular to it in the frontal plane. Depth grows with along, and length divides it,
        // so length must not be zero.
        Vector3 At(float along, float across) =>
            figure.OnHead(sin * along + cos * across, 0.145f + cos * along - sin * across, -0.02f - back * along / length);
        // The sign follows the angle, so the first bend steps further from upright on either side
        // and locks at 26 and -26 degrees mirror each other.
        var inwards = MathF.CopySign(Kink, angle);
        // The two bends lie close together along the lock but on opposite sides of its line. At
        // length 0.30 they are at 0.176 and 0.200, offset by 0.042 and -0.029, and this short step
        // makes the sharp zigzag.
        figure.Add(TubeShapes.Hose(
            [
                At(0.05f, 0), At(0.05f + length * 0.42f, inwards), At(0.05f + length * 0.50f, -inwards * 0.7f),
                At(0.05f + length, inwards * 0.3f),
            ],
            [0.056f * size, 0.040f * size, 0.042f * size, 0.002f],
            Vector3.UnitX * cos - Vector3.UnitY * sin, swatch, Limbs.On(Bone.Head), segments: 5, flatness: 0.55f));
    }

    private static void Spike(FigureBuilder figure, double rootHeight, double rootAhead, double tipHeight, double tipAhead)
    {
        var root = figure.OnHead(0, rootHeight, rootAhead);
        var tip = figure.OnHead(0, tipHeight, tipAhead);
        var size = figure.HeadSize;
        // The cross product is perpendicular to the spike and lies in the head's middle plane. The
        // broad side therefore runs from front to back, and the flatness thins the spike sideways.
        figure.Add(TubeShapes.Hose(
            [root, Vector3.Lerp(root, tip, 0.55f), tip], [0.052f * size, 0.044f * size, 0.003f],
            Vector3.Cross(Vector3.UnitX, tip - root), Swatch.Hair, Limbs.On(Bone.Head), segments: 5, flatness: 0.42f));
    }
}
