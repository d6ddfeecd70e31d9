/*
 * Decides whether a unit is ready to counter, and shows it by applying or removing the model's
 * temporary attributes at each damage signal. Answerable hits are counted until there are enough,
 * and the cooldown and launch limit can still hold readiness back. When a reaction of the model's
 * type starts, the count returns to zero and a cooldown may begin. Signals are heard only while
 * the skill is active.
 */
using Arena.Game.Units.Signals;

namespace Arena.Game.Skills.Passive;

public sealed class CounterReactionPassiveSkill(IUnit unit, CounterReactionPassiveSkillModel model) : AbstractPassiveSkill(unit, model)
{
    /// <summary>
    /// These fields survive deactivation, so activating the skill again neither restores used
    /// launches nor ends a cooldown.
    /// </summary>
    private int _launchesQuantity;
    private int _totalLaunches;
    private int _launchAttemptsCount;
    private double _availableToLaunchTime;
    private double _lastLaunchAttemptTime;

    public float Cooldown => (float)Math.Max(_availableToLaunchTime - Now, 0);
    public bool IsReachLaunchesLimit => model.LaunchesLimit > 0 && _totalLaunches >= model.LaunchesLimit;

    private double Now => Unit.World.Clock.Time;
    private bool CanLaunch => Cooldown <= 0 && !IsReachLaunchesLimit && _launchAttemptsCount >= model.AttemptsQuantityForLaunch;

    protected override void EnableOnUnit()
    {
        Unit.Events.Subscribe<StartCounterReactionSignal>(CounterReactionStarted);
        Unit.Events.Subscribe<TakeDamageSignal>(DamageTaken);
        foreach (var attribute in model.InstantAttributes) Unit.State.Attributes.Apply(attribute);
    }

    protected override void DisableOnUnit()
    {
        Unit.Events.Unsubscribe<StartCounterReactionSignal>(CounterReactionStarted);
        Unit.Events.Unsubscribe<TakeDamageSignal>(DamageTaken);
        SetReady(false);
        foreach (var attribute in model.InstantAttributes) Unit.State.Attributes.Remove(attribute);
    }

    private void DamageTaken(TakeDamageSignal signal)
    {
        var isAnswerable = CanAnswer(signal.Damage);
        // Judged before this hit is counted: with AttemptsQuantityForLaunch at 2, the first two
        // answerable hits see 0 and 1, and the third makes the unit ready. A hit that can't be
        // answered clears readiness.
        SetReady(isAnswerable && CanLaunch);
        if (isAnswerable) CountAttempt();
    }

    private bool CanAnswer(DamageObject damage) =>
        model.Priority >= damage.TemporaryData.Priority && model.ConditionToTrigger.CanRun(Unit, damage.Data.Attributes);

    private void CountAttempt()
    {
        if (model.ResetLaunchAttemptsDelay > 0)
        {
            // With a delay of 3 and the last counted hit at 10, a hit at 13 or later starts again
            // from 0 and becomes the first.
            if (Now >= _lastLaunchAttemptTime + model.ResetLaunchAttemptsDelay) _launchAttemptsCount = 0;
            _lastLaunchAttemptTime = Now;
        }

        _launchAttemptsCount++;
    }

    private void CounterReactionStarted(StartCounterReactionSignal signal)
    {
        if (signal.ReactionType != model.ReactionType) return;
        _launchAttemptsCount = 0;
        _totalLaunches++;
        // With LaunchesForCooldown at 3, two launches return here and the third starts the
        // cooldown.
        if (++_launchesQuantity < model.LaunchesForCooldown) return;
        _launchesQuantity = 0;
        _availableToLaunchTime = Now + model.Cooldown;
    }

    private void SetReady(bool isReady)
    {
        foreach (var attribute in model.TemporarryAttributes)
        {
            if (isReady) Unit.State.Attributes.TryApply(attribute);
            else Unit.State.Attributes.TryRemove(attribute);
        }
    }
}
