/*
 * Draws anatomy and clothing creases for one point of a body at a time. Each method works out how
 * far the point is from a shape and hands that distance to Line or Fill with a width or a colour.
 * Max of two distances keeps only what lies within both, which is how lines get their ends. The
 * point comes by ref, so the marks stay with the caller's value.
 */
using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;

namespace Arena.Content.Cast;

/// <summary>Ink lines that most costumes share.</summary>
public static class BodyDetails
{
    public static void Muscles(this ref CostumePoint at, float strength)
    {
        var (x, y) = (at.X, at.Y);
        if (!at.IsFront)
        {
            at.Line(ToPath(x, y, 0, 1.46f, 0, 1.08f), 0.006f, strength);
            // Dividing by the shoulder width makes the line move outwards with broad shoulders: at
            // 1.2, what is written as 0.05 appears at 0.06.
            at.Line(ToPath(x / at.Shoulder, y, 0.05f, 1.42f, 0.085f, 1.33f, 0.145f, 1.30f), 0.006f, strength * 0.8f);
            return;
        }

        at.Chest(strength);
        at.Line(ToPath(x, y, 0, 1.42f, 0, 1.10f), 0.005f, strength * 0.9f);
        // Gives three rows, at 1.245, 1.19 and 1.135; the next would be 1.08 and ends the loop.
        for (var row = 1.245f; row > 1.1f; row -= 0.055f)
            at.Line(ToPath(x, y, 0.008f, row, 0.05f, row + 0.006f), 0.005f, strength * 0.75f);
        at.Line(ToPath(x, y, 0.066f, 1.28f, 0.070f, 1.18f, 0.058f, 1.08f), 0.005f, strength * 0.8f);
        at.Line(ToPath(x, y, 0.02f, 1.445f, 0.10f, 1.462f), 0.005f, strength * 0.8f);
    }

    /// <summary>The line below the chest.</summary>
    public static void Chest(this ref CostumePoint at, float strength) =>
        at.Line(ToPath(at.X / at.Shoulder, at.Y, 0.010f, 1.318f, 0.06f, 1.300f, 0.115f, 1.308f, 0.150f, 1.345f), 0.0065f, strength);

    public static void Fingers(this ref CostumePoint at)
    {
        if (at.Along < 0.6f) return;
        var across = Sin(at.Around) * 0.054f;
        // Three lines, 0.026 apart, part four fingers, and the second term starts them at 0.612
        // along the arm. The early return at 0.6 leaves room for the width of the line.
        for (var i = -1; i <= 1; i++) at.Line(Max(Abs(across - i * 0.026f), 0.612f - at.Along), 0.005f, 0.8f);
    }

    public static void Biceps(this ref CostumePoint at)
    {
        // The crease bends round the arm, from 0.125 where Around is 0 to 0.085 on the opposite
        // side. The second term ends it where FromOutside passes 1.1.
        at.Line(Max(Abs(at.Along - 0.105f - 0.02f * Cos(at.Around)), at.FromOutside - 1.1f), 0.006f, 0.55f);
        at.Line(Max(Abs(at.Around) * 0.05f, Abs(at.Along - 0.19f) - 0.05f), 0.005f, 0.5f);
    }

    public static void Knee(this ref CostumePoint at) =>
        at.Line(ToPath(Abs(at.Around) * 0.06f, at.Y, 0.035f, 0.56f, 0, 0.575f), 0.005f, 0.6f);

    /// <summary>Creases of trousers at knee and thigh.</summary>
    public static void Folds(this ref CostumePoint at)
    {
        var across = at.Around * 0.07f;
        at.Line(ToPath(across, at.Y, -0.03f, 0.56f, 0.05f, 0.545f), 0.005f);
        at.Line(ToPath(across, at.Y, -0.05f, 0.50f, 0.03f, 0.49f), 0.005f);
        at.Line(ToPath(across, at.Y, -0.04f, 0.83f, 0.03f, 0.80f), 0.005f);
    }

    /// <summary>Laces up the front of a boot.</summary>
    public static void Laces(this ref CostumePoint at, int count = 4, float step = 0.055f, float halfWidth = 9)
    {
        // By default the laces lie at 0.10, 0.155, 0.21 and 0.265. The default half width of 9 is
        // far more than Around * 0.05 reaches, so they run all the way round; a small value cuts
        // them short.
        for (var i = 0; i < count; i++)
            at.Line(Max(Abs(at.Y - 0.10f - i * step), Abs(at.Around) * 0.05f - halfWidth), 0.007f, 0.7f);
    }

    /// <summary>A boot with a dark sole, and a seam where its cap begins.</summary>
    public static void Shoe(this ref CostumePoint at, float cap = 0.105f)
    {
        var boot = at.Colors.Boot;
        at.Base(boot);
        // Must follow Base, which would cover it. The sole is whatever lies below a height of
        // 0.020.
        at.Fill(at.Y - 0.020f, Engine.Maths.Color.Lerp(boot, new(0.08f, 0.07f, 0.12f), 0.72f));
        if (cap > 0) at.Line(Abs(at.Along - cap), 0.005f);
    }
}
