/*
 * Draws hoops of web round a figure's joints, steered by two numbers: the time since it was
 * enabled winds them on, and the falling opacity of the material breaks them. Draw first reads the
 * joints into _middles, on which both the ropes and the bands rely. Each band takes its centre
 * from a curve through those points and its radii from Chain, and both look up their place with
 * Knot.Find. The result is packed into a Band, whose sides are drawn once as ink and once as web.
 */
namespace Arena.Content.Effects;

/// <summary>
/// Bandages of web round a whole body. Switched on, they wind up from the feet; as "_Opacity" falls they break one by one from the top.
/// </summary>
public sealed class Cocoon : DrawnEffect, ILateUpdate
{
    private const int BandCount = 19;
    private const int Corners = 14;
    private const int RopeCount = 5;
    private const float WindingTime = 0.22f;

    private static readonly EffectColor White = EffectColor.FromHex(0xF8F9FF);
    private static readonly EffectColor Grey = EffectColor.FromHex(0xE4E2F6);
    private static readonly EffectColor Shade = EffectColor.FromHex(0xA9A0D4);
    private static readonly EffectColor Ink = EffectColor.FromHex(0x2A1F44);

    /// <summary>Through the middle of the body: height as a share of the bandaged part, radii to the side and to the front.</summary>
    private static readonly Knot[] Chain =
    [
        new(0, 0.125f, 0.150f, 0.5f),
        new(0.30f, 0.185f, 0.165f, 0.5f),
        new(0.62f, 0.335f, 0.235f, 1.1f),
        new(0.78f, 0.315f, 0.220f, 1.1f),
        new(0.88f, 0.300f, 0.210f, 1.1f),
        new(1.04f, 0.190f, 0.165f, 1.1f),
    ];

    /// <summary>
    /// One point for each knot of Chain, in the same order from feet to neck. FindMiddles fills it
    /// by fixed index, so a new knot needs a joint there too.
    /// </summary>
    private readonly Vector3[] _middles = new Vector3[Chain.Length];
    private float _age;

    /// <summary>Whose body it is.</summary>
    public required FigureRenderer Body { get; init; }

    /// <summary>
    /// Starts at full opacity, which Broken reads as 0, so the web is whole.
    /// </summary>
    public Material Material { get; } = new((FigureRenderer.Opacity, Vector4.One));

    private float Wound => MathF.Min(1, _age / WindingTime);
    private float Broken => 1 - Math.Clamp(Material.GetFloat(FigureRenderer.Opacity), 0, 1);
    private float Scale => Body.Figure.Proportions.Scale;

    public override Vector3 Middle => Body.Joint(Bone.Chest);

