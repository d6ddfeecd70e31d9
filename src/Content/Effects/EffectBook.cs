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
        BodyEffects.PoisonPool, BodyEffects.PoisonCloud, BodyEffects.Healing, BodyEffects.Power,
        LootEffects.Coins, LootEffects.Crate, LootEffects.ManySplinters,
    }.ToDictionary(recipe => recipe.Name);

    public static IReadOnlyCollection<EffectRecipe> All => ByName.Values;

    public static bool TryFind(string name, [NotNullWhen(true)] out EffectRecipe? recipe) => ByName.TryGetValue(name, out recipe);
}
