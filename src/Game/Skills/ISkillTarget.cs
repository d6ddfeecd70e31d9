/*
 * Tells a skill where to aim: at a unit's collider centre, or at a point in front of the skill's
 * owner when nobody is targeted. Positions are computed on each read, so they follow a moving
 * body.
 */
namespace Arena.Game.Skills;

/// <summary>What a skill is aimed at.</summary>
public interface ISkillTarget
{
    Vector3 TargetPosition { get; }
    Transform? Target { get; }
    bool HasTarget { get; }
}

public sealed class UnitSkillTarget(IUnit unit) : ISkillTarget
{
    public IUnit Unit => unit;
    public Vector3 TargetPosition => unit.Body.ColliderCenter;
    public Transform Target => unit.Body.Transform;
    public bool HasTarget => unit.IsAlive();
}

/// <summary>Nobody: the skill goes straight ahead.</summary>
public sealed class EmptySkillTarget(IUnit owner) : ISkillTarget
{
    public Vector3 TargetPosition => owner.Body.Position + owner.Body.Forward;
    public Transform? Target => null;
    public bool HasTarget => false;
}
