using Arena.Game.Services.Cheats;

namespace Arena.Content.Services;

public static class DebugPanelSheet
{
    public static readonly Template Template =
        new("DebugPanel", root => root.Put(Place.Fill()).Add(new DebugPanelView { Sheet = root.Put("sheet", Place.Fill()) }));
}
