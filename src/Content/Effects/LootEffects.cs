/*
 * Holds the recipes for coins, collected money and broken crates. Crate is put together from
 * FloorEffects.Dust, the local Splinters and HitEffects.Shards, each adjusted in a with
 * expression, so changes to those three reach it.
 */
namespace Arena.Content.Effects;

/// <summary>
/// Coins ties several figures together: with Lift 3 and Gravity 11 a coin is back at the height it
/// left after about 2 * 3 / 11 = 0.55 seconds, which is also HomeAfter. Change one and check the
/// others. Coin repeats the Spin, IsUpright and Flips of Coins so that both turn alike, but it has
/// no Speed, as something else moves it.
/// </summary>
public static class LootEffects
{
    /// <summary>They bounce once, then fly to the player's home.</summary>
    public static readonly EffectRecipe Coins = new("coins",
        new EffectPart
        {
            Paint = Paints.Gold, Count = 10, Gap = 0.008f, Speed = 1.9f, SpeedVary = 0.4f, Lift = 3,
            Gravity = 11, Bounce = 0.5f, Size = 0.095f, From = 0.5f, Life = 3,
            Spin = 1.6f, IsUpright = true, Flips = true, IsApart = true, HomeAfter = 0.55f,
            Arrival = new()
            {
                Shape = EffectShapes.Glint, Paint = Paints.Glint, Size = 0.15f, From = 0.8f,
                To = 0.1f, Life = 0.14f, Turn = 0, Near = 0.5f
            },
        });

    /// <summary>A single one, carried by whatever moves it.</summary>
    public static readonly EffectRecipe Coin = new("coin",
        new EffectPart { Paint = Paints.Gold, Size = 0.115f, From = 0.5f, Life = 5, Spin = 1.6f, IsUpright = true, Flips = true });

    /// <summary>Money reached its owner.</summary>
    public static readonly EffectRecipe CashTaken = new("cash-taken",
        new EffectPart
        {
            Shape = EffectShapes.Glint, Paint = Paints.Glint, Spray = PieceSpray.AcrossView, Count = 5,
            IsEven = true, Gap = 0.02f, Start = 0.15f, Speed = 1.2f, Drag = 4,
            Size = 0.11f, SizeVary = 0.3f, To = 0.1f, Life = 0.26f, Turn = 0, Near = 0.5f,
        });

    /// <summary>Looks along the blow that broke it.</summary>
    public static readonly EffectRecipe Crate = new("crate",
        FloorEffects.Dust(8, 0.20f) with
        {
            Spray = PieceSpray.Anywhere,
            Start = 0.2f,
            Speed = 2.2f,
            Lift = 0.4f,
            Drag = 5,
            SizeVary = 0.3f,
            Life = 0.45f,
            LifeVary = 0.2f,
        },
        Splinters(20) with
        {
            Along = 0.30f,
            Wide = 0.38f,
            High = 0.7f,
            Speed = 3.1f,
            Lift = 2.4f,
            Size = 0.15f,
            Long = 4,
            Life = 1.5f,
            LifeVary = 0.25f,
        },
        HitEffects.Shards(7, Paints.HotShard, 0.035f, 6) with
        {
            Start = 0.3f,
            Speed = 4,
            SpeedVary = 0.3f,
            Drag = 6,
            Life = 0.2f,
            Near = 0.3f,
        });

    /// <summary>
    /// Three times the pieces of Crate, 60 against 20, but smaller, 0.10 against 0.15, and without
    /// dust or shards.
    /// </summary>
    public static readonly EffectRecipe ManySplinters = new("splinters",
        Splinters(60) with { Start = 0.2f, Speed = 3.6f, Lift = 3, Size = 0.10f, Long = 3.6f, Life = 2, LifeVary = 0.2f });

    /// <summary>
    /// Speed, Lift, Size, Long and Life are left open, and both users set them. The pieces are
    /// Solid, so Paint must be one of the three-tone paints.
    /// </summary>
    private static EffectPart Splinters(int count) => new()
    {
        Paint = Paints.Wood, Face = PieceFace.Solid, Count = count, SpeedVary = 0.5f, Gravity = 13,
        SizeVary = 0.35f, Spin = 1.6f, From = 1, To = 0.3f,
    };
}
