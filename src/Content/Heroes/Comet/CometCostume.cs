using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;
using static Arena.Engine.Maths.Color;

namespace Arena.Content.Heroes.Comet;

/// <summary>Yellow and indigo: speed lines run over the whole body, a flame streams from the head.</summary>
public sealed class CometCostume : Costume
{
    public static readonly FigureSpec Figure = new("Comet", new CometCostume())
    {
        Proportions = new()
        {
            Scale = 0.93f, Bulk = 0.82f, Shoulder = 0.86f, Hip = 1.06f, Waist = 0.90f, Leg = 1.10f,
            Head = 1.16f, Hand = 1.14f, Foot = 1.14f, NeckDrop = 0.012f,
        },
        Shape = new() { Bust = 0.020f, Jaw = 0.86f, BootFlare = 1.16f, GloveFlare = 1.28f, UpperArm = 0.95f, Thigh = 1.04f },
        Palette = new()
        {
            Suit = FromHex(0xFFC81E), Second = FromHex(0x2A2466), Accent = FromHex(0xFF7A2E), Extra = FromHex(0xFFE46A),
            Glove = FromHex(0xFFF8E6), Boot = FromHex(0xFFF8E6), Metal = FromHex(0xFFF8E6), Glow = FromHex(0x58EEF5),
            Skin = FromHex(0xF2BE98), Hair = FromHex(0xFF7A2E),
        },
        Gear = [Helmets.Flame, Clothes.Belt(Swatch.Glow, 1.02f)],
        Stance = Stances.Ready
            .Hips(0, 0.84, 0.06).Lean(14, 20).Bend(20, 10).Look(0, 0)
            .LeftHand(0.02, -0.16, 0.68).RightHand(0.34, -0.42, -0.50).LeftElbow(-0.8, -1, -0.1).RightElbow(0.5, 0.2, -1)
            .LeftFoot(-0.14, 0, 0.44).RightFoot(0.18, 0.13, -0.50, 46, 24),
        TextureSize = 1024,
    };

    protected override void Torso(ref CostumePoint at)
    {
        var flank = (at.IsFront ? 0.098f : 0.09f) * at.Shoulder + (at.Y - 1.2f) * 0.22f;
        at.Fill(flank - at.X, at.Colors.Second);
        var chevron = at.IsFront ? at.Y - 1.20f - at.X * 1.25f : at.Y - 1.10f - at.X * 1.4f;
        at.Fill(Abs(chevron) - 0.036f, at.Colors.Metal, 0.007f);
        at.Fill(Abs(chevron + 0.085f) - 0.018f, at.Colors.Metal);
        at.Fill(at.Y - 0.99f, at.Colors.Second);
        if (at.IsFront) at.Fill(ToDiamond(at.X, at.Y - 1.375f, 0.032f, 0.048f), at.Colors.Glow, 0.008f);
    }

    protected override void Arm(ref CostumePoint at)
    {
        at.Fill((at.FromOutside - 0.70f) * 0.05f, at.Colors.Second);
        at.Fill(0.375f - at.Along - Cos(at.Around) * 0.03f, at.Colors.Metal, 0.008f);
        at.Fill(ToBand(at.Along, 0.52f, 0.011f), at.Colors.Glow);
        at.Fingers();
    }

    protected override void Leg(ref CostumePoint at)
    {
        at.Base(at.Colors.Second);
        var stripe = at.Y - 0.70f - Sin(at.Around) * 0.12f;
        at.Fill(Abs(stripe) - 0.045f, at.Colors.Suit, 0.007f);
        at.Fill(Abs(stripe + 0.085f) - 0.016f, at.Colors.Suit);
        at.Fill(at.Y - 0.40f - Cos(at.Around) * 0.05f, at.Colors.Boot, 0.009f);
        at.Fill(ToBand(at.Y, 0.15f, 0.010f), at.Colors.Glow);
    }

    protected override void Foot(ref CostumePoint at) => at.Shoe();

    protected override void Head(ref CostumePoint at)
    {
        at.Base(at.Colors.Skin);
        at.Mouth(width: 0.85f);
        at.Nose();
        if (!at.IsFront || at.Y > 0.13f) at.Base(at.Colors.Metal);
        if (Abs(at.Around) >= 1.8f) return;
        var goggles = Max(Abs(at.Y - 0.113f - (at.X - 0.03f) * 0.10f) - 0.036f, at.X - 0.094f);
        at.Fill(goggles, at.Colors.Second, 0.008f);
        at.MaskEyes(at.Colors.Glow, 1.55f);
    }
}
