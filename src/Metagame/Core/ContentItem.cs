namespace Arena.Common.Metagame.Core;

/// <summary>One item of a list of rewards.</summary>
public sealed class ContentItem : ICloneable<ContentItem>
{
    public ContentItem(IContent content, Rarity rarity, bool hideByDefault)
    {
        Content = AssertUtils.NotNull(content);
        Rarity = rarity;
        IsHide = hideByDefault;
    }

    private ContentItem() => Content = null!;

    public IContent Content { get; private set; }
    public Rarity Rarity { get; private set; }
    public bool IsHide { get; set; }

    public ContentItem Clone() => new(Content.Clone(), Rarity, IsHide);
}

/// <summary>One entry of a list to draw from.</summary>
public sealed class ContentDropData(int weight, IContent content)
{
    public int Weight { get; private set; } = weight;
    public IContent Content { get; private set; } = content;
}
