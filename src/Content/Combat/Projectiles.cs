using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Projectiles;

namespace Arena.Content.Combat;

/// <summary>What flies from one fighter to another.</summary>
public static class Projectiles
{
    public const string Buckshot = "buckshot";
    public const string Bullet = "bullet";
    public const string Coal = "coal";
    public const string Flare = "flare";
    public const string Rocket = "rocket";
    public const string Spark = "spark";
    public const string WebBall = "web ball";

    public static IReadOnlyList<PoolableElementContainer> All =>
    [
        Stroke(Buckshot, 0.2f, GadgetEffects.Buckshot),
        Stroke(Bullet, 0.08f, ShotEffects.Bullet),
        Stroke(Coal, 0.3f, ShotEffects.Coal),
        Stroke(Flare, 0.15f, GadgetEffects.Flare),
        Stroke(Rocket, 0.1f, ShotEffects.Missile),
        Stroke(Spark, 0.2f, ShotEffects.Spark),
        Stroke(WebBall, 0.16f, WebEffects.Ball),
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
