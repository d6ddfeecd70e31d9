namespace Arena.Game.UI.Binding.Windows;

public sealed class ScreensConfig : AuthoredAsset
{
    public List<AuthoredView> Screens { get; set; } = [];
}

public sealed class PopupsConfig : AuthoredAsset
{
    /// <summary>Later ones are drawn above earlier ones.</summary>
    public List<AuthoredView> Popups { get; set; } = [];
}

public sealed class ComponentsConfig : AuthoredAsset
{
    public List<AuthoredView> Components { get; set; } = [];
}

internal static class AuthoredViews
{
    /// <summary>The first one whose view is made for this kind of view model.</summary>
    /// <param name="views">Where to look.</param>
    /// <param name="viewBase">The generic base that the view has to come from.</param>
    /// <param name="model">What the base is made for.</param>
    public static Template Find(this List<AuthoredView> views, Type viewBase, Type model)
    {
        var wanted = viewBase.MakeGenericType(model);
        return views.Find(view => wanted.IsAssignableFrom(view.View))?.Template
            ?? throw new NotImplementedException($"There is no template for a view of {model.Name}.");
    }
}
