using Arena.Game.Foundation.Pools;
using static Arena.Engine.Effects.PieceFace;

namespace Arena.Content.Effects;

/// <summary>Effects that last and surround a body: poison, healing, power. Play them half a metre above the floor.</summary>
public static class BodyEffects
{
    /// <summary>Play it on the floor.</summary>
    public static readonly EffectRecipe PoisonPool = new("poison-pool",
        new EffectPart
        {
            Shape = EffectShapes.Puddle, Paint = Paints.AcidPool, Face = Floor, Size = 1.5f,
            From = 0.2f, To = 0.92f, Pop = 0.35f, Life = 6, Fades = 0.9f, Turn = 0.1f
        },
        new EffectPart
        {
            Paint = Paints.AcidBubble, Count = 8, Repeats = true, Gap = 0.11f, Wide = 0.95f, Lift = 0.04f, Size = 0.075f, SizeVary = 0.4f,
            From = 0.2f, To = 1.1f, Pop = 0.3f, Opens = 0.82f, Life = 0.55f, LifeVary = 0.3f, IsApart = true,
        })
    {
        Lasts = 5.6f,
    };

    public static readonly EffectRecipe PoisonCloud = new("poison-cloud",
        new EffectPart
        {
            Shape = EffectShapes.Puff, Paint = Paints.Acid, Count = 20, Repeats = true, Gap = 0.045f,
            Wide = 0.95f, High = 0.5f, Speed = 0.12f, Lift = 0.40f,
            Size = 0.30f, SizeVary = 0.30f, From = 0.15f, To = 0.05f, Pop = 0.35f, Life = 1.15f, LifeVary = 0.25f, Cover = 0.74f,
        })
    {
        Lasts = 1.6f,
    };

    /// <summary>What enemies call a hero who runs away. It is as large as a shout can be and still leave the fighters free.</summary>
    public static readonly EffectRecipe Taunt = new("taunt", AngryShout("CHICKEN!") with { Life = 1.1f });

    /// <summary>Said by an enemy who has been struck often enough: now it is his turn.</summary>
    public static readonly EffectRecipe FedUp = new("fed-up", AngryShout("ENOUGH!") with { Life = 0.8f });

    /// <summary>For a dodge at the last moment. A word about the enemy's miss would read as one about the player's.</summary>
    public static readonly EffectRecipe Dodged = new("dodged", HitEffects.Shout("DODGED!") with { Size = 0.15f, Life = 0.7f });

    public static readonly EffectRecipe Healing = new("heal",
        new EffectPart
        {
            Shape = FlatShapes.Circle, Paint = Paints.HealingRing, Face = Floor,
            Repeats = true, Size = 0.85f, From = 0.3f, Pop = 0.25f, Life = 0.5f, Opens = -0.8f
        },
        new EffectPart
        {
            Shape = EffectShapes.Plus, Paint = Paints.Healing, Count = 11, Repeats = true, Gap = 0.06f,
            Wide = 0.60f, High = 1, Lift = 1.3f, Drag = 0.8f,
            Size = 0.115f, SizeVary = 0.3f, From = 0.2f, To = 0.05f, Pop = 0.1f, Life = 0.85f,
            LifeVary = 0.2f, IsUpright = true, IsApart = true, Near = 0.3f,
        })
    {
        Lasts = 0.7f,
    };

    public static readonly EffectRecipe Power = new("power",
        new EffectPart
        {
            Shape = EffectShapes.JaggedRing, Paint = Paints.PowerRing, Face = Floor,
            Repeats = true, Size = 1.15f, From = 0.3f, Pop = 0.2f, Life = 0.36f, Opens = -0.5f
        },
        new EffectPart
        {
            Shape = FlatShapes.Kite, Paint = Paints.Power, Face = Flight, Count = 12, Repeats = true,
            Gap = 0.035f, Wide = 0.70f, High = 0.3f, Lift = 4.4f, Drag = 2,
            Size = 0.030f, Long = 8, To = 0.1f, Life = 0.42f, LifeVary = 0.2f,
        },
        new EffectPart
        {
            Shape = EffectShapes.Bolt, Paint = Paints.Power, Count = 5, Repeats = true, Gap = 0.09f, Wide = 0.62f, High = 1.3f, Lift = 0.9f,
            Size = 0.22f, SizeVary = 0.2f, From = 0.3f, To = 0.6f, Life = 0.34f, IsUpright = true, IsApart = true, Near = 0.3f,
        })
    {
        Lasts = 0.7f,
    };

    /// <summary>Health taken from somebody else: the ring closes in.</summary>
    public static readonly EffectRecipe Vampirism = new("vampirism",
        new EffectPart
        {
            Shape = FlatShapes.Circle, Paint = Paints.HealingRing, Face = Floor, Size = 0.85f,
            From = 1.3f, Pop = 0.2f, To = 0.2f, Life = 0.45f, Opens = -1.5f
        },
        new EffectPart
        {
            Shape = EffectShapes.Plus, Paint = Paints.Healing, Count = 9, Gap = 0.045f, Wide = 0.55f, High = 0.9f, Lift = 1.1f, Drag = 0.8f,
            Size = 0.11f, SizeVary = 0.3f, From = 0.2f, To = 0.05f, Pop = 0.1f, Life = 0.8f,
            LifeVary = 0.2f, IsUpright = true, IsApart = true, Near = 0.3f,
        });

    /// <summary>One push of power out of the feet. Play it on the floor.</summary>
    public static readonly EffectRecipe PowerSplash = new("power-splash",
        new EffectPart
        {
            Shape = EffectShapes.JaggedRing, Paint = Paints.PowerRing, Face = Floor,
            Size = 1.7f, From = 0.25f, Pop = 0.2f, Life = 0.34f, Opens = -0.3f
        },
        new EffectPart
        {
            Shape = FlatShapes.Kite, Paint = Paints.Power, Face = Flight, Spray = PieceSpray.AlongFloor,
            Count = 14, IsEven = true, Start = 0.5f, Speed = 2.2f, Lift = 4, Drag = 3,
            Size = 0.035f, Long = 8, To = 0.1f, Life = 0.4f, LifeVary = 0.2f,
        });

    /// <summary>Somebody sees stars. Hang it on the head.</summary>
    public static readonly EffectRecipe Dizzy = new("dizzy",
        new EffectPart
        {
            Shape = EffectShapes.FivePoints, Paint = Paints.Yellow, Count = 5, Repeats = true,
            Gap = 0.13f, Wide = 0.34f, High = 0.08f, Start = 0.1f, Lift = 0.25f,
            Size = 0.085f, SizeVary = 0.2f, From = 0.1f, To = 0.1f, Pop = 0.15f, Life = 0.65f, Spin = 0.4f, IsApart = true, Near = 0.25f,
        })
    {
        Lasts = 2,
    };

    /// <summary>A word above somebody's shoulders.</summary>
    /// <param name="follows">Whoever leaps away would leave it at the edge of the picture.</param>
    public static EffectPreset Saying(EffectRecipe word, bool follows = false) =>
        new() { Effect = new(word.Name), Lifetime = word.Length, Bone = Bone.UpperChest, AttachToBoneTranslation = follows };

    /// <summary>Red, like all that enemies announce.</summary>
    private static EffectPart AngryShout(string word) => HitEffects.Shout(word) with { Paint = Paints.AngryShout, Size = 0.17f };
}
