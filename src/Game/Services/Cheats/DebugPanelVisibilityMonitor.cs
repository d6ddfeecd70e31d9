namespace Arena.Game.Services.Cheats;

/// <summary>Reports every use of the debug panel, so that cheated games can be told from real ones.</summary>
public sealed class DebugPanelVisibilityMonitor(IDebugPanel debugPanel, IAnalytics analytics) : INeedInitialize
{
    public void Initialize() => debugPanel.VisibilityChanged += isVisible => analytics.DebugPanelVisibilityChanged(isVisible);
}
