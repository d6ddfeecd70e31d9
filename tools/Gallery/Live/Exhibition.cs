namespace Arena.Gallery.Live;

/// <summary>Things of one kind to page through, and what can be turned about them.</summary>
internal abstract class Exhibition
{
    public abstract IReadOnlyList<string> Names { get; }

    /// <summary>Beside those that every exhibition has.</summary>
    public virtual IReadOnlyList<Knob> Knobs => [];

    /// <summary>A few words on what is shown.</summary>
    public virtual string Note => "";

    /// <summary>The place of the first one whose name begins like this, or -1.</summary>
    public virtual int Find(string word) => Names.ToList().FindIndex(name => name.StartsWith(word, StringComparison.OrdinalIgnoreCase));

    /// <summary>Puts one of them on the stage, from its beginning, and looks at it.</summary>
    public abstract void Show(Stage stage, string name);

    /// <summary>Once a frame.</summary>
    public virtual void Step(Stage stage)
    {
    }
}
