using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Projectiles;

namespace Arena.Content.Combat;

/// <summary>What flies from one fighter to another.</summary>
public static class Projectiles
{
    public const string Bullet = "bullet";

    public static IReadOnlyList<PoolableElementContainer> All =>
    [
        PoolableElementContainer.Of<Projectile>(Bullet, new(Bullet, bullet =>
        {
            bullet.Layer = bullet.World.Layers[ArenaLayers.Projectile];
            bullet.Add(new Projectile { HideTime = 2 });
            bullet.Add(new SphereCollider { Radius = 0.08f, IsTrigger = true });
            bullet.Add(new FlyingStroke { Look = ShotEffects.Bullet });
        })),
    ];
}
