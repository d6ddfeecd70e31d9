using Arena.Engine.Interface.Pointer;
using Arena.Engine.Platform;
using Arena.Game.Services.Links;

namespace Arena.Game.UI.Views.Widgets;

/// <summary>Opens the address behind a link in the label of its object.</summary>
public sealed class OpenHyperlink : Component, IPointerClick
{
    private IPlatform _platform = null!;

    public void Construct(IPlatform platform) => _platform = platform;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (Object.Get<Label>()?.LinkAt(pointer.CanvasPosition) is { } address) _platform.OpenUrl(address);
    }
}
