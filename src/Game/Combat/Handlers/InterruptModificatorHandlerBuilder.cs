using Arena.Game.Units.Conditions;

namespace Arena.Game.Combat.Handlers;

public sealed class InterruptModificatorHandlerBuilder : AbstractDamageHandlerBuilder
{
    public required IUnitCondition Condition { get; set; }
    public bool NewInterruptState { get; set; }

    public override IDamageHandler Build(Container container) => container.Create<InterruptModificatorHandler>(this);
}
