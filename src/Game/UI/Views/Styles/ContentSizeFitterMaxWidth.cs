using Arena.Engine.Interface.Layout;

namespace Arena.Game.UI.Views.Styles;

/// <summary>Lets a fitted element grow with its content, but only so far.</summary>
public sealed class ContentSizeFitterMaxWidth : Component, IUpdate
{
    public float MaxWidth { get; set; }

    public void Update(float deltaTime)
    {
        if (Object.Get<ContentFitter>() is not { } fitter || Object.Get<IPreferredSize>() is not { } content) return;
        var isTooWide = content.PreferredWidth > MaxWidth;
        fitter.Horizontal = isTooWide ? Fit.Free : Fit.Preferred;
        if (isTooWide) Object.Rectangle().Width = MaxWidth;
    }
}
