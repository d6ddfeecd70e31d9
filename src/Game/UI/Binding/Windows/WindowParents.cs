namespace Arena.Game.UI.Binding.Windows;

/// <summary>Keys of the two places where windows lie. Popups lie above all screens.</summary>
public static class WindowParents
{
    public const string Screens = "Screens_parent";
    public const string Popups = "Popup_parent";
}
