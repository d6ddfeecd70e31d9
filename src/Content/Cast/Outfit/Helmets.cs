/*
 * Builds helmets, masks, horns and fins on the head from shells, discs and hoses. Shell rows list
 * height, width, front and back reach, and centre depth, and a small front reach leaves the face
 * open. Most hose points go through OnHead, but the streaming tail leaves the head's frame and
 * continues in model heights, where WeighTail hands it to the tail bones. The points of that tail
 * and the limits in WeighTail therefore depend on each other.
 */
using static Arena.Engine.Maths.Ease;

namespace Arena.Content.Cast.Outfit;

public static class Helmets
{
    /// <summary>An open helmet with a fan from ear to ear, which reads from the front and from behind.</summary>
    public static void Crested(FigureBuilder figure)
    {
        // The front reach stays near 0.05 up to height 0.105 and jumps to 0.122 at 0.150. That
        // jump is the upper edge of the face opening.
        figure.Shell(Swatch.Metal, 16,
        [
            new(-0.030, 0.084, 0.006, 0.098, -0.018),
            new(-0.024, 0.104, 0.030, 0.122, -0.018),
            new(0.045, 0.104, 0.052, 0.122, -0.016),
            new(0.105, 0.104, 0.046, 0.124, -0.014),
            new(0.142, 0.106, 0.070, 0.126, -0.012),
            new(0.150, 0.112, 0.122, 0.130, -0.012),
            new(0.172, 0.110, 0.120, 0.126, -0.012),
            new(0.205, 0.094, 0.104, 0.110, -0.012),
            new(0.238, 0.062, 0.070, 0.074, -0.012),
            new(0.252, 0.006, 0.006, 0.006, -0.012),
        ]);
        // Stands 0.007 outside the shell at brow height and covers the step where the opening
        // ends. The first and last rows step in to close the band.
        figure.Shell(Swatch.Accent, 14,
        [
            new(0.134, 0.100, 0.106, 0.122, -0.012),
            new(0.137, 0.119, 0.131, 0.138, -0.012),
            new(0.163, 0.119, 0.131, 0.138, -0.012),
            new(0.166, 0.100, 0.110, 0.122, -0.012),
        ]);

        var points = new Vector3[7];
        var radii = new float[7];
        for (var i = 0; i < points.Length; i++)
        {
            // Spreads seven points over -1.12 to 1.12 radians, about 64 degrees to either side of
            // upright. They lie on an arc of radius 0.205 round height 0.118: the middle one is at
            // 0.323, and the outer ones are near 0.185 sideways and 0.207 up.
            var (sin, cos) = MathF.SinCos((i - 3) / 3f * 1.12f);
            points[i] = figure.OnHead(sin * 0.205, 0.118 + cos * 0.205, -0.020);
            radii[i] = (i is 0 or 6 ? 0.020f : 0.030f) * figure.HeadSize;
        }

        // A flatness above one stretches the hose across its given side, here away from the head.
        // The fan is thus thin from front to back and tall, and its inner edge reaches down to the
        // shell.
        figure.Add(TubeShapes.Hose(points, radii, Vector3.UnitZ, Swatch.Extra, Limbs.On(Bone.Head), segments: 6, flatness: 2.6f));
    }

    /// <summary>Swept back into a flame, with a tail that streams behind.</summary>
    public static void Flame(FigureBuilder figure)
    {
        figure.Shell(Swatch.Metal, 14,
        [
            new(-0.010, 0.060, -0.010, 0.096, -0.012),
            new(0, 0.094, 0.010, 0.112, -0.012),
            new(0.060, 0.098, 0.022, 0.116, -0.012),
            new(0.110, 0.100, 0.030, 0.118, -0.012),
            new(0.148, 0.100, 0.084, 0.118, -0.012),
            new(0.156, 0.100, 0.108, 0.116, -0.012),
            new(0.200, 0.086, 0.094, 0.106, -0.014),
            new(0.236, 0.056, 0.062, 0.076, -0.018),
            new(0.248, 0.006, 0.006, 0.006, -0.020),
        ]);
        Tongue(figure, Swatch.Hair, 0.092f, new(0, 0.185f, 0.010f), new(0.010f, 0.325f, -0.050f), new(-0.020f, 0.460f, -0.215f));
        // The side tongues are not exact mirrors: this one rises to 0.375 and the next to 0.320,
        // so the flame looks uneven.
        Tongue(figure, Swatch.Hair, 0.066f, new(0.050f, 0.170f, -0.030f), new(0.108f, 0.260f, -0.085f), new(0.118f, 0.375f, -0.200f));
        Tongue(figure, Swatch.Hair, 0.062f, new(-0.050f, 0.170f, -0.030f), new(-0.108f, 0.245f, -0.085f), new(-0.150f, 0.320f, -0.210f));
        Tongue(figure, Swatch.Extra, 0.056f, new(0, 0.205f, 0.052f), new(0.004f, 0.285f, 0.026f), new(-0.012f, 0.365f, -0.045f));
        StreamingTail(figure, Swatch.Hair, length: 1, width: 1.05f, back: 0);
        // The second tail is shorter, narrower and set 0.045 further back, so it shows behind the
        // first instead of coinciding with it.
        StreamingTail(figure, Swatch.Extra, length: 0.70f, width: 0.62f, back: 0.045f);
    }

