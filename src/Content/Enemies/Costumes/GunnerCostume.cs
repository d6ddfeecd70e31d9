using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;
using static Arena.Engine.Maths.Color;

namespace Arena.Content.Enemies.Costumes;

/// <summary>A soldier: helmet, armour vest with pouches, pack with antenna, and a rifle.</summary>
public sealed class GunnerCostume : Costume
{
    public static readonly FigureSpec First = new("Gunner", new GunnerCostume())
    {
        Proportions = new()
        {
            Scale = 1.02f, Bulk = 1.22f, Shoulder = 1.16f, Hip = 1.06f, Waist = 1.22f,
            Head = 1.10f, Hand = 1.2f, Foot = 1.22f, BackLoad = 0.17f, NeckDrop = 0.04f,
        },
        Shape = new() { BootFlare = 1.25f, Trousers = 1.08f },
        Palette = new()
        {
            Suit = FromHex(0x7C8A42), Second = FromHex(0x4A4C38), Accent = FromHex(0xF28A2A), Glow = FromHex(0xFFB02E),
            Glove = FromHex(0x2E2A36), Boot = FromHex(0x38303A), Metal = FromHex(0x7C8A42),
            Skin = FromHex(0xD89C74), Hair = FromHex(0x222222),
        },
        Gear =
        [
            Helmets.Bucket, Armour.Pads(Swatch.Suit, 1.10f), Loads.Pack, Loads.Antenna, Clothes.Belt(Swatch.DarkSuit, 1.0f, 1.05f, 1.08f),
        ],
        Weapon = Weapons.Rifle,
        Stance = Stances.Ready
            .Hips(0, 0.88, 0).Lean(4, 34).Bend(10, 4).Look(2, 0, 5)
            .LeftHand(0.10, -0.10, 0.56).RightHand(0.02, -0.52, 0.34).LeftElbow(-1, -0.8, 0).RightElbow(1, -0.2, -0.5)
            .LeftFoot(-0.24, 0, 0.28).RightFoot(0.26, 0, -0.30, 0, 52),
    };

    public static readonly FigureSpec Second = First with
    {
        Name = "Gunner 2",
        Palette = First.Palette with
        {
            Suit = FromHex(0x5B6578),
            Second = FromHex(0x303648),
            Accent = FromHex(0xF4F0E4),
            Metal = FromHex(0x5B6578),
            Glow = FromHex(0xFF4A4A),
        },
    };

    protected override void Torso(ref CostumePoint at)
    {
        at.Base(at.Colors.Second);
        at.Fill(Max(at.X - 0.150f * at.Shoulder, ToBand(at.Y, 1.2425f, 0.2125f)), at.Colors.Suit, 0.010f);
        if (!at.IsFront)
        {
            at.Fill(ToBox(at.X, at.Y - 1.36f, 0.09f, 0.022f), at.Colors.Accent);
            return;
        }

        at.Line(Abs(at.Y - 1.245f), 0.008f, 0.9f);
        var pouches = Max(ToBand(at.Y, 1.12f, 0.045f), Min(at.X, Abs(at.X - 0.085f)) - 0.034f);
        at.Fill(pouches, at.Colors.Suit.Times(0.78f), 0.007f);
        at.Fill(ToBox(at.Across - 0.07f, at.Y - 1.35f, 0.042f, 0.018f), at.Colors.Accent);
    }

    protected override void Arm(ref CostumePoint at)
    {
        at.Base(at.Colors.Second);
        at.Fill(ToBand(at.Along, 0.15f, 0.020f), at.Colors.Accent, 0.007f);
        at.Line(Abs(at.Along - 0.32f), 0.006f);
        at.Fill(0.42f - at.Along, at.Colors.Glove, 0.008f);
        at.Fingers();
    }

    protected override void Leg(ref CostumePoint at)
    {
        at.Base(at.Colors.Second);
        at.Folds();
        at.Fill(Max(Abs(at.Around - PI / 2) * 0.07f - 0.05f, ToBand(at.Y, 0.74f, 0.06f)), at.Colors.Suit.Times(0.85f), 0.008f);
        at.Fill(Max((Abs(at.Around) - 0.8f) * 0.06f, ToBand(at.Y, 0.53f, 0.055f)), at.Colors.Suit, 0.009f);
        at.Fill(at.Y - 0.34f, at.Colors.Boot, 0.009f);
    }

    protected override void Foot(ref CostumePoint at) => at.Shoe();

    protected override void Head(ref CostumePoint at)
    {
        at.Base(at.Colors.Metal);
        at.Fill(at.Y - 0.062f, FigureColors.Dark.Times(1.6f), 0.007f);
        if (at.IsFront)
            for (var slit = 0.008f; slit < 0.045f; slit += 0.016f) at.Line(Max(Abs(at.Y - slit), at.X - 0.03f), 0.006f, 1);
        if (Abs(at.Around) < 1.5f) PaintVisor(ref at);
    }

    private static void PaintVisor(ref CostumePoint at)
    {
        var visor = Max(ToBand(at.Y, 0.112f, 0.023f), at.X - 0.082f);
        at.Fill(visor, at.Colors.Glow, 0.010f);
        if (at.Face == Expression.Hurt)
        {
            at.Line(ToPath(at.Across, at.Y, -0.05f, 0.128f, 0, 0.10f, 0.03f, 0.132f), 0.006f, 1); // a crack
            return;
        }

        at.Fill(ToSegment(at.Across, at.Y, -0.055f, 0.103f, -0.035f, 0.124f) - 0.005f, FigureColors.White, 0);
        if (at.Face == Expression.Shout) at.Fill(visor + 0.008f, FigureColors.White, 0);
    }
}
