using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Projectiles;

namespace Arena.Content.Combat;

/// <summary>What flies from one fighter to another.</summary>
public static class Projectiles
{
    public const string Bullet = "bullet";
    public const string WebBall = "web ball";

    public static IReadOnlyList<PoolableElementContainer> All =>
    [
        PoolableElementContainer.Of<Projectile>(Bullet, new(Bullet, bullet =>
        {
            bullet.Layer = bullet.World.Layers[ArenaLayers.Projectile];
            bullet.Add(new Projectile { HideTime = 2 });
            bullet.Add(new SphereCollider { Radius = 0.08f, IsTrigger = true });
            bullet.Add(new FlyingStroke { Look = ShotEffects.Bullet });
        })),
        PoolableElementContainer.Of<Projectile>(WebBall, new(WebBall, ball =>
        {
            ball.Layer = ball.World.Layers[ArenaLayers.Projectile];
            ball.Add(new Projectile { HideTime = 1 });
            ball.Add(new SphereCollider { Radius = 0.16f, IsTrigger = true });
            ball.Add(new FlyingStroke { Look = WebEffects.Ball });
        })),
    ];
}