    /// <summary>A soldier's helmet.</summary>
    public static void Bucket(FigureBuilder figure) => figure.Shell(Swatch.Suit, 14,
    [
        new(0.040, 0.086, 0.020, 0.100, -0.012),
        new(0.044, 0.112, 0.040, 0.130, -0.012),
        new(0.135, 0.118, 0.060, 0.134, -0.012),
        new(0.146, 0.122, 0.126, 0.138, -0.010),
        new(0.162, 0.122, 0.128, 0.138, -0.010),
        new(0.215, 0.108, 0.112, 0.120, -0.010),
        new(0.255, 0.068, 0.072, 0.078, -0.010),
        new(0.266, 0.006, 0.006, 0.006, -0.010),
    ]);

    /// <summary>Two lenses and a filter over each cheek.</summary>
    public static void GasMask(FigureBuilder figure)
    {
        var size = figure.HeadSize;
        // The lens rims and the middle disc are left out at a Detail of 0.5 or less. The glowing
        // lenses and the cheek filters are added at any level, so the mask still reads.
        var isNear = figure.Detail > 0.5f;
        if (isNear)
        {
            // The black disc is larger than the lens, 0.042 against 0.032, and sits 0.012 further
            // back, so it shows as a rim round it.
            figure.AddBoth(
                figure.Disc(figure.OnHead(0.042, 0.112, 0.088), new(0.30f, 0.02f, 1), 0.042f * size, 0.026f * size, Swatch.Black));
            figure.Add(figure.Disc(figure.OnHead(0, 0.032, 0.095), new(0, -0.2f, 1), 0.036f * size, 0.030f * size, Swatch.GunSteel));
        }

        figure.AddBoth(figure.Disc(figure.OnHead(0.044, 0.112, 0.100), new(0.30f, 0.02f, 1), 0.032f * size, 0.022f * size, Swatch.Glow));
        figure.AddBoth(
            figure.Disc(figure.OnHead(0.050, 0.008, 0.088), new(0.75f, -0.25f, 1), 0.036f * size, 0.045f * size, Swatch.GunSteel));
    }

    /// <summary>A fish's fin from brow to nape, and a smaller one at each ear.</summary>
    public static void Fins(FigureBuilder figure)
    {
        var size = figure.HeadSize;
        // The points trace the middle of the head from the brow, over the top at 0.300, to the
        // nape. The radii swell behind the crown and nearly vanish at the end.
        figure.Add(TubeShapes.Hose(
            [
                figure.OnHead(0, 0.150, 0.085),
                figure.OnHead(0, 0.240, 0.075),
                figure.OnHead(0, 0.300, 0),
                figure.OnHead(0, 0.300, -0.090),
                figure.OnHead(0, 0.225, -0.170),
                figure.OnHead(0, 0.110, -0.205),
            ],
            [0.012f, 0.044f, 0.066f, 0.070f, 0.054f, 0.004f],
            Vector3.UnitX, Swatch.Accent, Limbs.On(Bone.Head), segments: 6, flatness: 0.26f));
        // Modelled for one ear and added for both. It sweeps outwards, up and back from its root.
        figure.AddBoth(TubeShapes.Hose(
            [figure.OnHead(0.070, 0.130, 0.030), figure.OnHead(0.105, 0.205, -0.020), figure.OnHead(0.165, 0.300, -0.090)],
            [0.034f * size, 0.034f * size, 0.002f],
            Vector3.UnitZ, Swatch.Accent, Limbs.On(Bone.Head), segments: 5, flatness: 0.36f));
    }

