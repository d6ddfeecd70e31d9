namespace Arena.Game.UI.Scrolling.Examples;

/// <summary>Fills a list with empty items, to try how it moves.</summary>
public sealed class ScrollExampleInitializer : Component
{
    public required AbstractScroll Scroll { get; init; }
    public int Elements { get; set; } = 2;
    public bool AutoInit { get; set; }

    protected override void OnStart()
    {
        if (AutoInit) Scroll.InitScrollContainer([.. Enumerable.Range(0, Elements).Select(_ => new ScrollElementData())]);
    }
}

public sealed class ScrollElementData : AuthoredAsset;
