using Arena.Game.Skills.Motion;

namespace Arena.Game.Skills.Heroes.Webs.Throws;

/// <summary>The geometry of a throw: where it goes, how far the object has to turn, and whom it sweeps on its way.</summary>
public abstract class AbstractWebThrowSkill(IUnit unit, WebThrowSkillModel data, IConfigProviderService configProvider)
    : AbstractWebSkill<WebThrowSkillModel>(unit, data, configProvider)
{
    /// <summary>Left free between the landing point and a wall: the victim lies there at full length.</summary>
    private const float LandingRoom = 0.9f;

    private const int MostSwept = 16;

    /// <summary>Until a use reaches its first stage, this is still that of the use before.</summary>
    public WebThrowStage ThrowStage { get; protected set; }

    /// <summary>The nearest enemy in range, other than the thrown one.</summary>
    public static IUnit? FindTargetToHit(IUnit invokerUnit, WebThrowSkillModel model, Transform throwingObject)
    {
        var (targets, thrown) = (new List<IUnit>(), throwingObject.Object.Get<IUnit>());
        UnitUtils.GetAliveTargets(invokerUnit, targets);
        return targets.Where(target => target != thrown && model.ValidTargetDistance.IsBetween(Gap(target))).MinBy(Gap);

        float Gap(IUnit target) => UnitUtils.DistanceBetweenColliders(invokerUnit, target);
    }

    /// <summary>Never beyond a wall or a gate.</summary>
    public static Vector3 CalculateLandPoint(
        IUnit invokerUnit, WebThrowSkillModel model, Transform throwingObject, Vector3 initialDirection)
    {
        var from = invokerUnit.Body.Position;
        var way = FindTargetToHit(invokerUnit, model, throwingObject) is { } target
            ? UnitUtils.DirectionTo(
                invokerUnit, target, MathF.Max(UnitUtils.DistanceBetweenCenters(invokerUnit, target), model.MinimalThrowDistance))
            : initialDirection * model.ThrowDistance;
        return WallClearance.Confine(invokerUnit.World, from, from + way, LandingRoom);
    }

    /// <summary>Degrees to the right, above 0 and up to 360, that bring the object to the side opposite the landing point.</summary>
    public static float GetCorrectAngle(Vector3 rotatedObject, Vector3 rotatingObjectPosition, Vector3 finalPosition)
    {
        var from = Angles.BearingOf(rotatedObject - rotatingObjectPosition);
        var to = Angles.BearingOf(rotatingObjectPosition - finalPosition);
        return 360 - Angles.Wrap(from - to);
    }

    /// <summary>Keeps the anchor below the hero's chest, and sweeps the line from there to the object.</summary>
    public static IEnumerator ControlTargetAnchorPosition(
        IUnit invokerUnit, WebThrowSkillModel model, Transform anchor, Transform rotatedTarget, float duration)
    {
        var hits = new RayHit[MostSwept];
        for (var elapsed = 0f; elapsed < duration; elapsed += invokerUnit.World.Clock.DeltaTime)
        {
            var chest = invokerUnit.Animator.GetBone(Bone.Chest).Position;
            anchor.Position = chest with { Y = anchor.Position.Y };
            KnockOffAttempt(invokerUnit, model, chest, rotatedTarget, hits);
            yield return null;
        }
    }

    public static IEnumerator MoveToRotationDistanceRoutine(float duration, Transform target, float distance) =>
        target.Object.World.StartLerp(duration, lerp => CorrectDistance(lerp, target, distance));

    private static void CorrectDistance(float lerp, Transform target, float distance) =>
        target.LocalPosition = Vector3.Lerp(target.LocalPosition, target.LocalPosition.NormalizedOrZero() * distance, lerp);

    private static void KnockOffAttempt(IUnit invokerUnit, WebThrowSkillModel model, Vector3 from, Transform throwingObject, RayHit[] hits)
    {
        if (invokerUnit.Stats.GetStat(StatsUtility.KNOCK_OFF_THROW_SKILL) <= 0) return;
        var way = (throwingObject.Position - from).Flat();
        var count = invokerUnit.World.Physics.RayAll(from, way, way.Length(), model.KnockOffLayerMask, hits);
        List<IUnit>? swept = null;
        for (var i = 0; i < count; i++)
            if (hits[i].Object != throwingObject.Object && hits[i].Object.Get<IUnit>() is { } unit && unit != invokerUnit)
                (swept ??= []).Add(unit);
        if (swept is not null) invokerUnit.CombatManager.SendDamage(Stamp(model.KnockOffDamage, invokerUnit, model), swept);
    }

    /// <summary>A copy from the thrower. It names no skill, so nobody's death waits for the end of the throw.</summary>
    internal static DamageObject Stamp(DamageObject damage, IUnit invokerUnit, WebThrowSkillModel model) =>
        new(damage) { TemporaryData = { Inflictor = invokerUnit, Priority = model.BreakPriority } };
}
