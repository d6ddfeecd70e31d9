using Arena.Engine.Loop;

namespace Arena.Game.Skills.Projectiles;

public class PositionProjectileTarget(Vector3 target, bool isEnabled) : IProjectileTarget
{
    public virtual bool HasTarget => isEnabled;
    public Vector3 Position => target;
}

/// <summary>Until its time has come, a projectile flies straight on.</summary>
/// <param name="target">The point.</param>
/// <param name="isEnabled">Whether there is a target at all.</param>
/// <param name="enableTime">In scaled game time.</param>
/// <param name="clock">Tells the game time.</param>
public sealed class DelayedPositionProjectileTarget(Vector3 target, bool isEnabled, double enableTime, Clock clock)
    : PositionProjectileTarget(target, isEnabled)
{
    public override bool HasTarget => base.HasTarget && enableTime <= clock.Time;
}

public sealed class TransformProjectileTarget(Transform? target) : IProjectileTarget
{
    public bool HasTarget => target.IsAlive();
    public Vector3 Position => target.IsAlive() ? target.Position : default;
}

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
