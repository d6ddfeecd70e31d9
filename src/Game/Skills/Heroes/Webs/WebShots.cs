using Arena.Game.Units.Webs;

namespace Arena.Game.Skills.Heroes.Webs;

internal static class WebShots
{
    /// <summary>A new rope from the shooter's right hand.</summary>
    public static IWebRenderer Shoot(this IWebSpawner spawner, IUnit shooter, Transform target)
    {
        var web = spawner.Spawn();
        web.Shoot(shooter.Animator.GetBone(Bone.RightHand), target);
        return web;
    }

    /// <summary>Null when the victim is gone.</summary>
    public static IWebRenderer? ShootAtChest(this IWebSpawner spawner, IUnit shooter, IUnit? victim) =>
        victim.IsAlive() ? spawner.Shoot(shooter, victim.Animator.GetBone(Bone.Chest)) : null;
}
