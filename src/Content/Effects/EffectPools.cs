/*
 * Turns effect recipes into the tagged templates that the battle's pools are filled from. Effects
 * covers the whole EffectBook under the recipes' own names, while Elements lists pooled objects
 * under the tags that other code uses. A recipe can therefore stand in both: HitEffects.Block is
 * found as "block" and again under SpawnerConstants.DefendEffect. Both methods build a new list at
 * each call.
 */
using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Heroes.Webs.Throws;
using Arena.Game.Skills.Projectiles;

namespace Arena.Content.Effects;

/// <summary>Effects by the names under which the battle asks for them.</summary>
public static class EffectPools
{
    /// <summary>Every recipe by its own name, and the blow that nobody has chosen an effect for.</summary>
    public static EffectsDictionaryStorage Effects() => new()
    {
        AssetName = "EffectsDictionary",
        List =
        [
            .. EffectBook.All.Select(recipe => Effect(recipe.Name, recipe)),
            Effect(SpawnerConstants.HitEffect, HitEffects.Medium),
            DangerMark.Pool,
        ],
    };

    /// <summary>Projectiles are added by those who make them.</summary>
    public static IReadOnlyList<PoolableElementContainer> Elements() =>
    [
        Timed(SpawnerConstants.DefendEffect, HitEffects.Block, 0.5f),
        Timed(SpawnerConstants.DustLandEffect, FloorEffects.Land, 1.2f),
        Timed("DustEffectLand", FloorEffects.Shock, 1.4f),
        .. SlamEffects.UnderFeet.Select(recipe => Timed(recipe.Name, recipe, recipe.Length)),
        Timed(SpawnerConstants.HealthEffect, BodyEffects.Healing, 2),
        Timed(SpawnerConstants.VampirismEffect, BodyEffects.Vampirism, 2),
        Timed(WeaponPresets.MuzzleFlash, ShotEffects.Muzzle, 0.4f),
        Timed(WeaponPresets.BigMuzzleFlash, GadgetEffects.BigMuzzle, 0.7f),
        .. Throwables.Pools,
        Trail(ThrowingUnitBehaviour.ThrowTrailName, 0.3f),
        Trail(ThrowingWeaponBehaviour.ThrowWeaponTrail, 0.12f),
        PoolableElementContainer.Of<LandingIndicator>(LandingIndicator.PoolKey, new("landing", BuildLandingMark)),
        .. Loot.Pieces,
    ];

    /// <summary>
    /// The template holds a builder, so the components are made on the root it is given and not
    /// while the list is put together.
    /// </summary>
    private static EffectContainer Effect(string tag, EffectRecipe recipe) => new(tag, new Template(tag, root =>
    {
        // The lifetime comes from the recipe itself, so a longer recipe needs no change here.
        root.Add(new EffectPoolableElement { Lifetime = recipe.Length });
        root.Add(new EffectPlayer { Recipe = recipe });
    }));

    /// <summary>
    /// The type argument of Of names the component that the builder adds; change the two together.
    /// </summary>
    private static PoolableElementContainer Timed(string tag, EffectRecipe recipe, float seconds) =>
        PoolableElementContainer.Of<ProgressivePoolObject>(tag, new(tag, root =>
        {
            // Here the caller sets the time, so it must outlast the recipe: the cracks of Shock
            // live 1.3 and their entry gives 1.4.
            root.Add(new ProgressivePoolObject { HideTime = seconds });
            root.Add(new EffectPlayer { Recipe = recipe });
        }));

    /// <summary>There for as long as its projectile flies.</summary>
    private static void BuildLandingMark(SceneObject mark)
    {
        // One marker does both jobs: it is a component of the mark and also the Shadow that the
        // indicator holds.
        var ring = new FloorMarker { Radius = 1 };
        mark.Add(ring);
        mark.Add(new LandingIndicator { AutoHide = false, Shadow = ring });
    }

    /// <summary>Flies along until the throw is over.</summary>
    private static PoolableElementContainer Trail(string tag, float width) =>
        PoolableElementContainer.Of<ProgressivePoolObject>(tag, new(tag, root =>
        {
            // No HideTime is given, because a throw has no length known beforehand.
            root.Add(new ProgressivePoolObject { AutoHide = false });
            root.Add(new Ribbon { Look = new() { Width = width, Memory = 0.25f } });
        }));
}
