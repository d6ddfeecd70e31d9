namespace Arena.Engine.Composition;

/// <summary>Who asked whom, for the one sentence that tells what is missing.</summary>
internal sealed record ResolveChain(Type Asked, ResolveChain? AskedBy)
{
    public InvalidOperationException Failure(string reason)
    {
        var names = new List<string>();
        for (var at = this; at is not null; at = at.AskedBy) names.Add(at.Asked.Name);
        names.Reverse();
        return new($"{reason} (asked for by {string.Join(" → ", names)}).");
    }
}
