using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;
using static Arena.Engine.Maths.Color;

namespace Arena.Content.Heroes.Vanguard;

/// <summary>Green and gold: a crest from ear to ear, a breastplate and a tall shield.</summary>
public sealed class VanguardCostume : Costume
{
    public static readonly FigureSpec Figure = new("Vanguard", new VanguardCostume())
    {
        Proportions = new()
        {
            Bulk = 1.10f, Shoulder = 1.14f, Hip = 1.02f, Waist = 1.05f, Head = 1.10f, Hand = 1.18f, Foot = 1.14f,
        },
        Shape = new() { Jaw = 1.08f, BootFlare = 1.12f, GloveFlare = 1.18f },
        Palette = new()
        {
            Suit = FromHex(0x1F9A5B), Second = FromHex(0x22423F), Accent = FromHex(0xF3B32B), Extra = FromHex(0x1F9A5B),
            Glove = FromHex(0x5A3A2C), Boot = FromHex(0x5A3A2C), Metal = FromHex(0xF4EBD6),
            Skin = FromHex(0xC08A60), Hair = FromHex(0x3A241C),
        },
        Gear =
        [
            Helmets.Crested, Armour.Shield, Armour.Pads(Swatch.Accent, 1.05f),
            Clothes.Skirt(Swatch.Suit, low: 0.78f, flare: 1.72f, segments: 10), Clothes.Belt(Swatch.Accent, 1.035f, 1.085f, 1.15f),
        ],
        Stance = Stances.Ready
            .Hips(0, 0.93, -0.02).Lean(2, 24).Bend(6, 0).Look(2, 0)
            .LeftHand(0.42, -0.22, 0.52).LeftElbow(-1, -0.25, 0.55).RightHand(0.20, -0.42, 0.36).RightElbow(0.5, -0.4, -1)
            .LeftFoot(-0.16, 0, 0.28).RightFoot(0.22, 0, -0.28, 0, 48),
        TextureSize = 1024,
    };

    protected override void Torso(ref CostumePoint at)
    {
        if (at.Y < 1.22f) at.Line(ToLines(at.Y, 0.05f), 0.005f, 0.7f);
        var plate = 1.235f + (at.IsFront ? at.X * 0.35f : 0.02f) - at.Y;
        at.Fill(plate, at.Colors.Accent, 0.007f);
        at.Fill(plate + 0.022f, at.Colors.Metal);
        if (at.IsFront)
        {
            at.Chest(0.55f);
            at.Fill(ToSegment(at.X, at.Y, 0, 1.345f, 0.055f, 1.40f) - 0.013f, at.Colors.Suit);
            at.Fill(ToSegment(at.X, at.Y, 0, 1.290f, 0.055f, 1.345f) - 0.013f, at.Colors.Suit);
        }
        else
        {
            for (var point = 1.43f; point > 1.3f; point -= 0.062f)
                at.Fill(ToSegment(at.X, at.Y, 0, point, 0.085f, point - 0.07f) - 0.016f, at.Colors.Suit);
        }

        at.Fill(1.495f - at.Y, at.Colors.Second, 0.008f);
        at.Fill(at.Y - 1.0f, at.Colors.Second);
    }

    protected override void Arm(ref CostumePoint at)
    {
        if (at.Along < 0.3f) at.Line(ToLines(at.Along, 0.05f), 0.005f, 0.6f);
        at.Fill(0.37f - at.Along, at.Colors.Accent, 0.008f);
        at.Fill(0.392f - at.Along, at.Colors.Metal);
        at.Line(Max(Abs(at.Around) * 0.05f, ToBand(at.Along, 0.46f, 0.05f)), 0.006f);
        at.Fill(0.535f - at.Along, at.Colors.Glove, 0.007f);
        at.Fingers();
    }

    protected override void Leg(ref CostumePoint at)
    {
        at.Base(at.Colors.Second);
        at.Fill((Abs(at.Around - PI / 2) - 0.30f) * 0.07f, at.Colors.Suit);
        at.Fill(at.Y - 0.475f, at.Colors.Accent, 0.008f);
        at.Fill(at.Y - 0.450f, at.Colors.Metal);
        at.Fill(ToDiamond(at.Around * 0.06f, at.Y - 0.505f, 0.055f, 0.07f), at.Colors.Accent, 0.008f);
        at.Line(Max(Abs(at.Around) * 0.05f, at.Y - 0.42f), 0.006f);
        at.Fill(at.Y - 0.135f, at.Colors.Boot, 0.008f);
    }

    protected override void Foot(ref CostumePoint at)
    {
        at.Shoe();
        at.Fill(Max(ToBand(at.Along, 0.05f, 0.035f), 0.045f - at.Y), at.Colors.Metal);
    }

    protected override void Head(ref CostumePoint at)
    {
        at.Base(at.Colors.Skin);
        at.Eyes(at.Colors.Hair);
        at.Nose();
        at.Mouth();
        if (!at.IsFront) at.Fill(0.04f - at.Y, at.Colors.Hair);
    }
}
