using Arena.Game.Units.Movement;
using Arena.Game.Units.Webs;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Content.Tests.Skills;

/// <summary>What a skill must not leave on a unit.</summary>
internal static class Leftovers
{
    private static readonly UnitAttribute[] Passing =
    [
        Dying, Invulnerable, Evading, UsingSkill, TakingDamage, PreparingToJump, Stunned, InAir, Laying, StandingUp, FlyingUp, FlyingDown,
        LaunchingUp, ForceMoving, ReloadWeapon, Waiting,
    ];

    /// <summary>A rope that is fading has been released, and does not count.</summary>
    public static bool HasRope(World world)
    {
        var ropes = new List<MathWeb>();
        world.Objects.FindAll(ropes);
        return ropes.Exists(rope => rope.State is WebState.Spawn or WebState.Spawned);
    }

    /// <summary>The first thing that is wrong with the unit, or null.</summary>
    public static string? Find(IUnit unit)
    {
        if (!unit.IsAlive()) return null;
        var (body, attributes) = (unit.Body, unit.State.Attributes);
        var layer = unit.World.Layers.NameOf(body.Transform.Object.Layer);
        var ownLayer = unit.Team == UnitType.Player ? ArenaLayers.Player : ArenaLayers.Enemy;
        if (unit.CombatManager.ActiveSkills.HasActive) return "still uses a skill";
        if (unit.CombatManager.ReactionManager.HasActive) return "is still in a reaction";
        if (!unit.Holds.IsEmpty) return "is still held by a scope";
        if (!body.Gravity) return "has no gravity";
        if (body.Transform.Parent is not null) return "hangs on another object";
        if (body.Position.Y is < -0.1f or > 1.3f) return "is not on the floor";
        if (attributes.Has(Dead)) return layer == ownLayer ? "is dead but in the way" : null;

        foreach (var attribute in Passing)
            if (attributes.Has(attribute))
                return $"has {attribute}";
        if (layer != ownLayer || body.IsTrigger) return "passes through others";
        if (((ThirdPersonMovement)unit.Movement).DisableRootMotion) return "has no root motion";
        if (unit.State.DisableInput) return "takes no input";
        if (unit.Shadow is { Object.IsActive: false }) return "has no shadow";
        return unit.Animator.SkinTransform.Object.Require<Animator>().Move is { End: not ClipEnd.Return } clip
            ? $"is stuck in the clip '{clip.Name}'"
            : null;
    }
}
