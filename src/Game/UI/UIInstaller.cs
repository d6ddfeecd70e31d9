/*
 * Sets up the interface in the container. Install creates the canvas from the resolved World, puts
 * a full-size layer for screens and another for popups on it, and registers the factories,
 * providers, navigator and warm-up, together with the layouts that UIContent carries. The
 * mediators are left to a nested installer that gets the same content.
 */
using Arena.Game.UI.Views.Badges;
using Arena.Game.UI.Views.Styles;

namespace Arena.Game.UI;

/// <summary>The layouts of all windows, and of what they are made of.</summary>
public sealed record UIContent(ScreensConfig Screens, PopupsConfig Popups, ComponentsConfig Components, UserInterfaceStyleConfig Style)
{
    /// <summary>
    /// Screens come first, then popups. Concat is lazy, so each enumeration walks both configs
    /// again.
    /// </summary>
    public IEnumerable<AuthoredView> Windows => Screens.Screens.Concat(Popups.Popups);
}

/// <summary>Everything from the canvas to those who fill the windows.</summary>
public sealed class UIInstaller(UIContent content) : IInstaller
{
    public void Install(Container container)
    {
        // Resolved on the spot, so World must be registered before this installer runs.
        var canvas = InterfaceCanvas.Create(container.Resolve<World>()).Object;
        container.Single<WindowModelsFactory>().AsInterfaces();
        container.Instance(content.Style);
        container.Instance(content.Components);
        container.Single<ComponentViewFactory>().AsInterfaces();

        // This layer and the popups' one are both registered as a transform; the key tells them
        // apart.
        container.Instance(canvas.Put("Screens", Place.Fill()).Transform).WithKey(WindowParents.Screens);
        container.Instance(content.Screens);
        container.Single<ScreenViewFactory>().AsInterfaces();
        container.Single<ScreenProvider>().AsInterfaces();

        container.Instance(canvas.Put("Popups", Place.Fill()).Transform).WithKey(WindowParents.Popups);
        container.Instance(content.Popups);
        container.Single<PopupViewFactory>().AsInterfaces();
        container.Single<PopupProvider>().AsInterfaces();

        container.Single<WindowProvider>().AsInterfaces();
        container.Instance(Transitions.Create());
        container.Single<UINavigator>().AsInterfaces();
        container.Single<ViewAnchorProviderService>().AsInterfaces();
        container.Instance(content);
        container.Single<WindowWarmUp>().AsInterfaces();
        container.Install(new ViewMediatorInstaller(content));
    }
}
