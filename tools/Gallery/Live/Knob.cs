namespace Arena.Gallery.Live;

/// <summary>Something that a slider sets. It is read every frame, since it may move by itself.</summary>
internal sealed record Knob(string Name, float Minimum, float Maximum, Func<float> Get, Action<float> Set)
{
    /// <summary>Said in place of the number.</summary>
    public Func<string>? Say { get; init; }

    public string Text => Say?.Invoke() ?? FormattableString.Invariant($"{Get():0.00}");

    /// <summary>One of several things, by its place among them.</summary>
    public static Knob Choice(string name, IReadOnlyList<string> words, Func<int> get, Action<int> set) =>
        new(name, 0, words.Count - 1, () => get(), value => set((int)MathF.Round(value))) { Say = () => words[get()] };
}
