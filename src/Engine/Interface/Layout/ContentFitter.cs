namespace Arena.Engine.Interface.Layout;

public enum Fit
{
    /// <summary>Somebody else decides.</summary>
    Free,

    /// <summary>As large as the content likes to be.</summary>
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
