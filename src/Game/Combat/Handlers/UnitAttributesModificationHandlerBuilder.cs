/*
 * Holds the authored name and attribute lists and hands itself to the handler, which reads them
 * anew on each hit.
 */
namespace Arena.Game.Combat.Handlers;

public sealed class UnitAttributesModificationHandlerBuilder : AbstractDamageHandlerBuilder
{
    public string HandlerName { get; set; } = "";
    public List<UnitAttribute> AddAttributes { get; set; } = [];
    public List<UnitAttribute> RemoveAttributes { get; set; } = [];

    public override IDamageHandler Build(Container container) => container.Create<UnitAttributesModificationHandler>(this);
}
