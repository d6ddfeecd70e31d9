/*
 * Turns off the AI of a dead enemy, then starts a routine that blinks its renderers and at last
 * switches the body off; Revive only raises the event.
 */
namespace Arena.Game.Units.Health;

/// <summary>An enemy lies there for a while, blinks and is gone.</summary>
public sealed class EnemyDeathHandler(IUnit unit) : AbstractDeathHandler(unit)
{
    private const float LyingTime = 2;
    private const float BlinkingTime = 1;

    private readonly CoroutineContainer _flickRoutine = new(unit.World);

    public override void Revive() => RaiseRevive();

    protected override void OnDeathComplete()
    {
        var body = Unit.Body.Transform.Object;
        if (body.Get<EnemyController>() is { } controller) controller.EnableAI = false;
        _flickRoutine.Start(Unit.World.FlickerCoroutine(Unit.Animator.ActiveRenderers, LyingTime, BlinkingTime, () =>
        {
            // The body may have been destroyed while the routine ran.
            if (body.IsAlive()) body.SetActive(false);
        }));
    }
}
