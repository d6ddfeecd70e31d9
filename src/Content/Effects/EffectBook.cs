using System.Diagnostics.CodeAnalysis;
using Arena.Engine.Effects;

namespace Arena.Content.Effects;

/// <summary>Every recipe of the game by name.</summary>
public static class EffectBook
{
    private static readonly Dictionary<string, EffectRecipe> ByName = new EffectRecipe[]
    {
        HitEffects.Light, HitEffects.Medium, HitEffects.Heavy, HitEffects.Critical, HitEffects.HeroHurt, HitEffects.Block,
        FloorEffects.Step, FloorEffects.Jump, FloorEffects.Land, FloorEffects.Dash, FloorEffects.Shock,
        ShotEffects.Muzzle, ShotEffects.Explosion,
        WebEffects.Splat,
        BodyEffects.PoisonPool, BodyEffects.PoisonCloud, BodyEffects.Healing, BodyEffects.Vampirism, BodyEffects.Power, BodyEffects.PowerSplash, BodyEffects.Dizzy,
        LootEffects.Coins, LootEffects.CashTaken, LootEffects.Crate, LootEffects.ManySplinters,
    }.ToDictionary(recipe => recipe.Name);

    /// <summary>What the game's own tags play.</summary>
    private static readonly Dictionary<string, EffectRecipe> ByTag = new()
    {
        ["hitEffect"] = HitEffects.Medium,
        ["defendEffect"] = HitEffects.Block,
        ["dustJumpEffect"] = FloorEffects.Jump,
        ["dustLandEffect"] = FloorEffects.Land,
        ["healthEffect"] = BodyEffects.Healing,
        ["vampirismEffect"] = BodyEffects.Vampirism,
        ["hitWebEffect"] = WebEffects.Splat,
        ["webEndEffect"] = WebEffects.Splat,
        ["collectCashEffect"] = LootEffects.CashTaken,
    };

    public static IReadOnlyCollection<EffectRecipe> All => ByName.Values;
    public static IReadOnlyDictionary<string, EffectRecipe> Tags => ByTag;

    /// <summary>By its own name or by a tag of the game.</summary>
    public static bool TryFind(string name, [NotNullWhen(true)] out EffectRecipe? recipe) =>
        ByName.TryGetValue(name, out recipe) || ByTag.TryGetValue(name, out recipe);
}
