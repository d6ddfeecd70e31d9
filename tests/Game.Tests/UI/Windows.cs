/*
 * Builds the scene and the container in which window tests run. The constructor makes a canvas
 * with one parent for popups and one for screens, registers the view configurations, factories and
 * providers, and then creates four window models that answer their own TryShow. Tests reach the
 * result through Provider and Popups.
 */
using Arena.Engine.Interface;
using Arena.Game.UI.Binding;
using Arena.Game.UI.Binding.Windows;

namespace Arena.Game.Tests.UI;

/// <summary>A canvas with the given windows and nobody who fills them.</summary>
internal sealed class Windows
{
    public Windows(params AuthoredView[] popups)
    {
        var canvas = InterfaceCanvas.Create(World).Object;
        Popups = canvas.Put("Popups", Place.Fill());
        Container.Instance(World);
        // Both parents are registered as transforms, so the key is what tells them apart.
        Container.Instance(Popups.Transform).WithKey(WindowParents.Popups);
        Container.Instance(canvas.Put("Screens", Place.Fill()).Transform).WithKey(WindowParents.Screens);
        Container.Instance(
            new ScreensConfig { AssetName = "screens", Screens = [Authored<FirstScreen>("first"), Authored<SecondScreen>("second")] });
        Container.Instance(new PopupsConfig { AssetName = "popups", Popups = [.. popups] });
        Container.Instance(new ComponentsConfig { AssetName = "components" });
        Container.Single<WindowModelsFactory>().AsInterfaces();
        Container.Single<ComponentViewFactory>().AsInterfaces();
        Container.Single<ScreenViewFactory>().AsInterfaces();
        Container.Single<PopupViewFactory>().AsInterfaces();
        Container.Single<ScreenProvider>().AsInterfaces();
        Container.Single<PopupProvider>().AsInterfaces();
        Container.Single<WindowProvider>().AsInterfaces();
        // Building a model needs the factories registered above, so this comes last. The models
        // are built as single ones, so that the provider hands out the same ones later; without
        // the listener a TryShow would go unanswered and the window would stay hidden.
        foreach (var window in (IWindowViewModelBase[])[Model<FirstModel>(), Model<SecondModel>(),
            Model<LowerModel>(), Model<UpperModel>()])
            window.TryShow.AddListener(_ => window.Show.Execute(null));
    }

    /// <summary>
    /// Property initialisers run before the constructor's body, which already uses the world and
    /// the container.
    /// </summary>
    public World World { get; } = new();
    public Container Container { get; } = new();
    public SceneObject Popups { get; }
    public IWindowProvider Provider => Container.Resolve<IWindowProvider>();

    public static AuthoredView Authored<TView>(string name) where TView : Component, new() =>
        AuthoredView.Of<TView>(new(name, window => window.Put(Place.Fill()).Add<TView>()));

    private T Model<T>() where T : class, IWindowViewModelBase => Container.Resolve<IWindowModelsFactory>().Build<T>(asSingle: true);

    public sealed class FirstModel : ScreenViewModelBase;
    public sealed class SecondModel : ScreenViewModelBase;
    public sealed class LowerModel : PopupViewModelBase;
    public sealed class UpperModel : PopupViewModelBase;
    /// <summary>
    /// Has neither a view nor a listener, so asking for its popup has to fail.
    /// </summary>
    public sealed class LostModel : PopupViewModelBase;
    public sealed class FirstScreen : ScreenViewBase<FirstModel>;
    public sealed class SecondScreen : ScreenViewBase<SecondModel>;
    public sealed class LowerPopup : PopupViewBase<LowerModel>;
    public sealed class UpperPopup : PopupViewBase<UpperModel>;
}
