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
