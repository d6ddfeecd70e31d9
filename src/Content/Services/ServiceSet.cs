using Arena.Game.Services;

namespace Arena.Content.Services;

/// <summary>What the services show and say.</summary>
public static class ServiceSet
{
    public static ServicesContent Create() => new()
    {
        AdCard = AdCard.Template,
        StoreDialog = StoreDialog.Template,
        DebugPanel = DebugPanelSheet.Template,
    };
}
