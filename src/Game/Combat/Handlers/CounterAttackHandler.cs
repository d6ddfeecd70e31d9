using Arena.Game.Combat.CounterReactions;
using Arena.Game.Units.Signals;

namespace Arena.Game.Combat.Handlers;

/// <summary>The unit counters the hit in place of flinching.</summary>
public sealed class CounterAttackHandler(IUnit unit, ICounterReactionsConfigurations configurations) : LinearDamageHandler(unit)
{
    private readonly CounterReactionConfig[] _counterReactions = [.. configurations.CounterReactions];

    public override string Name => "Counter Reactions handler";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (!args.InterruptAttack || Unit.IsDyingOrDead()) return;
        foreach (var rule in _counterReactions)
        {
            if (!rule.CanRun(Unit, receivedDamage.Data.Attributes)) continue;
            args.InterruptAttack = false;
            Unit.CombatManager.CounterReactions.Run(rule);
            Unit.Events.Fire(new StartCounterReactionSignal(rule.CounterReaction));
        }
    }
}