    public static void Horns(FigureBuilder figure)
    {
        var size = figure.HeadSize;
        // The points go out to 0.186, then back in to 0.160 while still rising and moving forward,
        // which curls the tips in.
        figure.AddBoth(TubeShapes.Hose(
            [
                figure.OnHead(0.070, 0.165, 0.020),
                figure.OnHead(0.122, 0.190, 0.030),
                figure.OnHead(0.172, 0.235, 0.045),
                figure.OnHead(0.186, 0.300, 0.075),
                figure.OnHead(0.160, 0.360, 0.110),
            ],
            [0.038f * size, 0.035f * size, 0.029f * size, 0.019f * size, 0.002f],
            Vector3.UnitZ, Swatch.Metal, Limbs.On(Bone.Head), segments: 7, flatness: 0.95f));
    }

    /// <summary>An iron cap, and a jaw of its own.</summary>
    public static void IronHead(FigureBuilder figure)
    {
        // The jaw ends at 0.006 and the cap starts at 0.140, so the face between them stays
        // uncovered. The jaw's centres lie ahead of the head's middle to push it forward.
        figure.Shell(Swatch.GunSteel, 12,
        [
            new(-0.060, 0.060, 0.050, 0.050, 0.020),
            new(-0.055, 0.100, 0.092, 0.070, 0.020),
            new(-0.020, 0.112, 0.100, 0.080, 0.012),
            new(0.004, 0.108, 0.094, 0.080, 0.010),
            new(0.006, 0.090, 0.070, 0.070, 0.010),
        ]);
        figure.Shell(Swatch.GunSteel, 12,
        [
            new(0.140, 0.094, 0.098, 0.108, -0.008),
            new(0.143, 0.112, 0.122, 0.122, -0.006),
            new(0.166, 0.114, 0.124, 0.124, -0.006),
            new(0.220, 0.096, 0.096, 0.104, -0.008),
            new(0.252, 0.050, 0.050, 0.055, -0.008),
            new(0.256, 0.005, 0.005, 0.005, -0.008),
        ]);
    }

    /// <summary>
    /// Root, middle and tip are given in head coordinates. The radius is scaled here, so callers
    /// pass it for a head of size one.
    /// </summary>
    private static void Tongue(FigureBuilder figure, Swatch swatch, float radius, Vector3 root, Vector3 middle, Vector3 tip)
    {
        radius *= figure.HeadSize;
        figure.Add(TubeShapes.Hose(
            [figure.OnHead(root.X, root.Y, root.Z), figure.OnHead(middle.X, middle.Y, middle.Z), figure.OnHead(tip.X, tip.Y, tip.Z)],
            [radius, radius * 0.80f, 0.002f], Vector3.UnitX, swatch, Limbs.On(Bone.Head), segments: 6, flatness: 0.62f));
    }

    private static void StreamingTail(FigureBuilder figure, Swatch swatch, float length, float width, float back)
    {
        // The first two points follow the head's size and the others are fixed model positions
        // behind the neck. Length stretches only the last three: the tip is at 0.85 for length 1
        // and at 1.054 for 0.70. A tail set back also leaves the helmet lower, at 0.185.
        Vector3[] points =
        [
            figure.OnHead(0, 0.215, -0.030),
            figure.OnHead(0, back == 0 ? 0.215 : 0.185, -0.130),
            new(0, 1.68f, -0.190f),
            new(0, 1.53f, -0.175f),
            new(0, 1.53f - 0.24f * length, -0.185f),
            new(0, 1.53f - 0.46f * length, -0.190f),
            new(0, 1.53f - 0.68f * length, -0.195f),
        ];
        // Starts at one so that the root stays on the helmet while the rest moves back.
        for (var i = 1; i < points.Length; i++) points[i].Z -= back;
        float[] radii = [0.045f, 0.066f, 0.078f, 0.086f, 0.088f, 0.074f, 0.004f];
        for (var i = 0; i < radii.Length; i++) radii[i] *= width;
        figure.Add(TubeShapes.Hose(points, radii, Vector3.UnitX, swatch, WeighTail, segments: 6, flatness: 0.80f));
    }

    /// <summary>
    /// Above 1.60 the tail belongs to the head alone, so it stays attached when the head turns.
    /// Below that the three tail bones take over in turn, and a shorter tail that ends at 1.054
    /// only partly reaches the third.
    /// </summary>
    private static BoneWeights WeighTail(Vector3 point, float mark) => BoneWeights.All(Bone.Head)
        .Give(Bone.Tail1, Smooth(1.60f, 1.42f, point.Y))
        .Give(Bone.Tail2, Smooth(1.34f, 1.20f, point.Y))
        .Give(Bone.Tail3, Smooth(1.10f, 0.98f, point.Y));
}
