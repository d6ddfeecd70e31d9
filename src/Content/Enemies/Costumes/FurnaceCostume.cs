using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;
using static Arena.Engine.Maths.Color;

namespace Arena.Content.Enemies.Costumes;

/// <summary>Iron plates over a glowing belly, two chimneys, and one giant fist.</summary>
public sealed class FurnaceCostume : Costume
{
    private static readonly Engine.Maths.Color Coal = FigureColors.Dark.Times(1.5f);

    public static readonly FigureSpec Figure = new("Furnace", new FurnaceCostume())
    {
        Proportions = new()
        {
            Scale = 1.50f, Bulk = 1.62f, Shoulder = 1.50f, Hip = 1.20f, Waist = 1.45f, Leg = 0.84f,
            Head = 0.84f, Hand = 1.42f, Foot = 1.36f, BackLoad = 0.22f, NeckDrop = 0.125f,
        },
        Shape = new()
        {
            Belly = 0.05f, Forearm = 1.15f, RightForearm = 1.75f, Jaw = 1.1f, GloveFlare = 1.1f, BootFlare = 1.30f, Thigh = 0.95f,
        },
        Palette = new()
        {
            Suit = FromHex(0x54465E), Second = FromHex(0x3A2E3C), Accent = FromHex(0xF2B02E), Glow = FromHex(0xFF7A1E),
            Glove = FromHex(0x6E6478), Boot = FromHex(0x4A4050), Metal = FromHex(0x8A8094),
            Skin = FromHex(0xB4623E), Hair = FromHex(0x222222),
        },
        Gear =
        [
            Loads.Boiler, Helmets.IronHead, Armour.Pads(Swatch.Metal, 1.70f, 0.035f), Armour.Knuckles,
            Armour.Gauntlets(Swatch.Accent, 2.15f, rightOnly: true), Clothes.Belt(Swatch.GunSteel, 1.0f, 1.08f, 1.06f),
        ],
        Stance = Stances.Ready
            .Hips(0, 0.90, 0).Lean(6, 22).Bend(20, 0, 4).Look(4, 0)
            .LeftHand(-0.40, -0.25, 0.52).RightHand(0.46, -0.74, 0.30).LeftElbow(-1, -0.3, -0.3).RightElbow(1, 0.1, -0.5)
            .LeftFoot(-0.38, 0, 0.26, 0, -14).RightFoot(0.42, 0, -0.24, 0, 40).LeftKnee(-0.5, 0, 1).RightKnee(0.7, 0, 1),
        TextureSize = 1024,
    };

    protected override void Torso(ref CostumePoint at)
    {
        at.Line(Abs(at.Y - 1.33f), 0.007f, 0.9f);
        if (at.IsFront) PaintFire(ref at);
        for (var rivet = 0.03f; rivet < 0.22f; rivet += 0.045f)
            at.Fill(ToDisc(at.X - rivet, at.Y - 1.37f, 0.0085f), at.Colors.Metal, 0.004f);
        at.Fill(at.Y - 1.0f, at.Colors.Second);
    }

    protected override void Arm(ref CostumePoint at)
    {
        if (at.IsRight)
        {
            PaintGiantArm(ref at);
        }
        else
        {
            at.Base(at.Colors.Skin);
            at.Biceps();
            at.Fill(0.38f - at.Along, at.Colors.Glove, 0.010f);
            at.Fill(ToBand(at.Along, 0.42f, 0.012f), at.Colors.Accent);
        }

        at.Fingers();
    }

    protected override void Leg(ref CostumePoint at)
    {
        at.Base(at.Colors.Second);
        at.Folds();
        at.Fill(Max((Abs(at.Around) - 0.8f) * 0.06f, ToBand(at.Y, 0.53f, 0.07f)), at.Colors.Metal, 0.010f);
        at.Fill(at.Y - 0.35f, at.Colors.Boot, 0.010f);
        at.Fill(ToBand(at.Y, 0.31f, 0.014f), at.Colors.Accent, 0.007f);
    }

    protected override void Foot(ref CostumePoint at)
    {
        at.Shoe(cap: 0);
        at.Fill(Max(0.11f - at.Along, 0.025f - at.Y), at.Colors.Metal, 0.008f);
    }

    protected override void Head(ref CostumePoint at)
    {
        at.Base(at.Colors.Metal);
        if (!at.IsFront) return;
        if (at.Face == Expression.Hurt)
        {
            at.Fill(at.ToShutEye() - 0.006f, at.Colors.Glow, 0.008f);
        }
        else
        {
            at.Fill(at.ToEye(at.Face == Expression.Shout ? 1.8f : 1.55f), at.Colors.Glow, 0.010f);
            at.Fill(ToDisc(at.X - 0.036f, at.Y - 0.109f, 0.007f), new(1, 0.95f, 0.7f), 0);
        }

        var grate = ToBox(at.X, at.Y - 0.022f, 0.046f, at.Face == Expression.Shout ? 0.036f : 0.026f);
        at.Fill(grate, at.Face == Expression.Hurt ? Coal : at.Colors.Glow, 0.009f);
        if (grate < 0) at.Fill(ToLines(at.X, 0.021f) - 0.0045f, Coal, 0);
    }

    private static void PaintFire(ref CostumePoint at)
    {
        var door = ToDisc(at.X, at.Y - 1.17f, 0.098f);
        at.Fill(door - 0.032f, at.Colors.Metal, 0.010f);
        at.Fill(door, at.Colors.Glow, 0.009f);
        if (door > 0) return;
        at.Fill(ToDisc(at.X, at.Y - 1.15f, 0.055f), new(1, 0.90f, 0.50f), 0);
        at.Fill(ToLines(at.Y - 1.17f, 0.05f) - 0.010f, Coal, 0);
    }

    private static void PaintGiantArm(ref CostumePoint at)
    {
        at.Base(at.Colors.Metal);
        at.Fill(at.Along - 0.20f, at.Colors.Suit, 0.010f);
        at.Fill(ToBand(at.Along, 0.30f, 0.016f), at.Colors.Accent, 0.008f);
        at.Fill(ToBand(at.Along, 0.50f, 0.016f), at.Colors.Accent, 0.008f);
        if (at.Along is > 0.33f and < 0.47f) at.Fill(ToLines(at.Around, 0.8f) * 0.08f - 0.014f, at.Colors.Glow, 0.008f);
        at.Fill(0.545f - at.Along, at.Colors.Glove, 0.010f);
    }
}
