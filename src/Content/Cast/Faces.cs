/*
 * Draws eyes, brows, mouths, noses and ears for one point of a head at a time, choosing shapes by
 * the point's Face. ToEye and ToShutEye only measure distances, negative inside an open eye;
 * MaskEyes and Eyes paint with them. Lined is the shared way to put a light shape inside a dark
 * edge, for eyes as for teeth and throat. Later fills cover earlier ones, so edges come first,
 * then the light shape, then details such as pupils and tongue.
 */
using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;

namespace Arena.Content.Cast;

/// <summary>Features in sizes of the head: eyes near (0.037, 0.112), mouth near (0, 0.022). All know three expressions.</summary>
public static class Faces
{
    public static readonly Color Throat = new(0.36f, 0.07f, 0.14f);
    private static readonly Color Tongue = new(0.90f, 0.36f, 0.38f);

    /// <summary>From the edge of an eye that looks angry.</summary>
    public static float ToEye(this in CostumePoint at, float size)
    {
        var x = at.X - 0.038f;
        // Tilts the eye: 0.02 further out, its middle lies 0.006 higher, which gives the angry
        // slant.
        var y = at.Y - 0.112f - x * 0.30f;
        // An ellipse, flattened by the factor 3, whose top is cut off straight by the second term.
        // At size 1 it reaches 0.022 to either side but only 0.0085 upwards.
        return Max(Sqrt(x * x + y * y * 3) / size - 0.022f, y - 0.0085f * size);
    }

    /// <summary>From the line of an eye pressed shut.</summary>
    public static float ToShutEye(this in CostumePoint at) => ToPath(at.X, at.Y, 0.062f, 0.126f, 0.020f, 0.111f, 0.060f, 0.096f);

    /// <summary>Blank eyes of a mask.</summary>
    public static void MaskEyes(this ref CostumePoint at, Color color, float size = 1.45f)
    {
        // Keeps the eyes off the back of the head. The limit is a little more than a quarter turn,
        // 1.57, so that large eyes aren't cut at the sides.
        if (Abs(at.Around) > 1.75f) return;
        if (at.Face == Expression.Hurt) at.Lined(at.ToShutEye() - 0.0062f, color);
        else at.Lined(at.ToEye(at.Face == Expression.Shout ? size * 1.22f : size), color);
    }

    /// <summary>A light shape with a black line round it, which a costume's own ink would leave grey.</summary>
    public static void Lined(this ref CostumePoint at, float distance, Color color, float line = 0.006f)
    {
        // The dark shape is half a line larger and the light one half a line smaller, so the edge
        // has the full width and lies evenly over the outline. In the other order the dark would
        // hide the light.
        at.Fill(distance - line / 2, FigureColors.Dark, 0);
        at.Fill(distance + line / 2, color, 0);
    }

    /// <summary>Eyes with pupils and brows.</summary>
    public static void Eyes(this ref CostumePoint at, Color brow, float size = 1.25f)
    {
        if (!at.IsFront) return;
        if (at.Face == Expression.Hurt)
        {
            at.Line(at.ToShutEye(), 0.0095f, 1);
            at.Fill(ToPath(at.X, at.Y, 0.012f, 0.150f, 0.062f, 0.139f) - 0.0065f, brow, 0);
            return;
        }

        var isShouting = at.Face == Expression.Shout;
        var eye = at.ToEye(isShouting ? size * 1.2f : size);
        at.Lined(eye, FigureColors.White);
        // Only inside the eye, so the slanted lid cuts the pupil as well.
        if (eye < 0) at.Fill(ToDisc(at.X - 0.033f, at.Y - 0.110f, 0.0085f), FigureColors.Dark, 0);
        // A shout lifts the outer brow by 0.010 and lowers its inner end by 0.002, which makes it
        // steeper.
        var raised = isShouting ? 0.010f : 0;
        at.Fill(ToPath(at.X, at.Y, 0.010f, 0.121f - raised * 0.2f, 0.040f, 0.137f + raised, 0.066f, 0.141f + raised) - 0.0068f, brow, 0);
    }

    public static void Mouth(this ref CostumePoint at, float height = 0.022f, float width = 1)
    {
        if (!at.IsFront) return;
        var y = at.Y - height;
        switch (at.Face)
        {
            case Expression.Calm:
                // Across is used here because the smile is lopsided: it ends at -0.022 on one side
                // and rises higher, to 0.026, on the other.
                at.Line(ToPath(at.Across, y, -0.022f * width, 0.003f, 0, 0, 0.026f * width, 0.006f), 0.0062f, 0.95f);
                at.Line(ToPath(at.X, y, 0.006f, -0.012f, 0.012f, -0.011f), 0.004f, 0.5f);
                break;
            case Expression.Hurt:
                at.Teeth(ToBox(at.X, y - 0.001f, 0.026f * width, 0.0105f), y - 0.001f);
                break;
            default:
                // Shouting, and any expression without a case of its own.
                at.OpenMouth(y, width);
                break;
        }
    }

    /// <summary>Clenched teeth inside an outline.</summary>
    public static void Teeth(this ref CostumePoint at, float outline, float fromBite)
    {
        at.Lined(outline, FigureColors.White, 0.005f);
        // The bite and the gaps would otherwise run on over the cheeks.
        if (outline >= 0) return;
        at.Line(Abs(fromBite), 0.0035f, 0.9f);
        at.Line(ToLines(at.X, 0.0135f), 0.003f, 0.8f);
    }

    public static void Nose(this ref CostumePoint at)
    {
        if (at.IsFront) at.Line(ToPath(at.X, at.Y, 0.008f, 0.058f, 0.015f, 0.063f), 0.0045f, 0.65f);
    }

    public static void Ear(this ref CostumePoint at) =>
        at.Line(ToPath(Abs(at.Around) * 0.08f, at.Y, 0.118f, 0.12f, 0.134f, 0.125f, 0.138f, 0.09f, 0.122f, 0.07f), 0.005f, 0.7f);

    private static void OpenMouth(this ref CostumePoint at, float y, float width)
    {
        var across = at.Across / width;
        var outline = Sqrt(across * across + (y + 0.002f) * (y + 0.002f) * 1.5f) - 0.0245f;
        at.Lined(outline, Throat);
        // Stops just inside the edge, so that teeth and tongue stay within the lips. The teeth
        // fill the part above 0.010, and the tongue rises from below; it uses the unscaled Across
        // and keeps its size in a wide mouth.
        if (outline >= -0.002f) return;
        at.Fill(0.010f - y, FigureColors.White, 0.005f);
        at.Fill(ToDisc(at.Across, y + 0.024f, 0.015f), Tongue, 0);
    }
}
