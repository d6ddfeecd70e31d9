namespace Arena.Game.Combat.Reactions;

/// <summary>
/// The settings of one play of a reaction. The exact type decides which reaction that is.
/// It is immutable, so copies of a hit share it; a changed one is made with <c>with</c>.
/// </summary>
public abstract record UnitReactionData
{
    /// <summary>The unit has these while the reaction plays.</summary>
    public IReadOnlyList<UnitAttribute> TemporaryAttributes { get; init; } = [];

    public Type ReactionType => UnitReactionsUtility.GetReactionType(this);
    public string Name => GetType().Name.Replace("ReactionData", "");

    /// <summary>The data that a copy of the hit gets.</summary>
    internal virtual UnitReactionData ForCopiedHit() => this;
}
