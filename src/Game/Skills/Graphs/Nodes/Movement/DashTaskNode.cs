/*
 * Carries a unit to its target for the length of the jump animation, then waits out the damage
 * animation. OnEnter keeps the start point, OnUpdate plays both clips one after the other, and
 * their hit events come in through HandleAnimationEvent, which sends the damage.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Movement;

/// <summary>Follows its target wherever it goes, and through whatever stands between.</summary>
[NodeInfo("Unit/Dash", "Прыжок к цели")]
public sealed class DashTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    [Shared] public UnitSharedVariable Target = new();
    [Shared] public DashConfigSharedVariable DashConfig = new();

    /// <summary>Not read: every hit event of the clips sends the damage.</summary>
    public BoolSharedVariable SendDamage = new();

    private Vector3 _start;

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        if (!Target.Value.IsAlive()) yield break;
        var (unit, config) = (Unit.Required, DashConfig.Required);
        unit.State.Attributes.TryRemove(UnitAttributesUtility.ForceMoving);
        // The result of SetTrigger serves as the duration, so the flight lasts as long as the
        // clip.
        yield return World.StartLerp(unit.Animator.SetTrigger(config.JumpAnimation), share =>
        {
            // A target lost in flight only stops the position updates; the lerp and the damage
            // clip still run to their end.
            if (Target.Value is { } target && target.IsAlive())
                unit.Body.Transform.Position = config.PositionAt(share, _start, unit, target);
        });
        yield return Wait.Seconds(unit.Animator.SetTrigger(config.DamageAnimation));
    }

    public override void HandleAnimationEvent(string eventName)
    {
        // Events that come while the node is not running are dropped, so a late clip deals no
        // damage.
        if (!IsRunning || eventName != AnimatorEventsConfig.CHECK_FOR_HIT || DashConfig.Value is not { } config) return;
        if (config.Damage is null) World.Logger.Error("Dash has null damage");
        // A config without damage is logged as an error, yet a hit is still built from a default
        // one.
        var hit = Launcher.ConstructDamage(config.Damage ?? new());
        if (Target.Value is { } target && target.IsAlive()) Unit.Required.CombatManager.SendDamage(hit, [target]);
    }

    protected override void OnEnter() => _start = Unit.Required.Body.Transform.Position;
}
