using Arena.Game.Combat.Reactions;
using Arena.Game.Units.Animation;

namespace Arena.Content.Combat;

/// <summary>
/// The usual hits, for skills to start from. Each names the attacker's move, so that they can be strung together to a combo:
/// <c>Hits.Light("jab", 8), Hits.Light("cross", 9), Hits.Finisher("high kick", 16)</c>.
/// </summary>
public static class Hits
{
    /// <summary>Attack power for a hit outside a combo. Whoever wants more finishes a combo, or dodges at the last moment.</summary>
    public const int UsualFocus = 1;

    private const int AnyVariant = -1;

    public static DamageObject Light(string move, float damage) => Hit(move, damage, new()
    {
        Effect = new(HitEffects.Light.Name),
        Sound = Sfx.HitLight,
        TargetBone = Bone.UpperChest,
    });

    public static DamageObject Heavy(string move, float damage) => Hit(move, damage, new()
    {
        Effect = new(HitEffects.Heavy.Name),
        Sound = Sfx.HitHeavy,
        TargetBone = Bone.UpperChest,
        ShakeCamera = 0.2f,
        HitAnimationIndex = MoveTable.Find(Move.HitLow).Index,
    });

    /// <summary>Ends a combo and throws its victim down.</summary>
    public static DamageObject Finisher(string move, float damage)
    {
        var hit = Heavy(move, damage).Marked(DamageAttributesUtility.ComboFinished, DamageAttributesUtility.KnockDown);
        hit.Effects = hit.Effects with { StandUpAnimationIndex = AnyVariant };
        return hit;
    }

    /// <summary>Whom it kills stays on his feet until the combo is over: the finishing blow is meant for him.</summary>
    public static DamageObject Staggering(this DamageObject hit)
    {
        hit.Reactions = new(new HitReactionData(hit) { BlockDeath = true });
        return hit;
    }

    /// <summary>Brings its victim to one knee for two seconds. Whom it kills keels over sooner.</summary>
    public static DamageObject Humbling(this DamageObject hit)
    {
        hit.Effects = hit.Effects with
        {
            StandUpAnimationIndex = Play(Move.RiseFromKnee).ParameterValue,
            DeathAnimationIndex = Play(Move.KeelOver).ParameterValue,
        };
        hit.Reactions = new(new HitAndStandUpReactionData { HitIndex = Play(Move.BowDown).ParameterValue, DyingDuration = 0.7f });
        return hit;
    }

    /// <summary>A hit with a list of its own for what its victim goes through.</summary>
    public static DamageObject Special(string move, float damage, ReactionsDataPack outcome)
    {
        var hit = Heavy(move, damage);
        hit.Reactions = outcome;
        return hit;
    }

    /// <summary>For projectiles: where they hit is theirs to find out.</summary>
    public static DamageObject Shot(float damage) => new()
    {
        Data = { Damage = damage },
        Effects = new() { Effect = new(HitEffects.Medium.Name), Sound = Sfx.HitLight, TargetBone = Bone.UpperChest },
    };

    /// <summary>Throws down the sender's enemies in a cube of this size.</summary>
    public static DamageObject Blast(float damage, float size, int focus = 0) => new DamageObject
    {
        Data = { Damage = damage, Focus = focus },
        Collider = new(size, 0.8f),
        Effects = new() { Effect = new(HitEffects.Heavy.Name), Sound = Sfx.HitHeavy, TargetBone = Bone.Chest, ShakeCamera = 0.6f },
    }.Marked(DamageAttributesUtility.KnockDown);

    /// <summary>One tick of a poison. It tints its victim in place of making him flinch, and stops him only for that moment.</summary>
    public static DamageObject Poison(float damage, Color tint) => new DamageObject
    {
        Data = { Damage = damage },
        Effects = new() { ShowFX = false },
        Reactions = new(new PoisonHitReactionData { Duration = 0.15f, Color = tint }),
    }.Marked(DamageChains.Poisonous, DamageAttributesUtility.DisableFacing);

    /// <summary>Enemies' hits look like what they are: bad news.</summary>
    public static DamageObject OnHero(this DamageObject hit)
    {
        hit.Effects = hit.Effects with { Effect = new(HitEffects.HeroHurt.Name) };
        return hit;
    }

    public static DamageObject Marked(this DamageObject hit, params ReadOnlySpan<DamageAttribute> attributes)
    {
        foreach (var attribute in attributes) hit.Data.Mark(attribute);
        return hit;
    }

    public static DamageObject Sounding(this DamageObject hit, string sound)
    {
        hit.Effects = hit.Effects with { Sound = sound };
        return hit;
    }

    public static DamageObject Showing(this DamageObject hit, EffectRecipe effect)
    {
        hit.Effects = hit.Effects with { Effect = new(effect.Name) };
        return hit;
    }

    public static AnimatorTriggerInfo Play(string move)
    {
        var (trigger, index) = MoveTable.Find(move);
        return new(trigger, index);
    }

    private static DamageObject Hit(string move, float damage, DamageEffects effects) => new()
    {
        AttackTrigger = Play(move),
        Data = { Damage = damage, Focus = UsualFocus },
        Collider = new(Size: 1.5f, Height: 1, ForwardOffset: 0.85f),
        Effects = effects,
    };
}
