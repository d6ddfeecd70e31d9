using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;
using static Arena.Engine.Maths.Color;

namespace Arena.Content.Enemies.Costumes;

/// <summary>Horned mask, spiked shoulders, a bare chest with a harness.</summary>
public sealed class BruteCostume : Costume
{
    public static readonly FigureSpec First = new("Brute", new BruteCostume())
    {
        Proportions = new()
        {
            Scale = 1.12f, Bulk = 1.38f, Shoulder = 1.32f, Hip = 1.1f, Waist = 1.2f, Leg = 1,
            Head = 1.02f, Hand = 1.36f, Foot = 1.2f, NeckDrop = 0.06f,
        },
        Shape = new() { Belly = 0.018f, Jaw = 1.14f, GloveFlare = 1.04f, Thumb = Swatch.Skin },
        Palette = new()
        {
            Suit = FromHex(0x9C2433), Second = FromHex(0x55202B), Accent = FromHex(0xE0A030), Glow = FromHex(0xFFC733),
            Glove = FromHex(0x4A3028), Boot = FromHex(0x4C3140), Metal = FromHex(0xF0E2BE),
            Skin = FromHex(0xD98560), Hair = FromHex(0x222222),
        },
        Gear = [Helmets.Horns, Armour.SpikedPads, Clothes.Belt(Swatch.Boot, 1.0f, 1.062f)],
        Stance = Stances.Ready
            .Hips(0, 0.88, 0).Lean(6, 16).Bend(20, 0)
            .LeftHand(-0.36, -0.16, 0.60).RightHand(0.40, -0.22, 0.50).LeftElbow(-1, -0.4, -0.2).RightElbow(1, -0.4, -0.2)
            .LeftFoot(-0.30, 0, 0.24).RightFoot(0.32, 0, -0.24),
    };

    public static readonly FigureSpec Second = First with
    {
        Name = "Brute 2",
        Palette = First.Palette with { Suit = FromHex(0x2F5D8C), Skin = FromHex(0x9A6648) },
    };

    protected override void Torso(ref CostumePoint at)
    {
        at.Base(at.Colors.Skin);
        at.Fill(at.Y - 1.03f, at.Colors.Suit);
        var harness = at.IsFront
            ? ToSegment(at.X, at.Y, 0.015f, 1.245f, 0.165f * at.Shoulder, 1.47f)
            : ToSegment(at.X, at.Y, 0, 1.25f, 0.16f * at.Shoulder, 1.47f);
        at.Fill(harness - 0.021f, at.Colors.Boot);
        if (at.IsFront)
        {
            var fromMedal = ToDisc(at.X, at.Y - 1.24f, 0);
            at.Fill(fromMedal - 0.044f, at.Colors.Metal, 0.008f);
            at.Line(Abs(fromMedal - 0.024f), 0.006f);
        }

        at.Muscles(0.62f);
    }

    protected override void Arm(ref CostumePoint at)
    {
        at.Base(at.Colors.Skin);
        at.Fill(ToBand(at.Along, 0.47f, 0.06f), at.Colors.Boot, 0.008f);
        for (var row = 0.435f; row < 0.51f; row += 0.032f) at.Line(Abs(at.Along - row), 0.005f);
        at.Fill(ToBand(at.Along, 0.60f, 0.025f), at.Colors.Boot);
        at.Fingers();
        at.Biceps();
    }

    protected override void Leg(ref CostumePoint at)
    {
        at.Fill(Max((Abs(at.Around) - 0.65f) * 0.06f, ToBand(at.Y, 0.52f, 0.055f)), at.Colors.Metal);
        at.Line(ToSegment(at.Around * 0.07f, at.Y, -0.05f, 0.80f, 0.03f, 0.76f), 0.006f);
        at.Fill(at.Y - 0.342f, at.Colors.Boot, 0.009f);
        at.Laces();
    }

    protected override void Foot(ref CostumePoint at) => at.Shoe();

    protected override void Head(ref CostumePoint at)
    {
        at.Base(at.Colors.Metal);
        at.Fill(at.Y - 0.052f - Max(0, at.X - 0.02f) * 0.45f, at.Colors.Skin, 0.008f);
        if (!at.IsFront) return;
        PaintEyes(ref at);
        at.Line(ToSegment(at.X, at.Y, 0, 0.24f, 0, 0.15f), 0.006f);
        at.Line(ToSegment(at.X, at.Y, 0.03f, 0.165f, 0.065f, 0.18f), 0.006f);
        if (at.Face == Expression.Shout) at.Mouth(0.018f, 1.3f);
        else at.Teeth(Max(at.X - 0.038f, Abs(at.Y - 0.018f + at.X * 0.12f) - 0.0105f), 9);
    }

    private static void PaintEyes(ref CostumePoint at)
    {
        if (at.Face == Expression.Hurt)
        {
            at.Line(at.ToShutEye(), 0.011f, 1);
            return;
        }

        at.Fill(at.ToEye(at.Face == Expression.Shout ? 1.7f : 1.5f), FigureColors.Dark);
        at.Fill(ToDisc(at.X - 0.036f, at.Y - 0.109f, 0.0095f), at.Colors.Glow, 0);
    }
}
