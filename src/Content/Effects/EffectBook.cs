/*
 * Gathers the recipes of the effect classes into one fixed list, from which EffectPools.Effects
 * makes one container per recipe, tagged with the recipe's Name.
 */
namespace Arena.Content.Effects;

/// <summary>Every recipe that the game may ask for by its name.</summary>
public static class EffectBook
{
    /// <summary>
    /// A recipe missing here gets no container from that pass: LootEffects.Coin and
    /// GadgetEffects.Gleam, for example, are left out. Whole families come in through their own
    /// All.
    /// </summary>
    public static readonly IReadOnlyList<EffectRecipe> All =
    [
        HitEffects.Light, HitEffects.Medium, HitEffects.Heavy, HitEffects.Critical, HitEffects.HeroHurt, HitEffects.Block,
        FloorEffects.Step, FloorEffects.Jump, FloorEffects.Land, FloorEffects.Dash, FloorEffects.Shock,
        .. GadgetEffects.All, .. UltimateEffects.All,
        ShotEffects.Muzzle, ShotEffects.Explosion,
        .. SlamEffects.All,
        WebEffects.Splat, WebEffects.Catch, WebEffects.Bow, WebEffects.Knot,
        BodyEffects.PoisonPool, BodyEffects.PoisonCloud, BodyEffects.Taunt, BodyEffects.FedUp, BodyEffects.Dodged,
        BodyEffects.Healing, BodyEffects.Vampirism,
        BodyEffects.Power, BodyEffects.PowerSplash, BodyEffects.Dizzy,
        FloorEffects.Quake, ShotEffects.Ignition, ShotEffects.Belch, StormEffects.Lightning,
        LootEffects.Coins, LootEffects.CashTaken, LootEffects.Crate, LootEffects.ManySplinters,
    ];
}
