using Arena.Game.Lobby;
using Arena.Game.UI.Views.Badges;

namespace Arena.Game.UI.Windows.MoveResource;

/// <summary>Flies a resource that has been granted to its counter. The shown cash counts up as the coins land.</summary>
public sealed class ResourceFlight(
    IPopupProvider popupProvider, IViewAnchorProviderService anchors, IInventoryDecorator inventory, IConfigProviderService configs,
    ILogger logger)
{
    /// <summary>Without a start or a counter on the screen nothing flies, and the shown cash jumps to the real amount.</summary>
    /// <param name="icon">The resource's own when null.</param>
    public void Fly(IResource resource, Transform? from, Sprite? icon = null)
    {
        var id = resource.ToResourceId(logger);
        var isCash = resource is Cash;
        if (from is null || anchors.Get(id) is not { } counter)
        {
            if (isCash) inventory.Reset();
            return;
        }

        icon ??= configs.Get<ResourcesViewSettings>().GetIcon(id);
        popupProvider.Get<MoveResourcePopupViewModel>(asSingle: true).MoveResources.Execute(
            new(icon, from, counter.Transform, resource.Amount), isCash ? inventory.AddCash : null, isCash ? inventory.Reset : null);
    }
}
