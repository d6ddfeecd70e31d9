using Arena.Game.Services.Cheats;

namespace Arena.Game.Services.Local;

/// <summary>The windows of the services, on a canvas above all of the game's. Each is built when it is first needed.</summary>
public sealed class Overlays(Container container, ServicesContent content, World world)
{
    private SceneObject Canvas => field ??= InterfaceCanvas.Create(world, "Overlays").Object;

    public AdCardView AdCard => field ??= container.Build<AdCardView>(content.AdCard, Canvas);
    public StoreDialogView StoreDialog => field ??= container.Build<StoreDialogView>(content.StoreDialog, Canvas);
    public DebugPanelView DebugPanel => field ??= container.Build<DebugPanelView>(content.DebugPanel, Canvas);
}
