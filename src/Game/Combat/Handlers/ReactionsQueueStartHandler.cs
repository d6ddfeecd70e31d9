namespace Arena.Game.Combat.Handlers;

/// <summary>Reactions that the hit brings along take the place of the usual ones.</summary>
public sealed class ReactionsQueueStartHandler(IUnit unit) : ConditionalDamageHandler(unit)
{
    public override string Name => "Reactions queue";

    protected override bool CanStartNextHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        var reactions = receivedDamage.Reactions.Reactions;
        if (reactions.Count == 0) return true;
        Unit.CombatManager.ReactionManager.InterruptAll();
        Unit.CombatManager.ReactionManager.TryStart(reactions);
        return false;
    }
}
