using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;
using static Arena.Engine.Maths.Color;

namespace Arena.Content.Enemies.Costumes;

/// <summary>Mohawk, short jacket over a bare belly, torn trousers, and a baton.</summary>
public sealed class PunkCostume : Costume
{
    public static readonly FigureSpec First = new("Punk", new PunkCostume())
    {
        Proportions = new() { Bulk = 0.92f, Waist = 0.94f, Head = 1.12f, Hand = 1.18f, Foot = 1.2f },
        Shape = new() { BootFlare = 1.25f, Jaw = 0.96f },
        Palette = new()
        {
            Suit = FromHex(0x3B3650), Second = FromHex(0x6C7F9E), Accent = FromHex(0xE8F04A),
            Glove = FromHex(0x2A2433), Boot = FromHex(0x2A2433), Metal = FromHex(0xEFE8DA),
            Skin = FromHex(0xF0C09A), Hair = FromHex(0xB6E02C),
        },
        Gear = [Hair.Mohawk, Clothes.Collar, Clothes.Belt(Swatch.Accent, 1.0f, 1.035f)],
        Weapon = Weapons.Baton,
        Stance = Stances.Ready
            .Hips(0.02, 0.87, 0).Lean(4, -16).Bend(14, -8)
            .LeftHand(-0.30, -0.18, 0.50).RightHand(0.34, 0.02, 0.46).RightElbow(0.9, -1, -0.2)
            .LeftFoot(-0.26, 0.04, -0.26, 12, -50).RightFoot(0.22, 0, 0.32, 0, 0).LeftKnee(-0.6, 0, 0.8).RightKnee(0.25, 0, 1),
    };

    public static readonly FigureSpec Second = First with
    {
        Name = "Punk 2",
        Palette = First.Palette with
        {
            Suit = FromHex(0x8E2F4A),
            Second = FromHex(0x2E3440),
            Accent = FromHex(0xF4EFE2),
            Boot = FromHex(0xB9C0CC),
            Skin = FromHex(0x9A6644),
            Hair = FromHex(0x3CC6DC),
        },
    };

    protected override void Torso(ref CostumePoint at)
    {
        if (at.IsFront)
        {
            at.Fill(at.X - 0.03f - Max(0, at.Y - 1.2f) * 0.28f, at.Colors.Metal, 0.008f);
            at.Line(ToSegment(at.X, at.Y, 0.05f, 1.36f, 0.13f, 1.40f), 0.007f, 0.8f);
        }
        else
        {
            at.Fill(ToSegment(at.X, Abs(at.Y - 1.33f), 0, 0, 0.06f, 0.07f) - 0.013f, at.Colors.Accent, 0.007f);
        }

        at.Fill(at.Y - 1.165f, at.Colors.Skin, 0.009f);
        if (at.Y < 1.165f) at.Muscles(0.5f);
        at.Fill(at.Y - 1.0f, at.Colors.Second);
    }

    protected override void Arm(ref CostumePoint at)
    {
        at.Fill(ToBand(at.Along, 0.075f, 0.012f), at.Colors.Accent);
        at.Fill(ToBand(at.Along, 0.115f, 0.012f), at.Colors.Accent);
        at.Line(Abs(at.Along - 0.285f), 0.006f);
        at.Fill(0.43f - at.Along, at.Colors.Skin, 0.008f);
        at.Fill(0.525f - at.Along, at.Colors.Glove, 0.008f);
        at.Fill(0.63f - at.Along, at.Colors.Skin);
        at.Fingers();
    }

    protected override void Leg(ref CostumePoint at)
    {
        at.Base(at.Colors.Second);
        at.Folds();
        var across = at.Around * 0.06f;
        if (at.IsRight) at.Fill(ToDiamond(across, at.Y - 0.545f, 0.055f, 0.035f), at.Colors.Skin, 0.008f);
        else at.Fill(ToDiamond(across, at.Y - 0.74f, 0.05f, 0.026f), at.Colors.Skin, 0.008f);
        at.Fill(at.Y - 0.33f, at.Colors.Boot, 0.009f);
        at.Laces();
    }

    protected override void Foot(ref CostumePoint at) => at.Shoe();

    protected override void Head(ref CostumePoint at)
    {
        at.Base(at.Colors.Skin);
        at.Mouth();
        at.Nose();
        if (Abs(at.Around) < 1.6f)
        {
            if (at.Face == Expression.Calm) PaintGlasses(ref at);
            else at.Eyes(at.Colors.Hair);
        }

        at.Ear();
        at.Fill(Max(at.X - 0.026f, 0.15f - at.Y), at.Colors.Hair, 0);
    }

    private static void PaintGlasses(ref CostumePoint at)
    {
        at.Fill(Max(ToBand(at.Y, 0.113f, 0.0215f) + at.X * 0.05f, 0.006f - at.X), FigureColors.Dark);
        at.Line(Abs(at.Y - 0.124f), 0.009f, 1);
        at.Fill(ToSegment(at.X, at.Y, 0.028f, 0.106f, 0.045f, 0.120f) - 0.004f, at.Colors.Accent, 0);
    }
}
