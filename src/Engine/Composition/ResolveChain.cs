namespace Arena.Engine.Composition;

/// <summary>Who asked whom, for the one sentence that tells what is missing.</summary>
internal sealed record ResolveChain(Type Asked, ResolveChain? AskedBy)
{
    private const int LongestSensible = 200;
    private const int NamesTold = 10;

    private readonly int _length = AskedBy is null ? 1 : AskedBy._length + 1;

    /// <summary>True when things need each other in a circle: better noticed here than by the stack.</summary>
    public bool IsEndless => _length > LongestSensible;

    public InvalidOperationException Failure(string reason)
    {
        var names = new List<string>();
        for (var at = this; at is not null && names.Count < NamesTold; at = at.AskedBy) names.Add(at.Asked.Name);
        names.Reverse();
        return new($"{reason} (asked for by {string.Join(" → ", names)}).");
    }
}
