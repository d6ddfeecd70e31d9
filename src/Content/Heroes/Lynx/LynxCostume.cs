using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;
using static Arena.Engine.Maths.Color;

namespace Arena.Content.Heroes.Lynx;

/// <summary>Teal and orange: wild hair and a scarf with two tails.</summary>
public sealed class LynxCostume : Costume
{
    public static readonly FigureSpec Figure = new("Lynx", new LynxCostume())
    {
        Proportions = new()
        {
            Bulk = 1.02f, Shoulder = 1.08f, Waist = 0.97f, Head = 1.17f, Hand = 1.24f, Foot = 1.16f,
        },
        Shape = new() { Jaw = 0.95f },
        Palette = new()
        {
            Suit = FromHex(0x1599A8), Second = FromHex(0x1D2A5C), Accent = FromHex(0xFF9A1F),
            Glove = FromHex(0xFFF0CF), Boot = FromHex(0xFFF0CF), Metal = FromHex(0xFFD34D),
            Skin = FromHex(0xE9A878), Hair = FromHex(0x4A2140),
        },
        Gear = [Hair.Tufts, Clothes.Scarf(Swatch.Accent, Swatch.DarkAccent), Armour.Launchers, Clothes.Belt(Swatch.Accent)],
        Stance = Stances.Ready
            .Hips(0.03, 0.845, 0).Bend(22, 8)
            .LeftHand(0.06, -0.02, 0.74).RightHand(0.14, -0.28, 0.46).LeftElbow(-0.8, -1, 0)
            .LeftFoot(-0.22, 0, 0.38).RightFoot(0.26, 0.05, -0.38),
        TextureSize = 1024,
    };

    protected override void Torso(ref CostumePoint at)
    {
        var flank = (at.IsFront ? 0.128f : 0.110f) * at.Shoulder + (at.Y - 1.2f) * 0.10f;
        at.Fill(flank - at.X, at.Colors.Second);
        var strap = (at.IsFront ? at.Across : -at.Across) * 0.74f + (at.Y - 1.235f) * 0.67f;
        at.Fill(Abs(strap) - 0.030f, at.Colors.Accent);
        at.Fill(at.Y - 1.0f, at.Colors.Second);
        at.Muscles(0.62f);
    }

    protected override void Arm(ref CostumePoint at)
    {
        at.Fill((at.FromOutside - 0.62f) * 0.05f, at.Colors.Second);
        at.Fill(ToBand(at.Along, 0.13f, 0.014f), at.Colors.Accent);
        at.Fill(0.408f - at.Along, at.Colors.Glove, 0.008f);
        at.Line(Abs(at.Along - 0.435f), 0.005f);
        at.Fingers();
        at.Biceps();
    }

    protected override void Leg(ref CostumePoint at)
    {
        at.Base(at.Colors.Second);
        at.Fill(Max((Abs(at.Around - PI / 2) - 0.60f) * 0.06f, 0.36f - at.Y), at.Colors.Suit);
        at.Knee();
        at.Fill(at.Y - 0.342f, at.Colors.Boot, 0.009f);
        at.Line(Abs(at.Y - 0.305f), 0.005f);
        at.Fill(ToDiamond(at.Around * 0.05f, at.Y - 0.325f, 0.022f, 0.055f), at.Colors.Accent);
    }

    protected override void Foot(ref CostumePoint at) => at.Shoe();

    protected override void Head(ref CostumePoint at)
    {
        at.Base(at.Colors.Skin);
        var hairline = at.IsFront ? 0.155f - Max(0, 0.05f - at.X) * 0.2f : 0.02f;
        at.Fill(hairline - at.Y, at.Colors.Hair);
        if (Abs(at.Around) < 1.75f) at.Fill(Abs(at.Y - 0.113f - (at.X - 0.03f) * 0.30f) - 0.033f + at.X * 0.04f, at.Colors.Second);
        at.MaskEyes(FigureColors.White, 1.5f);
        at.Nose();
        at.Mouth();
    }
}
