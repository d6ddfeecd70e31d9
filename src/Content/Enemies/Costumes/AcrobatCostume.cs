using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;
using static Arena.Engine.Maths.Color;

namespace Arena.Content.Enemies.Costumes;

/// <summary>A striped suit, and fins on the head.</summary>
public sealed class AcrobatCostume : Costume
{
    public static readonly FigureSpec First = new("Acrobat", new AcrobatCostume())
    {
        Proportions = new()
        {
            Scale = 0.98f, Bulk = 0.82f, Shoulder = 0.92f, Hip = 0.95f, Waist = 0.90f, Leg = 1.12f,
            Head = 1.10f, Hand = 1.12f, Foot = 1.08f,
        },
        Shape = new() { Jaw = 0.92f },
        Palette = new()
        {
            Suit = FromHex(0xF04E6E), Second = FromHex(0x2A2340), Accent = FromHex(0xFFC93C),
            Glove = FromHex(0xFFC93C), Boot = FromHex(0xFFC93C), Metal = FromHex(0x8FF0E8),
            Skin = FromHex(0xE0B090), Hair = FromHex(0x222222),
        },
        Gear = [Helmets.Fins, Clothes.Belt(Swatch.Accent, 1.01f, 1.045f)],
        Stance = Stances.Ready
            .Hips(0, 0.76, -0.10).Lean(8, 44).Bend(14, 0, 6)
            .LeftHand(-0.22, -0.10, 0.84).RightHand(0.62, 0.52, -0.12).LeftElbow(-0.6, -1, 0).RightElbow(0.6, -0.2, -1)
            .LeftFoot(-0.18, 0.01, 0.56, -14, 0).RightFoot(0.26, 0, -0.20, 0, 58).RightKnee(1, 0, 0.5),
    };

    public static readonly FigureSpec Second = First with
    {
        Name = "Acrobat 2",
        Palette = First.Palette with
        {
            Suit = FromHex(0xF5F0E6),
            Second = FromHex(0x2B4A52),
            Accent = FromHex(0xFF5B3A),
            Glove = FromHex(0xFF5B3A),
            Boot = FromHex(0xFF5B3A),
        },
    };

    protected override void Torso(ref CostumePoint at)
    {
        at.Fill(ToLines(at.Y + (at.IsFront ? -1 : 1) * at.X * 0.55f, 0.105f) - 0.026f, at.Colors.Second);
        if (at.IsFront) at.Fill(at.X - 0.055f - Max(0, at.Y - 1.25f) * 0.5f, at.Colors.Suit);
        at.Fill(at.Y - 1.0f, at.Colors.Second);
        at.Muscles(0.35f);
    }

    protected override void Arm(ref CostumePoint at)
    {
        at.Fill(ToLines(at.Along, 0.105f) - 0.026f, at.Colors.Second);
        at.Fill(0.408f - at.Along, at.Colors.Glove, 0.008f);
        at.Fingers();
    }

    protected override void Leg(ref CostumePoint at)
    {
        at.Base(at.Colors.Second);
        at.Fill(ToBand(at.Y, 0.72f, 0.026f), at.Colors.Suit);
        at.Fill(ToBand(at.Y, 0.61f, 0.018f), at.Colors.Suit);
        at.Fill(at.Y - 0.342f, at.Colors.Boot, 0.009f);
    }

    protected override void Foot(ref CostumePoint at) => at.Shoe();

    protected override void Head(ref CostumePoint at)
    {
        at.Base(at.Colors.Second);
        if (Abs(at.Around) < 1.6f)
        {
            if (at.Face == Expression.Hurt) at.MaskEyes(at.Colors.Metal);
            else PaintVisor(ref at);
        }

        if (at.IsFront)
        {
            at.Fill(Max(at.Y - 0.045f, at.X - 0.030f + at.Y * 0.25f), at.Colors.Suit);
            for (var slit = 0.005f; slit < 0.03f; slit += 0.012f) at.Line(Max(Abs(at.Y - slit), at.X - 0.018f), 0.004f);
        }

        at.Fill(Max(at.X - 0.022f, 0.150f - at.Y), at.Colors.Suit);
    }

    private static void PaintVisor(ref CostumePoint at)
    {
        var slant = at.X * 0.24f;
        var half = at.Face == Expression.Shout ? 0.028f : 0.0215f;
        at.Fill(Max(ToBand(at.Y, 0.110f + slant, half) + at.X * 0.10f, at.X - 0.084f), at.Colors.Metal, 0.008f);
        at.Fill(Max(ToBand(at.Y, 0.118f + slant, 0.0035f), at.X - 0.06f), FigureColors.White, 0);
    }
}
