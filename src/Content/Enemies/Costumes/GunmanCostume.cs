using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;
using static Arena.Engine.Maths.Color;

namespace Arena.Content.Enemies.Costumes;

/// <summary>Hat, long coat, shirt and tie, and a pistol.</summary>
public sealed class GunmanCostume : Costume
{
    public static readonly FigureSpec First = new("Gunman", new GunmanCostume())
    {
        Proportions = new() { Bulk = 0.96f, Shoulder = 1.10f, Waist = 1.08f, Head = 1.08f, Hand = 1.14f, Foot = 1.1f },
        Shape = new() { GloveFlare = 1.26f, BootFlare = 1.1f },
        Palette = new()
        {
            Suit = FromHex(0x4C6A8E), Second = FromHex(0x2C2C42), Accent = FromHex(0xE0402E), Extra = FromHex(0x3C5474),
            Glove = FromHex(0x2C2838), Boot = FromHex(0x241E2C), Metal = FromHex(0xF0D070),
            Skin = FromHex(0xE8B48C), Hair = FromHex(0x2A1C20),
        },
        Gear =
        [
            Hats.Fedora, Clothes.Collar, Clothes.Skirt(Swatch.Suit, low: 0.56f, flare: 2.05f),
            Clothes.Belt(Swatch.DarkSuit, 1.035f, 1.080f, 1.15f),
        ],
        Weapon = Weapons.Pistol,
        Stance = Stances.Ready
            .Hips(0, 0.94, 0).Lean(0, -38).Bend(2, 0).Look(4, 0, 4)
            .LeftHand(-0.30, -0.62, 0.12).RightHand(0.46, 0.06, 0.34).LeftElbow(-1, 0, -0.6).RightElbow(0.6, -1, 0)
            .LeftFoot(-0.20, 0, -0.20, 0, -52).RightFoot(0.14, 0, 0.24, 0, -4).LeftKnee(-0.5, 0, 0.8).RightKnee(0.1, 0, 1),
    };

    public static readonly FigureSpec Second = First with
    {
        Name = "Gunman 2",
        Palette = First.Palette with
        {
            Suit = FromHex(0x9A4438),
            Second = FromHex(0x33262E),
            Accent = FromHex(0xF0C040),
            Extra = FromHex(0x7E352C),
            Glove = FromHex(0xE8DECC),
            Skin = FromHex(0xB87C54),
        },
    };

    protected override void Torso(ref CostumePoint at)
    {
        if (!at.IsFront)
        {
            at.Line(at.X, 0.006f);
            return;
        }

        var opening = Max(0, at.Y - 1.19f);
        at.Fill(at.X - opening * 0.30f, FigureColors.White, 0.007f);
        at.Fill(Max(at.X - 0.012f - Max(0, 1.42f - at.Y) * 0.07f, 1.22f - at.Y), at.Colors.Accent);
        if (at.Y < 1.2f) at.Line(at.X, 0.007f, 1);
        var lapel = Abs(at.X - 0.045f - opening * 0.24f) - 0.024f;
        at.Fill(Max(lapel, 1.24f - at.Y), at.Colors.Suit.Times(0.82f), 0.007f);
        at.Fill(ToDisc(at.X - 0.05f, at.Y - 1.16f, 0.0085f), at.Colors.Metal, 0.004f);
        at.Fill(ToDisc(at.X - 0.05f, at.Y - 1.09f, 0.0085f), at.Colors.Metal, 0.004f);
    }

    protected override void Arm(ref CostumePoint at)
    {
        at.Line(Abs(at.Along - 0.28f), 0.005f);
        at.Fill(ToBand(at.Along, 0.485f, 0.035f), at.Colors.Suit.Times(0.80f), 0.008f);
        at.Fill(0.52f - at.Along, at.Colors.Glove, 0.008f);
        at.Fingers();
    }

    protected override void Leg(ref CostumePoint at)
    {
        at.Base(at.Colors.Second);
        at.Line(Abs(at.Around) * 0.06f, 0.006f, 0.6f);
        at.Fill(at.Y - 0.115f, at.Colors.Boot, 0.008f);
    }

    protected override void Foot(ref CostumePoint at)
    {
        at.Shoe(cap: 0);
        at.Fill(Max(ToBand(at.Along, 0.06f, 0.035f), 0.035f - at.Y), FigureColors.White);
    }

    protected override void Head(ref CostumePoint at)
    {
        at.Base(at.Colors.Skin);
        at.Eyes(at.Colors.Hair);
        at.Nose();
        at.Mouth();
        if (at.IsFront) at.Fill(ToSegment(at.X, at.Y, 0.004f, 0.045f, 0.034f, 0.040f) - 0.0065f, at.Colors.Hair, 0);
        if (Abs(at.Around) > 1.15f) at.Fill(0.05f - at.Y, at.Colors.Hair, 0.005f);
    }
}
