using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;
using static Arena.Engine.Maths.Color;

namespace Arena.Content.Enemies.Costumes;

/// <summary>White tie and tails, charged to the tips of the hair. Thin and very tall, as the other boss is broad.</summary>
public sealed class ConductorCostume : Costume
{
    public static readonly FigureSpec Figure = new("Conductor", new ConductorCostume())
    {
        Proportions = new()
        {
            Scale = 1.34f, Bulk = 0.84f, Shoulder = 1.16f, Hip = 0.90f, Waist = 0.86f, Leg = 1.20f,
            Head = 1.02f, Hand = 1.16f, Foot = 1.12f, NeckDrop = -0.01f,
        },
        Shape = new() { Jaw = 0.84f, GloveFlare = 1.1f, BootFlare = 1, Thigh = 0.92f },
        Palette = new()
        {
            Suit = FromHex(0xF4EEE2), Second = FromHex(0x25224E), Accent = FromHex(0xF7B52C), Extra = FromHex(0x3C3A86),
            Glove = FromHex(0x25224E), Boot = FromHex(0x1C1834), Metal = FromHex(0xF7B52C), Glow = FromHex(0x46E6FF),
            Skin = FromHex(0xD9C3DC), Hair = FromHex(0x3A3590),
        },
        Gear =
        [
            Hair.Charged, Clothes.Collar, Armour.Epaulettes, Clothes.CoatTails(Swatch.Suit, low: 0.34f),
            Clothes.Belt(Swatch.Accent, 1.02f, 1.05f, 1.04f),
        ],
        Weapon = Weapons.Wand,
        Stance = Stances.Ready
            .Hips(0, 0.955, -0.02).Lean(-4, 26).Bend(-4, 0, 4).Look(8, 0, -4)
            .LeftHand(-0.44, 0.10, 0.66).RightHand(0.60, 0.28, 0.34).LeftElbow(-0.8, -1, 0).RightElbow(0.8, -1, 0)
            .LeftFoot(-0.12, 0, 0.26, 0, 4).RightFoot(0.18, 0, -0.24, 0, 58).LeftKnee(-0.1, 0, 1).RightKnee(0.6, 0, 0.8),
        TextureSize = 1024,
    };

    protected override void Torso(ref CostumePoint at)
    {
        if (!at.IsFront)
        {
            at.Line(at.X, 0.006f, 0.8f);
            at.Line(ToPath(at.X, at.Y, 0.09f, 1.44f, 0.065f, 1.06f), 0.006f, 0.6f);
            at.Fill(at.Y - 1.0f, at.Colors.Second);
            return;
        }

        var opening = 0.028f + Max(0, at.Y - 1.08f) * 0.20f;
        at.Fill(at.X - opening, at.Colors.Second, 0.008f);
        at.Fill(Max(at.X - 0.004f - Max(0, at.Y - 1.24f) * 0.28f, 1.24f - at.Y), FigureColors.White, 0.006f);
        at.Fill(Max(Abs(at.X - opening - 0.028f) - 0.028f, 1.17f - at.Y), at.Colors.Extra, 0.007f);
        for (var button = 1.21f; button > 1.04f; button -= 0.06f) at.Fill(ToDisc(at.X, at.Y - button, 0.009f), at.Colors.Accent, 0.004f);
        PaintTie(ref at);
        at.Fill(at.Y - 1.0f, at.Colors.Second);
    }

    protected override void Arm(ref CostumePoint at)
    {
        at.Line(Abs(at.Along - 0.28f), 0.005f);
        PaintFlash(ref at, at.FromOutside * 0.055f, at.Along - 0.20f, 0.9f);
        at.Fill(0.455f - at.Along, at.Colors.Extra, 0.008f);
        at.Fill(ToBand(at.Along, 0.452f, 0.010f), at.Colors.Accent);
        at.Fill(0.510f - at.Along, at.Colors.Glove, 0.008f);
        at.Fingers();
    }

    protected override void Leg(ref CostumePoint at)
    {
        at.Base(at.Colors.Second);
        at.Fill((at.FromOutside - 0.24f) * 0.06f, at.Colors.Glow, 0.007f);
        at.Line(Abs(at.Around) * 0.06f, 0.006f, 0.6f);
        at.Fill(at.Y - 0.13f, at.Colors.Suit, 0.008f);
    }

    protected override void Foot(ref CostumePoint at)
    {
        at.Shoe(cap: 0);
        at.Fill(Max(at.Along - 0.10f, 0.035f - at.Y), at.Colors.Suit, 0.007f);
    }

    protected override void Head(ref CostumePoint at)
    {
        at.Base(at.Colors.Skin);
        if (Abs(at.Around) > 1.3f) at.Fill(0.045f - at.Y, at.Colors.Hair, 0.006f);
        if (!at.IsFront) return;
        var peak = Max(0, 0.024f - at.X);
        at.Fill(0.188f - Min(at.X, 0.07f) * 0.35f - peak * 0.9f - Max(0, at.X - 0.07f) * 2 - at.Y, at.Colors.Hair, 0.006f);
        at.Fill(ToPath(at.X, at.Y, 0.082f, 0.10f, 0.066f, 0.055f, 0.078f, 0.055f, 0.060f, 0.008f) - 0.008f, at.Colors.Hair, 0);
        at.Fill(ToDisc(at.X - 0.038f, at.Y - 0.110f, 0.030f), at.Colors.Second, 0);
        at.MaskEyes(at.Colors.Glow, 1.5f);
        if (at.Face != Expression.Hurt)
            at.Fill(ToPath(at.X, at.Y, 0.012f, 0.132f, 0.046f, 0.158f, 0.084f, 0.176f) - 0.0075f, at.Colors.Hair, 0);
        at.Nose();
        at.Mouth(width: 0.9f);
    }

    private static void PaintTie(ref CostumePoint at)
    {
        var half = 0.010f + at.X * 0.42f;
        at.Fill(Max(Abs(at.Y - 1.452f) - half, at.X - 0.056f), at.Colors.Glow, 0.007f);
    }

    /// <summary>A bolt, pointing down.</summary>
    private static void PaintFlash(ref CostumePoint at, float x, float y, float size)
    {
        x /= size;
        y /= size;
        var bolt = Min(
            Max(Abs(x + y * 0.45f - 0.008f) - 0.013f, Abs(y + 0.026f) - 0.036f),
            Max(Abs(x + (y - 0.012f) * 0.45f + 0.014f) - 0.013f + Max(0, y) * 0.28f, Abs(y - 0.026f) - 0.036f));
        at.Fill(bolt * size, at.Colors.Glow, 0.006f);
    }
}
