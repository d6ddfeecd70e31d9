namespace Arena.Game.Skills.Projectiles;

/// <summary>One unit after the other, as they die. The last one is kept in sight even then.</summary>
public sealed class UnitsListProjectileTarget(IReadOnlyList<IUnit> targets, Bone targetBone) : IProjectileTarget
{
    public bool HasTarget => FindLiving() is not null;

    public Vector3 Position
    {
        get
        {
            var current = FindLiving() ?? (targets.Count > 0 ? targets[^1] : null);
            return current.IsAlive() && current.Animator.IsExist ? current.Animator.GetBone(targetBone).Position : default;
        }
    }

    private IUnit? FindLiving()
    {
        for (var i = 0; i < targets.Count; i++)
            if (targets[i].IsAlive() && targets[i].Health.CurrentHp > 0)
                return targets[i];
        return null;
    }
}
