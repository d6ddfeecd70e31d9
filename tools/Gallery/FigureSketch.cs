/*
 * Turns the bone positions of one pose into a flat drawing with a sense of depth. Draw first puts
 * the floor marks on the canvas, then collects the strokes of trunk, arms and legs, sorts them
 * from far to near and paints them in that order. Project and Depth use the same view angle, so
 * placing and overlap agree. The origin and body position set at the start of Draw are read again
 * when the collected strokes run.
 */
using SkiaSharp;

namespace Arena.Gallery;

/// <summary>Draws a figure as a few thick strokes: enough to judge a pose, its balance and its outline.</summary>
internal sealed class FigureSketch(SKCanvas canvas, float pixelsPerMetre, float view)
{
    private static readonly SKColor Ink = new(0x1c, 0x14, 0x2a);
    private static readonly SKColor Body = new(0x2a, 0x2f, 0x6a);
    private static readonly SKColor Skin = new(0xe9, 0xa8, 0x78);
    private static readonly SKColor Left = new(0x17, 0x97, 0xa6);
    private static readonly SKColor Right = new(0xff, 0x9a, 0x1f);

    /// <summary>
    /// Filled and emptied within one Draw. A greater depth is further from the viewer.
    /// </summary>
    private readonly List<(float Depth, Action Draw)> _strokes = [];
    private SKPoint _origin;
    private Vector3 _body;

    /// <param name="floor">Where the body's place on the floor lies in the picture.</param>
    public void Draw(MovePicture picture, SKPoint floor)
    {
        _origin = floor;
        _body = picture.Body;
        DrawFloor();
        DrawTrunk(picture);
        DrawArm(picture, Bone.LeftUpperArm, Left);
        DrawArm(picture, Bone.RightUpperArm, Right);
        DrawLeg(picture, Bone.LeftThigh, Left);
        DrawLeg(picture, Bone.RightThigh, Right);

        // The furthest come first, so nearer limbs cover those behind them.
        _strokes.Sort((a, b) => b.Depth.CompareTo(a.Depth));
        foreach (var (_, stroke) in _strokes) stroke();
        _strokes.Clear();
    }

    /// <summary>Marks that stand still in the world, every half metre.</summary>
    private void DrawFloor()
    {
        using var paint = new SKPaint { Color = new(0xbe, 0x96, 0x78), IsAntialias = true };
        for (var x = -2; x <= 2; x++)
        {
            for (var z = -3; z <= 3; z++)
            {
                // The centre snaps to the nearest half metre, so the marks keep to fixed world
                // positions while the body moves past them. With the body at x 1.3 the centre is
                // 1.5, and the marks run from 0.5 to 2.5.
                var mark = new Vector3(MathF.Round(_body.X * 2) / 2 + x * 0.5f, 0, MathF.Round(_body.Z * 2) / 2 + z * 0.5f);
                canvas.DrawCircle(Project(mark), 2, paint);
            }
        }
    }

    private void DrawTrunk(MovePicture picture)
    {
        var (hips, chest, neck, head) = (picture[Bone.Hips], picture[Bone.UpperChest], picture[Bone.Neck], picture[Bone.Head]);
        Stroke(picture[Bone.LeftThigh], picture[Bone.RightThigh], 0.20f, Body);
        Stroke(hips, picture[Bone.Chest], 0.24f, Body);
        Stroke(picture[Bone.Chest], chest, 0.28f, Body);
        Stroke(picture[Bone.LeftUpperArm], picture[Bone.RightUpperArm], 0.15f, Body);
        Stroke(neck, head, 0.10f, Skin);

        // The tiny upward share keeps the vector from being zero when head and neck coincide, as
        // normalizing zero gives NaN.
        var up = Vector3.Normalize(head - neck + Vector3.UnitY * 1e-4f);
        // A stroke of 9 cm with round ends of width 0.21 makes an upright oval, some 30 cm tall,
        // for the head.
        Stroke(head + up * 0.06f, head + up * 0.15f, 0.21f, Skin);
    }

    private void DrawArm(MovePicture picture, Bone upper, SKColor colour)
    {
        // Relies on the order of the Bone enum: forearm and hand must directly follow the upper
        // arm. The same goes for the leg, with its three bones after the thigh.
        var (shoulder, elbow, wrist) = (picture[upper], picture[upper + 1], picture[upper + 2]);
        // Extends the line of the forearm by 8 cm. Elbow and wrist must not coincide, since
        // nothing guards this division.
        var hand = wrist + Vector3.Normalize(wrist - elbow) * 0.08f;
        Stroke(shoulder, elbow, 0.105f, colour);
        Stroke(elbow, wrist, 0.085f, colour);
        Stroke(wrist, hand, 0.115f, Skin);
    }

    private void DrawLeg(MovePicture picture, Bone thigh, SKColor colour)
    {
        var (hip, knee, ankle, toe) = (picture[thigh], picture[thigh + 1], picture[thigh + 2], picture[thigh + 3]);
        Stroke(hip, knee, 0.145f, colour);
        Stroke(knee, ankle, 0.11f, colour);
        Stroke(ankle, toe, 0.08f, Ink);
        // The tip of the foot runs 7 cm on from the toe, level with the floor. When the toe is
        // straight below the ankle the flattened direction is zero, and the small z share then
        // supplies one.
        Stroke(toe, toe + Vector3.Normalize((toe - ankle) with { Y = 0 } + new Vector3(0, 0, 1e-4f)) * 0.07f, 0.06f, Ink);
    }

    /// <summary>
    /// Sorted by the depth of its midpoint. Outline and colour are painted in one action, so a
    /// nearer limb's dark edge also covers the limbs behind it. The outline is 3 pixels wider, 1.5
    /// on each side: at 100 pixels a metre, a width of 0.2 gives 23 and then 20.
    /// </summary>
    private void Stroke(Vector3 from, Vector3 to, float width, SKColor colour) => _strokes.Add((Depth((from + to) / 2), () =>
    {
        using var paint = new SKPaint
        {
            IsAntialias = true, StrokeCap = SKStrokeCap.Round, Style = SKPaintStyle.Stroke,
            Color = Ink, StrokeWidth = width * pixelsPerMetre + 3,
        };
        canvas.DrawLine(Project(from), Project(to), paint);
        paint.Color = colour;
        paint.StrokeWidth = width * pixelsPerMetre;
        canvas.DrawLine(Project(from), Project(to), paint);
    }
    ));

    /// <summary>Seen from a little above; 0 looks from the figure's right, 90 at its face.</summary>
    private SKPoint Project(Vector3 point)
    {
        var (sin, cos) = MathF.SinCos(view * MathF.PI / 180);
        var local = point - _body;
        // At view 0 a point's z runs to the right and its negative x leads away from the viewer.
        var across = local.Z * cos - local.X * sin;
        var away = -local.X * cos - local.Z * sin;
        // Distance raises a point as well as height does: one metre up lifts it 0.95 metres in the
        // picture, one metre away 0.28. Both are subtracted because the canvas counts y downwards.
        return new(_origin.X + across * pixelsPerMetre, _origin.Y - (local.Y * 0.95f + away * 0.28f) * pixelsPerMetre);
    }

    private float Depth(Vector3 point)
    {
        var (sin, cos) = MathF.SinCos(view * MathF.PI / 180);
        // World positions will do here, as leaving out the body shifts all depths alike and keeps
        // their order. Height counts as nearness, in keeping with the view from above.
        return -point.X * cos - point.Z * sin - point.Y * 0.3f;
    }
}
