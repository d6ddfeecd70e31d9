using static System.MathF;
using static Arena.Engine.Figures.SignedDistance;
using static Arena.Engine.Maths.Color;

namespace Arena.Content.Heroes.Jester;

/// <summary>Magenta and violet halves, changed over on arms and legs; drooping horns with bells, a pale mask with a painted grin.</summary>
public sealed class JesterCostume : Costume
{
    public static readonly FigureSpec Figure = new("Jester", new JesterCostume())
    {
        Proportions = new()
        {
            Bulk = 0.84f, Shoulder = 0.92f, Hip = 0.94f, Waist = 0.90f, Leg = 1.16f, Head = 1.16f,
            Hand = 1.22f, Foot = 1.16f, NeckDrop = 0.005f,
        },
        Shape = new() { ToeCurl = 0.085f, Jaw = 0.88f, GloveFlare = 1.3f, BootFlare = 1.05f, Thigh = 0.95f },
        Palette = new()
        {
            Suit = FromHex(0xE8347E), Second = FromHex(0x3B1F5C), Accent = FromHex(0xFFD53A), Extra = FromHex(0x5C3390),
            Glove = FromHex(0xFFF3DC), Boot = FromHex(0xFFD53A), Metal = FromHex(0xFFF3DC),
            Skin = FromHex(0xF0C8A8), Hair = FromHex(0x222222),
        },
        Gear =
        [
            Hats.Motley, Clothes.Ruff, Clothes.Skirt(Swatch.Suit, low: 0.83f, flare: 1.85f, jags: 0.050f),
            Clothes.Belt(Swatch.Accent, 1.038f, 1.075f, 1.15f),
        ],
        Stance = Stances.Ready
            .Hips(-0.02, 0.955, 0).Lean(-4, 16, 5).Bend(2, -6, -10).Look(6, -4, 13)
            .LeftHand(-0.62, -0.02, 0.40).RightHand(0.52, 0.30, 0.42).LeftElbow(-0.3, -1, -0.4).RightElbow(0.6, -1, -0.4)
            .LeftFoot(-0.10, 0, 0.12, 0, -22).RightFoot(0.20, 0.13, -0.16, 48, 40),
        TextureSize = 1024,
    };

    protected override void Torso(ref CostumePoint at)
    {
        var (own, other) = Halves(at, at.Across > 0);
        at.Base(own);
        at.Fill(ToDiamond(at.X - 0.085f * at.Shoulder, at.Y - 1.33f, 0.060f, 0.105f), other);
        at.Fill(ToDiamond(at.X - 0.070f, at.Y - 1.135f, 0.046f, 0.082f), other);
        at.Line(at.X, 0.007f, 1);
        if (!at.IsFront) return;
        for (var button = 1.40f; button > 1.15f; button -= 0.10f) at.Fill(ToDisc(at.X, at.Y - button, 0.017f), at.Colors.Accent);
    }

    protected override void Arm(ref CostumePoint at)
    {
        var (own, other) = Halves(at, at.IsRight);
        at.Base(other);
        var fromOutside = Abs(at.Around - PI / 2) > PI ? 9 : (at.Around - PI / 2) * 0.055f;
        at.Fill(ToDiamond(fromOutside, at.Along - 0.17f, 0.050f, 0.085f), own);
        at.Fill(ToBand(at.Along, 0.4075f, 0.0175f), at.Colors.Accent, 0.007f);
        at.Fill(0.425f - at.Along, at.Colors.Glove, 0.008f);
        at.Fingers();
    }

    protected override void Leg(ref CostumePoint at)
    {
        var (own, other) = Halves(at, at.IsRight);
        at.Base(other);
        at.Fill(ToDiamond(at.Around * 0.07f, at.Y - 0.72f, 0.055f, 0.12f), own);
        at.Fill(ToDiamond(at.Around * 0.055f, at.Y - 0.47f, 0.042f, 0.09f), own);
        at.Fill(at.Y - 0.200f, at.Colors.Boot, 0.009f);
    }

    protected override void Foot(ref CostumePoint at) => at.Shoe(cap: 0);

    protected override void Head(ref CostumePoint at)
    {
        at.Base(at.Colors.Metal);
        if (!at.IsFront) return;
        at.Fill(ToDiamond(at.X - 0.040f, at.Y - 0.112f, 0.030f, 0.064f), at.Colors.Second, 0);
        PaintEyes(ref at);
        PaintGrin(ref at);
        at.Fill(ToDisc(at.X - 0.062f, at.Y - 0.052f, 0.0115f), at.Colors.Suit, 0);
    }

    private static (Engine.Maths.Color Own, Engine.Maths.Color Other) Halves(in CostumePoint at, bool isRight) =>
        isRight ? (at.Colors.Suit, at.Colors.Second) : (at.Colors.Second, at.Colors.Suit);

    private static void PaintEyes(ref CostumePoint at)
    {
        if (at.Face == Expression.Hurt)
        {
            at.Fill(ToPath(at.X, at.Y, 0.058f, 0.122f, 0.026f, 0.111f, 0.058f, 0.100f) - 0.0055f, FigureColors.White, 0);
            return;
        }

        var (x, y) = (at.X - 0.039f, at.Y - 0.110f);
        var round = Sqrt(x * x + y * y * 2.2f) - (at.Face == Expression.Shout ? 0.021f : 0.0185f);
        at.Fill(Max(round, at.Y - 0.119f - x * 0.45f), at.Colors.Accent, 0);
        at.Fill(ToDisc(at.X - 0.036f, at.Y - 0.108f, 0.0062f), FigureColors.Dark, 0);
    }

    private static void PaintGrin(ref CostumePoint at)
    {
        var isHurt = at.Face == Expression.Hurt;
        var isOpen = at.Face == Expression.Shout;
        var bow = at.X * at.X * 10;
        var y = isHurt ? at.Y - 0.032f + bow : at.Y - 0.020f - bow;
        var half = (isOpen ? 0.021f : 0.0125f) * (1 - at.X * at.X / 0.0034f);
        var grin = Max(Abs(y) - half - 0.001f, at.X - 0.056f);
        at.Fill(grin, isOpen ? Faces.Throat : FigureColors.White, 0.0085f);
        if (grin >= -0.001f) return;
        if (isOpen) at.Fill(Min(0.009f - y, y + 0.014f), FigureColors.White, 0.003f);
        else at.Line(Abs(y), 0.0035f, 0.9f);
        at.Line(ToLines(at.X, 0.0135f), 0.003f, 0.8f);
    }
}
