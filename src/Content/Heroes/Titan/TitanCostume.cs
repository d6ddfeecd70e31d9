using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;
using static Arena.Engine.Maths.Color;

namespace Arena.Content.Heroes.Titan;

/// <summary>Red and iron: a strongman with a small bald head between domes, a beard and huge gauntlets.</summary>
public sealed class TitanCostume : Costume
{
    public static readonly FigureSpec Figure = new("Titan", new TitanCostume())
    {
        Proportions = new()
        {
            Scale = 1.20f, Bulk = 1.55f, Shoulder = 1.42f, Hip = 1.32f, Waist = 1.44f, Leg = 0.88f,
            Head = 0.95f, Hand = 1.58f, Foot = 1.28f, NeckDrop = 0.095f,
        },
        Shape = new() { Belly = 0.045f, Jaw = 1.18f, Forearm = 1.42f, BootFlare = 1.34f, GloveFlare = 1.1f, Thigh = 1.10f },
        Palette = new()
        {
            Suit = FromHex(0xD93A2B), Second = FromHex(0x3A3448), Accent = FromHex(0xFFC23C),
            Glove = FromHex(0x565C78), Boot = FromHex(0x565C78), Metal = FromHex(0x8C95B2),
            Skin = FromHex(0xA8683F), Hair = FromHex(0x2C1A22),
        },
        Gear =
        [
            Hair.Beard, Armour.Yoke, Armour.Pads(Swatch.Metal, 1.50f, 0.035f), Armour.Gauntlets(Swatch.Accent, 1.75f),
            Clothes.Belt(Swatch.Glove, 1.0f, 1.085f, 1.06f),
        ],
        Stance = Stances.Ready
            .Hips(0, 0.89, 0).Lean(4, 10).Bend(14, 0).Look(2, 0)
            .LeftHand(-0.34, -0.50, 0.52).RightHand(0.36, -0.54, 0.44).LeftElbow(-1, -0.1, -0.4).RightElbow(1, -0.1, -0.4)
            .LeftFoot(-0.34, 0, 0.14, 0, -18).RightFoot(0.36, 0, -0.12, 0, 32).LeftKnee(-0.5, 0, 1).RightKnee(0.6, 0, 1),
        TextureSize = 1024,
    };

    protected override void Torso(ref CostumePoint at)
    {
        at.Base(at.Colors.Skin);
        var strap = at.Y < 1.2f ? 9 : Abs(at.X - 0.115f * at.Shoulder - (at.Y - 1.4f) * 0.12f) - 0.026f;
        at.Fill(Min(at.Y - Neckline(at), strap), at.Colors.Suit, 0.008f);
        if (at.IsFront && at.Y < 1.27f) at.Fill(ToBand(at.Y, 1.205f + at.X * 0.1f, 0.017f), at.Colors.Accent, 0.007f);
        at.Fill(at.Y - 1.0f, at.Colors.Second);
        if (!at.IsFront) at.Fill(ToStar(at.X, at.Y - 1.175f, 0.105f, 0.046f), at.Colors.Accent, 0.009f);
        if (at.Y > 1.27f) at.Muscles(0.7f);
    }

    protected override void Arm(ref CostumePoint at)
    {
        at.Base(at.Colors.Skin);
        at.Biceps();
        at.Fill(0.315f - at.Along, at.Colors.Glove, 0.010f);
        at.Fill(ToBand(at.Along, 0.345f, 0.011f), at.Colors.Accent);
        at.Fill(ToBand(at.Along, 0.535f, 0.011f), at.Colors.Accent);
        var rivet = ((at.Around / 0.9f % 1 + 1.5f) % 1 - 0.5f) * 0.06f;
        at.Fill(ToDisc(rivet, at.Along - 0.44f, 0.010f), at.Colors.Metal, 0.005f);
        at.Fingers();
    }

    protected override void Leg(ref CostumePoint at)
    {
        at.Base(at.Colors.Second);
        at.Folds();
        at.Fill(Max((Abs(at.Around) - 0.75f) * 0.06f, ToBand(at.Y, 0.53f, 0.06f)), at.Colors.Metal, 0.008f);
        at.Fill(at.Y - 0.350f, at.Colors.Boot, 0.010f);
        at.Fill(ToBand(at.Y, 0.315f, 0.012f), at.Colors.Accent);
        at.Fill(ToBand(at.Y, 0.16f, 0.012f), at.Colors.Accent);
    }

    protected override void Foot(ref CostumePoint at)
    {
        at.Shoe(cap: 0);
        at.Fill(Max(0.115f - at.Along, 0.025f - at.Y), at.Colors.Metal, 0.008f);
    }

    protected override void Head(ref CostumePoint at)
    {
        at.Base(at.Colors.Skin);
        at.Fill(at.Y - 0.046f - Max(0, at.X - 0.035f) * 1.6f, at.Colors.Hair);
        if (at.Face != Expression.Calm) at.Mouth(0.026f, 1.1f);
        at.Eyes(at.Colors.Hair, 1.2f);
        at.Nose();
        if (at.IsFront) at.Line(ToSegment(at.X, at.Y, 0, 0.165f, 0.035f, 0.170f), 0.005f, 0.6f);
        at.Ear();
    }

    private static float Neckline(in CostumePoint at)
    {
        if (!at.IsFront) return 1.30f;
        return at.X < 0.10f ? 1.26f + (at.X - 0.02f) * (at.X - 0.02f) * 4 : 1.255f + at.X * 0.30f;
    }
}
