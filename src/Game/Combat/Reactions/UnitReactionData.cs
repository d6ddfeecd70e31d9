namespace Arena.Game.Combat.Reactions;

/// <summary>
/// What a reaction is played with. The exact type decides which reaction that is.
/// Nobody can change it, so copies of a hit share it; a changed one is made with <c>with</c>.
/// </summary>
public abstract record UnitReactionData
{
    /// <summary>The unit has these while the reaction plays.</summary>
    public IReadOnlyList<UnitAttribute> TemporaryAttributes { get; init; } = [];

    /// <summary>What a copied hit carries on.</summary>
    internal virtual UnitReactionData ForCopiedHit() => this;
}
