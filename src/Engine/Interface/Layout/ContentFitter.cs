namespace Arena.Engine.Interface.Layout;

public enum Fit
{
    /// <summary>The size is left as it is.</summary>
    Free,

    /// <summary>The content's preferred size.</summary>
    Preferred,
}

/// <summary>Makes its object as large as the text or the layout group on it.</summary>
public sealed class ContentFitter : Component, IArranger
{
    public Fit Horizontal { get; set; }
    public Fit Vertical { get; set; }

    bool IArranger.Arrange()
    {
        if (Object.Get<IPreferredSize>() is not { } content) return false;
        var rectangle = Object.Rectangle();
        var before = rectangle.Size;
        if (Horizontal == Fit.Preferred) rectangle.Width = content.PreferredWidth;
        if (Vertical == Fit.Preferred) rectangle.Height = content.PreferredHeight;
        return rectangle.Size != before;
    }
}
