namespace Arena.Game.UI.Views.Badges;

public enum VisualNotificationStyle
{
    /// <summary>Shows how many there are.</summary>
    Count,

    /// <summary>Only says that there is something.</summary>
    Info,
}

public sealed class VisualNotificationKeyView : AbstractVisualNotificationView
{
    public List<VisualNotificationKeySelector> Selectors { get; set; } = [];

    protected override IReadOnlyList<string> Keys => [.. Selectors.Select(selector => selector.Value)];
}
