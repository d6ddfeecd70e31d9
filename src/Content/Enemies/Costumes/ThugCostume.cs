using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;
using static Arena.Engine.Maths.Color;

namespace Arena.Content.Enemies.Costumes;

/// <summary>Flat cap, open waistcoat over a vest, jeans. The second one has a bat.</summary>
public sealed class ThugCostume : Costume
{
    public static readonly FigureSpec First = new("Thug", new ThugCostume())
    {
        Proportions = new()
        {
            Bulk = 1.16f, Shoulder = 1.12f, Waist = 1.14f, Head = 1.12f, Hand = 1.24f, Foot = 1.2f, NeckDrop = 0.035f,
        },
        Shape = new() { Belly = 0.012f, Jaw = 1.12f, BootFlare = 1.3f, Trousers = 1.08f, Thumb = Swatch.Skin },
        Palette = new()
        {
            Suit = FromHex(0xB4552D), Second = FromHex(0x3F5C8A), Accent = FromHex(0xF0C24A),
            Glove = FromHex(0xE6DCC8), Boot = FromHex(0x4A3430), Metal = FromHex(0xEDE6D6),
            Skin = FromHex(0xE6A67C), Hair = FromHex(0x4A2A22),
        },
        Gear = [Hats.FlatCap, Clothes.Belt(Swatch.Boot)],
        Stance = Stances.Ready
            .Hips(0, 0.89, 0).Lean(4, 18).Bend(14, 0)
            .LeftHand(-0.04, -0.08, 0.60).RightHand(0.16, -0.16, 0.50).LeftElbow(-1, -0.8, 0).RightElbow(1, -0.8, 0),
    };

    public static readonly FigureSpec Second = First with
    {
        Name = "Thug 2",
        Palette = First.Palette with
        {
            Suit = FromHex(0x5F6F8F),
            Second = FromHex(0x5A4A3E),
            Accent = FromHex(0xE8734A),
            Skin = FromHex(0xA8714C),
            Hair = FromHex(0x241A20),
        },
        Weapon = Weapons.Bat,
        Stance = Stances.Ready
            .Hips(0, 0.88, 0).Bend(12, -6)
            .LeftHand(0.10, -0.25, 0.50).RightHand(0.30, 0.10, 0.30).RightElbow(1, -0.7, -0.2),
    };

    protected override void Torso(ref CostumePoint at)
    {
        at.Base(at.Colors.Metal);
        at.Line(ToLines(at.X, 0.022f), 0.003f, 0.3f);
        if (at.IsFront) at.Fill(ToDisc(at.X * 0.8f, at.Y - 1.50f, 0.10f), at.Colors.Skin, 0.007f);
        var opening = at.IsFront ? 0.052f + Max(0, 1.2f - at.Y) * 0.18f + Max(0, at.Y - 1.36f) * 0.35f : -0.1f;
        at.Fill(opening - at.X, at.Colors.Suit, 0.009f);
        if (at.IsFront) at.Fill(ToBox(at.X - 0.105f, at.Y - 1.14f, 0.030f, 0.032f), at.Colors.Suit.Times(0.78f));
        else at.Fill(ToDiamond(at.X, at.Y - 1.32f, 0.075f, 0.075f), at.Colors.Accent, 0.008f);
        at.Fill(at.Y - 1.0f, at.Colors.Second);
    }

    protected override void Arm(ref CostumePoint at)
    {
        at.Base(at.Colors.Skin);
        at.Fill(at.Along - 0.055f, at.Colors.Suit, 0.009f);
        at.Biceps();
        var tattoo = at.Colors.Second.Times(0.8f);
        at.Fill(ToBand(at.Along, 0.20f, 0.006f), tattoo, 0);
        at.Fill(ToBand(at.Along, 0.225f, 0.004f), tattoo, 0);
        at.Fill(ToBand(at.Along, 0.5625f, 0.0625f), at.Colors.Glove, 0.008f);
        at.Fingers();
    }

    protected override void Leg(ref CostumePoint at)
    {
        at.Base(at.Colors.Second);
        at.Folds();
        at.Line(Abs(at.Around - PI / 2) * 0.07f, 0.006f);
        at.Fill(at.Y - 0.30f, at.Colors.Boot, 0.010f);
        at.Laces(count: 3, step: 0.05f, halfWidth: 0.03f);
    }

    protected override void Foot(ref CostumePoint at) => at.Shoe();

    protected override void Head(ref CostumePoint at)
    {
        at.Base(at.Colors.Skin);
        var stubble = Lerp(at.Colors.Skin, at.Colors.Hair, 0.42f);
        at.Fill(at.Y - 0.044f - Max(0, at.X - 0.045f) * 1.3f, stubble, 0);
        at.Eyes(at.Colors.Hair);
        at.Nose();
        at.Mouth();
        if (Abs(at.Around) > 1.1f) at.Fill(0.07f - at.Y, at.Colors.Hair, 0.005f);
    }
}
