/*
 * Holds the recipes for feet, landings and blows against the floor. Dust gives the puffs their
 * common look but no Speed, Lift, Drag or Life, so each recipe adds its own in a with expression,
 * and LootEffects.Crate borrows it too. Quake is worked out from Shock: every part keeps its Life
 * while Size and Speed grow by half and Start doubles, so the wave of Size 2.9 becomes 4.35. Quake
 * must stay below Shock, because static fields are filled in the order they are written.
 */
using static Arena.Engine.Effects.PieceSpray;

namespace Arena.Content.Effects;

/// <summary>Dust and broken floors. Play them at the feet; they look along the direction in which dust is thrown.</summary>
public static class FloorEffects
{
    /// <summary>
    /// The weakest of the dust recipes: four puffs at Speed 0.8, against eight at 2.2 for Jump. To
    /// is set to 0.05 in place of the 0.04 from Dust.
    /// </summary>
    public static readonly EffectRecipe Step = new("step",
        Dust(4, 0.10f) with
        {
            Start = 0.05f,
            Speed = 0.8f,
            Lift = 0.35f,
            Drag = 4,
            From = 0.5f,
            To = 0.05f,
            Life = 0.34f,
            LifeVary = 0.2f,
        });

    /// <summary>
    /// From and To are not set here, so a change to them in Dust shows in this recipe at once, as
    /// it does in Land.
    /// </summary>
    public static readonly EffectRecipe Jump = new("jump",
        Dust(8, 0.14f) with
        {
            IsEven = true,
            Start = 0.15f,
            Speed = 2.2f,
            SpeedVary = 0.25f,
            Lift = 0.9f,
            Drag = 6,
            Life = 0.38f,
            LifeVary = 0.25f,
        });

    /// <summary>
    /// The ring lives 0.26 and the puffs about 0.48, so dust is still there when the ring has gone.
    /// EffectPools also offers this recipe under SpawnerConstants.DustLandEffect and hides it after
    /// 1.2 seconds.
    /// </summary>
    public static readonly EffectRecipe Land = new("land",
        new EffectPart
        {
            Shape = EffectShapes.JaggedRing, Paint = Paints.DustRing, Face = PieceFace.Floor,
            Size = 0.95f, From = 0.4f, Pop = 0.12f, Life = 0.26f, Opens = 0
        },
        Dust(12, 0.17f) with
        {
            IsEven = true,
            Start = 0.28f,
            Speed = 3.4f,
            SpeedVary = 0.2f,
            Lift = 0.5f,
            Drag = 6,
            Life = 0.48f,
            LifeVary = 0.25f,
        });

    /// <summary>
    /// Spray replaces the AlongFloor of Dust, and Along ties the puffs to the direction in which
    /// the effect looks. Whoever plays it must therefore turn it the right way.
    /// </summary>
    public static readonly EffectRecipe Dash = new("dash",
        Dust(9, 0.20f) with
        {
            Spray = Anywhere,
            Along = 0.72f,
            Gap = 0.012f,
            Speed = 4.2f,
            SpeedVary = 0.6f,
            Lift = 0.6f,
            Drag = 5,
            SizeVary = 0.3f,
            From = 0.4f,
            Life = 0.42f,
            LifeVary = 0.25f,
        });

    /// <summary>A fist or a heavy body breaks the floor.</summary>
    public static readonly EffectRecipe Shock = new("shock",
        new EffectPart
        {
            Shape = EffectShapes.Cracks, Paint = Paints.Scar, Face = PieceFace.Floor,
            Size = 1.25f, From = 0.6f, Pop = 0.05f, Life = 1.3f, Fades = 0.6f
        },
        new EffectPart
        {
            Shape = EffectShapes.JaggedRing, Paint = Paints.HotWave, Face = PieceFace.Floor,
            Size = 2.1f, From = 0.25f, Pop = 0.26f, Life = 0.34f, Opens = 0
        },
        new EffectPart
        {
            Shape = EffectShapes.JaggedRing, Paint = Paints.Wave, Face = PieceFace.Floor,
            Size = 2.9f, From = 0.2f, Pop = 0.34f, Life = 0.42f, Opens = -0.6f
        },
        new EffectPart
        {
            Paint = Paints.Stone, Face = PieceFace.Solid, Spray = AlongFloor, Count = 12, IsEven = true,
            Start = 0.5f, Speed = 2.6f, SpeedVary = 0.5f,
            Lift = 3.2f, Gravity = 14, Size = 0.13f, SizeVary = 0.4f, Long = 1.4f, Spin = 2, To = 0.3f, Life = 0.8f, LifeVary = 0.2f,
        },
        Dust(14, 0.20f) with
        {
            IsEven = true,
            Start = 0.7f,
            Speed = 5.2f,
            SpeedVary = 0.15f,
            Lift = 0.4f,
            Drag = 4,
            SizeVary = 0.3f,
            From = 0.4f,
            Life = 0.5f,
            LifeVary = 0.2f,
        });

    /// <summary>The same from the boss's fist: the waves run out to the edge of his ring.</summary>
    public static readonly EffectRecipe Quake = new("quake",
        [.. Shock.Parts.ToArray()
            .Select(part => part with { Size = part.Size * 1.5f, Start = part.Start * 2, Speed = part.Speed * 1.5f })]);

    /// <summary>A little nearer to the eye, or the floor would cut the puffs off.</summary>
    internal static EffectPart Dust(int count, float size) => new()
    {
        Shape = EffectShapes.Puff, Paint = Paints.Dust, Spray = AlongFloor, Count = count, Size = size,
        SizeVary = 0.25f, From = 0.5f, To = 0.04f, Near = 0.35f,
    };
}
