/*
 * Passes requests on to the table in UnitReactionsUtility, which constructs the reaction.
 */
namespace Arena.Game.Combat.Reactions;

public sealed class UnitReactionsFactory : IUnitReactionsFactory
{
    public IUnitReaction? Build(Type kind, IUnit owner) => UnitReactionsUtility.Build(kind, owner);
}
