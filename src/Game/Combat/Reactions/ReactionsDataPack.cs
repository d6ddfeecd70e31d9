namespace Arena.Game.Combat.Reactions;

/// <summary>Reactions in their order. Each copy has a list of its own.</summary>
public sealed class ReactionsDataPack
{
    public ReactionsDataPack(params ReadOnlySpan<UnitReactionData> reactions) => Reactions.AddRange(reactions);

    public ReactionsDataPack(ReactionsDataPack source)
    {
        foreach (var reaction in source.Reactions)
            if (reaction is not null)
                Reactions.Add(reaction.ForCopiedHit());
    }

    public List<UnitReactionData> Reactions { get; } = [];
}
