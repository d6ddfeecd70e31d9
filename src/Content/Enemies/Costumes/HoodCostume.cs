using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;
using static Arena.Engine.Maths.Color;

namespace Arena.Content.Enemies.Costumes;

/// <summary>A hooded jumper and a scarf before the mouth.</summary>
public sealed class HoodCostume : Costume
{
    public static readonly FigureSpec First = new("Hood", new HoodCostume())
    {
        Proportions = new() { Bulk = 1.04f, Shoulder = 1.03f, Waist = 1.12f, Head = 1.12f, Hand = 1.15f, Foot = 1.18f },
        Shape = new() { Trousers = 1.14f, BootFlare = 1.3f },
        Palette = new()
        {
            Suit = FromHex(0x8A4FB8), Second = FromHex(0x3A3F5E), Accent = FromHex(0xF2D13C),
            Glove = FromHex(0x37323F), Boot = FromHex(0xE8E3D8), Metal = FromHex(0xCCCCCC),
            Skin = FromHex(0xC98A62), Hair = FromHex(0x222222),
        },
        Gear = [Hats.Hood, Clothes.Belt(Swatch.DarkSuit, 0.985f, 1.035f, 1.07f)],
        Stance = Stances.Ready
            .Hips(0.02, 0.86, 0).Bend(24, 6).Look(10, 0)
            .LeftHand(0.06, -0.06, 0.70).RightHand(0.04, -0.24, 0.52).LeftElbow(-0.8, -1, 0),
    };

    public static readonly FigureSpec Second = First with
    {
        Name = "Hood 2",
        Palette = First.Palette with
        {
            Suit = FromHex(0x5E9C3A),
            Second = FromHex(0x5A4636),
            Accent = FromHex(0xF2F2E0),
            Boot = FromHex(0xD9532C),
            Skin = FromHex(0xF0BE96),
        },
    };

    protected override void Torso(ref CostumePoint at)
    {
        at.Fill(at.Y - 0.99f, at.Colors.Second);
        if (at.IsFront)
        {
            if (at.Y > 1) at.Line(at.X, 0.007f, 0.9f);
            var pocket = Max(ToBand(at.Y, 1.10f, 0.045f), at.X - 0.10f + (at.Y - 1.10f) * 0.5f);
            at.Fill(pocket, at.Colors.Suit.Times(0.84f));
            at.Line(ToSegment(at.X, at.Y, 0.028f, 1.49f, 0.034f, 1.36f), 0.010f, 0.8f);
        }

        for (var row = 1.02f; row < 1.05f; row += 0.013f) at.Line(Abs(at.Y - row), 0.003f, 0.5f);
        at.Fill(ToBand(at.Y, 1.29f, 0.019f), at.Colors.Accent);
    }

    protected override void Arm(ref CostumePoint at)
    {
        at.Fill(ToBand(at.Along, 0.10f, 0.018f), at.Colors.Accent);
        at.Fill(0.408f - at.Along, at.Colors.Suit.Times(0.84f), 0.008f);
        at.Fill(0.515f - at.Along, at.Colors.Skin);
        at.Fill(ToBand(at.Along, 0.5775f, 0.0225f), at.Colors.Glove);
        at.Fingers();
    }

    protected override void Leg(ref CostumePoint at)
    {
        at.Base(at.Colors.Second);
        at.Fill((Abs(at.Around - PI / 2) - 0.24f) * 0.07f, at.Colors.Accent);
        at.Folds();
        at.Fill(at.Y - 0.342f, at.Colors.Boot, 0.009f);
    }

    protected override void Foot(ref CostumePoint at)
    {
        at.Shoe(cap: 0);
        at.Fill(Max(ToBand(at.Along, 0.02f, 0.02f), 0.03f - at.Y), at.Colors.Accent);
    }

    protected override void Head(ref CostumePoint at)
    {
        at.Base(at.Colors.Skin);
        at.Eyes(at.Colors.Hair, 1.3f);
        at.Fill(at.Y - 0.078f - Max(0, 0.03f - at.X) * 0.35f, at.Colors.Accent, 0.007f);
        if (!at.IsFront) return;
        at.Line(ToSegment(at.X, at.Y, 0.02f, 0.055f, 0.07f, 0.035f), 0.004f);
        at.Line(ToSegment(at.X, at.Y, 0.01f, 0.02f, 0.06f, 0.01f), 0.004f);
    }
}
