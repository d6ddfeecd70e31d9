/*
 * Authored settings for AttackModificationHandler, which receives the builder itself and asks its
 * condition on each hit.
 */
using Arena.Game.Combat.CounterReactions;
using Arena.Game.Combat.Handlers;

namespace Arena.Game.Combat.Modificators;

public sealed class AttackModificationHandlerBuilder : AbstractDamageHandlerBuilder
{
    public string HandlerName { get; set; } = "";
    /// <summary>
    /// Without a name of its own it shows as "AttackModification", the class name less its ending.
    /// </summary>
    public override string Name => string.IsNullOrEmpty(HandlerName) ? base.Name : HandlerName;

    /// <summary>Which hits are changed, and in which state of the unit.</summary>
    public required CounterReactionLaunchCondition Condition { get; set; }

    /// <summary>
    /// Turned into modifiers when the handler is built; entries added later do not reach it.
    /// </summary>
    public List<AbstractAttackModificatorData> Modificators { get; set; } = [];

    public override IDamageHandler Build(Container container) => container.Create<AttackModificationHandler>(this);
}
