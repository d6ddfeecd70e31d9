using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Projectiles;

namespace Arena.Content.Combat;

/// <summary>What flies from one fighter to another.</summary>
public static class Projectiles
{
    public const string Bullet = "bullet";
<<<<<<< HEAD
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
=======
    public const string Coal = "coal";
    public const string Spark = "spark";

    public static IReadOnlyList<PoolableElementContainer> All =>
    [
        Stroke(Bullet, 0.08f, ShotEffects.Bullet),
        Stroke(Coal, 0.3f, ShotEffects.Coal),
        Stroke(Spark, 0.2f, ShotEffects.Spark),
>>>>>>> main
    ];

    private static PoolableElementContainer Stroke(string key, float radius, FlyingStrokeLook look) =>
        PoolableElementContainer.Of<Projectile>(key, new(key, projectile =>
        {
            projectile.Layer = projectile.World.Layers[ArenaLayers.Projectile];
            projectile.Add(new Projectile { HideTime = 2 });
            projectile.Add(new SphereCollider { Radius = radius, IsTrigger = true });
            projectile.Add(new FlyingStroke { Look = look });
        }));
}
