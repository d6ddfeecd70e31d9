using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;
using static Arena.Engine.Maths.Color;

namespace Arena.Content.Enemies.Costumes;

/// <summary>Boiler suit, apron and gas mask, a crate of bottles on the back. Throws bottles or grenades.</summary>
public sealed class LobberCostume : Costume
{
    public static readonly FigureSpec First = new("Lobber", new LobberCostume())
    {
        Proportions = new()
        {
            Scale = 0.93f, Bulk = 1.08f, Shoulder = 0.98f, Hip = 1.14f, Waist = 1.30f, Leg = 0.95f,
            Head = 1.20f, Hand = 1.26f, Foot = 1.28f, BackLoad = 0.20f, NeckDrop = 0.035f,
        },
        Shape = new() { Belly = 0.055f, BootFlare = 1.3f, Trousers = 1.14f, GloveFlare = 1.35f },
        Palette = new()
        {
            Suit = FromHex(0xF08428), Second = FromHex(0x5A4A44), Accent = FromHex(0xFFF0D0), Glow = FromHex(0x9CF06A),
            Glove = FromHex(0x3A3440), Boot = FromHex(0x3A3440), Metal = FromHex(0x8A8272),
            Skin = FromHex(0xD89C74), Hair = FromHex(0x222222),
        },
        Gear = [Helmets.GasMask, Hats.Beanie, Loads.BottleCrate, Clothes.Belt(Swatch.Second, 1.0f, 1.04f)],
        Weapon = Weapons.Bottle,
        Stance = Stances.Ready
            .Hips(0.03, 0.90, -0.04).Lean(-4, 40).Bend(-4, 10, -6).Look(4, 4)
            .LeftHand(-0.04, 0.05, 0.80).RightHand(0.62, 0.48, -0.18).LeftElbow(-0.8, -1, 0).RightElbow(0.8, -0.6, -0.6)
            .LeftFoot(-0.20, 0.02, 0.30, -10, 0).RightFoot(0.24, 0, -0.26, 0, 52),
    };

    public static readonly FigureSpec Second = First with
    {
        Name = "Lobber 2",
        Palette = First.Palette with
        {
            Suit = FromHex(0x4A86B8),
            Second = FromHex(0x6A5038),
            Accent = FromHex(0xFFD84A),
            Metal = FromHex(0x7A7468),
            Glow = FromHex(0xFFD84A),
        },
        Weapon = Weapons.Grenade,
    };

    protected override void Torso(ref CostumePoint at)
    {
        if (!at.IsFront)
        {
            at.Fill(ToSegment(at.X, Abs(at.Y - 1.275f), 0, 0, 0.11f, 0.175f) - 0.015f, at.Colors.Second, 0.007f); // crossed straps
            return;
        }

        at.Fill(Max(at.X - 0.085f - Max(0, 1.25f - at.Y) * 0.5f, at.Y - 1.36f), at.Colors.Second, 0.009f);
        at.Fill(ToBox(at.X, at.Y - 1.14f, 0.062f, 0.038f), at.Colors.Second.Times(1.28f), 0.007f);
        at.Fill(Max(Abs(at.X - 0.082f - (at.Y - 1.36f) * 0.2f) - 0.014f, 1.35f - at.Y), at.Colors.Second, 0.007f);
    }

    protected override void Arm(ref CostumePoint at)
    {
        at.Line(Abs(at.Along - 0.28f), 0.006f);
        at.Fill(ToBand(at.Along, 0.12f, 0.018f), at.Colors.Accent, 0.007f);
        at.Fill(0.36f - at.Along, at.Colors.Glove, 0.010f);
        at.Fingers();
    }

    protected override void Leg(ref CostumePoint at)
    {
        at.Folds();
        at.Fill(ToBand(at.Y, 0.62f, 0.020f), at.Colors.Accent, 0.007f);
        at.Fill(at.Y - 0.342f, at.Colors.Boot, 0.010f);
    }

    protected override void Foot(ref CostumePoint at) => at.Shoe();

    protected override void Head(ref CostumePoint at)
    {
        at.Base(at.Colors.Metal);
        at.Fill(at.Y - 0.085f + at.X * 0.2f, at.Colors.Second, 0.007f);
        if (!at.IsFront) at.Fill(ToBand(at.Y, 0.11f, 0.014f), FigureColors.Dark, 0);
    }
}