    public void LateUpdate(float deltaTime) => _age += deltaTime;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Without this a cocoon that is switched on again would appear fully wound.
        _age = 0;
    }

    protected override void Draw(EffectCanvas canvas)
    {
        if (Broken >= 1) return;
        FindMiddles();
        if (Wound > 0.6f && Broken < 0.3f) DrawRopes(canvas);
        for (var i = 0; i < BandCount; i++)
        {
            // At a Wound of 0.5 this is 9.5 - i: bands 0 to 8 are complete, band 9 is half round
            // and the rest are missing.
            var wound = Math.Clamp(Wound * BandCount - i, 0, 1);
            // The top band loosens first and each lower one 1/22 of Broken later, taking 3/22 to
            // go. At 0.5, bands 10 and up are gone, 9 and 8 are loosening, and 7 and below are
            // tight. Band 0 goes at 21/22, before Draw stops altogether.
            var loose = Math.Clamp(Broken * (BandCount + 3) - (BandCount - 1 - i), 0, 3) / 3;
            if (wound > 0 && loose < 1) DrawBand(canvas, i, wound, loose);
        }
    }

    /// <summary>
    /// Runs at every drawing, so that the web follows the pose. Feet and shins are averaged because
    /// the chain runs between the legs.
    /// </summary>
    private void FindMiddles()
    {
        _middles[0] = (Body.Joint(Bone.LeftFoot) + Body.Joint(Bone.RightFoot)) / 2;
        _middles[1] = (Body.Joint(Bone.LeftShin) + Body.Joint(Bone.RightShin)) / 2;
        _middles[2] = Body.Joint(Bone.Hips);
        _middles[3] = Body.Joint(Bone.Chest);
        _middles[4] = Body.Joint(Bone.UpperChest);
        _middles[5] = Body.Joint(Bone.Neck);
    }

    /// <summary>They hold it to the floor.</summary>
    private void DrawRopes(EffectCanvas canvas)
    {
        for (var i = 0; i < RopeCount; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / RopeCount + 0.4f);
            var outwards = new Vector3(cos, 0, sin) * Scale;
            // Even ropes start at the shins, odd ones 70% of the way up to the hips.
            var top = Vector3.Lerp(_middles[1], _middles[2], i % 2 * 0.7f) + outwards * 0.12f;
            var foot = (_middles[0] + outwards * (0.62f + 0.12f * (i % 2))) with { Y = 0.01f };
            // The rope shoots out from the body and reaches the floor when Wound is 0.85.
            foot = Vector3.Lerp(top, foot, MathF.Min(1, (Wound - 0.6f) * 4));
            canvas.InkedLine(top, foot, canvas.AtLeast(foot, 0.018f, 1.8f), White, Ink, canvas.InkAt(foot) / 2);
        }
    }

    /// <param name="loose">0 is tight; then it widens, falls and is gone at 1.</param>
    private void DrawBand(EffectCanvas canvas, int index, float wound, float loose)
    {
        var share = (index + 0.35f) / BandCount;
        var size = Knot.At(share);

        // Along a round way through the body, or bands would gape at bent knees.
        const float step = 0.08f;
        // The direction of the curve here, from a point on either side. For the end bands these
        // points lie slightly beyond the chain.
        var axis = Vector3.Normalize(MiddleAt(share + step) - MiddleAt(share - step));
        var bodyRight = Vector3.Cross(Vector3.UnitY, Transform.Forward);
        // Taking away the part along the axis keeps the band square to a leaning body. Side and
        // axis are then perpendicular unit vectors, so front has length 1 as well and can be
        // scaled to a radius below.
        var side = Vector3.Normalize(bodyRight - axis * Vector3.Dot(bodyRight, axis));
        var front = Vector3.Cross(side, axis);
        var centre = MiddleAt(share) - new Vector3(0, loose * 0.22f, 0);

        // Nearer to the eye, or fists and pads would poke through.
        centre += Vector3.Normalize(canvas.Eye - centre) * (0.21f * Scale);
        var width = Scale * (1 + loose * 0.45f);
        // Zero for an average build. At a Girth of 1.2, a Fatness of 1.1 widens the side by 22%,
        // while the front grows by 10%.
        var girth = Girth - 1;
        side *= size.Side * width * (1 + girth * size.Fatness);
        front *= size.Front * width * (1 + girth * 0.5f);
        var band = new Band(centre, side, front, axis, 0.098f * Scale * (1 - loose * 0.8f), Tilt(index), index);
        // A band that is half wound has 7 of its 14 sides.
        var corners = (int)(Corners * wound);
        // The larger ink shape goes first, so that the band on top leaves a rim of it.
        Draw(canvas, band, corners, canvas.InkAt(centre) * 0.55f);
        Draw(canvas, band, corners, 0);
    }

    private Vector3 MiddleAt(float share)
    {
        var (knot, between) = Knot.Find(share);
        // The curve also needs a neighbour on each side; at the ends the last knot stands in for
        // it.
        var (before, after) = (Math.Max(knot - 1, 0), Math.Min(knot + 2, Chain.Length - 1));
        return Splines.Between(_middles[before], _middles[knot], _middles[knot + 1], _middles[after], between);
    }

    /// <param name="ink">Metres by which the ink is larger, or 0 for the band itself.</param>
    private static void Draw(EffectCanvas canvas, in Band band, int corners, float ink)
    {
        var towardsEye = Vector3.Normalize(canvas.Eye - band.Centre);
        for (var i = 0; i < corners; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 0.5f) / Corners);
            // The normal of an ellipse: dividing by the squared length turns each radius into its
            // inverse, so flat sides face the right way.
            var normal = Vector3.Normalize(band.Side * cos / band.Side.LengthSquared() + band.Front * sin / band.Front.LengthSquared());
            // Sides turned away from the eye are skipped. Ink reaches further round, or the
            // outline would be missing at the edges.
            if (Vector3.Dot(normal, towardsEye) < (ink > 0 ? -0.30f : -0.02f)) continue;

            float from = MathF.Tau * i / Corners, to = MathF.Tau * (i + 1) / Corners;
            var tone = ink > 0 ? Ink : Vector3.Dot(normal, canvas.Light) <= 0.02f ? Shade : band.Index % 2 == 0 ? White : Grey;
            canvas.Quad(band.Point(from, -1, ink), band.Point(to, -1, ink), band.Point(to, 1, ink), band.Point(from, 1, ink), tone);
        }
    }

    private float Girth => (Body.Figure.Proportions.Bulk + Body.Figure.Proportions.Shoulder) / 2;
    /// <summary>
    /// Neighbours lean opposite ways by three different amounts, so the pattern repeats after six
    /// bands.
    /// </summary>
    private float Tilt(int index) => (index % 2 == 0 ? 1 : -1) * (0.035f + 0.012f * (index % 3)) * Scale;

    /// <param name="Fatness">How much wider it gets for broad bodies.</param>
    private readonly record struct Knot(float Place, float Side, float Front, float Fatness)
    {
        public static (int Knot, float Between) Find(float share)
        {
            // Stops at the last knot but one, so that knot + 1 exists. A share of 0.5 gives knot 1
            // and 0.2 / 0.32 = 0.625; shares outside the chain give values below 0 or above 1.
            var knot = 0;
            while (knot < Chain.Length - 2 && Chain[knot + 1].Place < share) knot++;
            return (knot, (share - Chain[knot].Place) / (Chain[knot + 1].Place - Chain[knot].Place));
        }

        public static Knot At(float share)
        {
            var (knot, between) = Find(share);
            var (from, to) = (Chain[knot], Chain[knot + 1]);
            return new(share, float.Lerp(from.Side, to.Side, between), float.Lerp(from.Front, to.Front, between),
                float.Lerp(from.Fatness, to.Fatness, between));
        }
    }

    private readonly record struct Band(Vector3 Centre, Vector3 Side, Vector3 Front, Vector3 Axis, float HalfHeight, float Tilt, int Index)
    {
        /// <param name="edge">-1 is the lower, 1 the upper edge.</param>
        public Vector3 Point(float angle, int edge, float ink)
        {
            var (sin, cos) = MathF.SinCos(angle);
            var outwards = Side * cos + Front * sin;
            if (ink > 0) outwards += Vector3.Normalize(outwards) * (ink * 1.6f);
            // The cosine lifts one side of the hoop and lowers the other; adding the index turns
            // the high side from band to band.
            return Centre + outwards + Axis * (edge * (HalfHeight + ink) + MathF.Cos(angle + Index) * Tilt);
        }
    }
}
