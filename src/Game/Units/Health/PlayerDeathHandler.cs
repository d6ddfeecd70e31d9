namespace Arena.Game.Units.Health;

/// <summary>A hero may stand up again, and nobody can hurt him for a moment.</summary>
public sealed class PlayerDeathHandler(IUnit unit, ISoundsManager sounds) : AbstractDeathHandler(unit)
{
    private const string DeathSound = "playerDeath";
    private const float BlinkingTime = 2;

    private readonly CoroutineContainer _flickRoutine = new(unit.World);

    public override void Revive()
    {
        var attributes = Unit.State.Attributes;
        if (!attributes.Has(UnitAttributesUtility.Dead)) return;
        UnitUtils.RestoreLayer(Unit.Body, Unit.Team);
        Unit.IsActive = true;
        Unit.Health.Receive(Unit.Health.MaxHp);
        attributes.Reset();
        UnitUtils.MadeInvulnerable(Unit);
        _flickRoutine.Start(Unit.World.FlickerCoroutine(
            Unit.Animator.ActiveRenderers, delayBeforeStart: 0, BlinkingTime, () => UnitUtils.MadeNonInvulnerable(Unit)));
        Unit.Animator.Death(false, 0);
        // Who died lying down is in no death pose.
        Unit.Animator.InterruptToIdle();
        RaiseRevive();
    }

    protected override void OnDeathComplete() => sounds.Play(DeathSound, Unit.Body.Position);
}
