namespace Arena.Game.UI.Binding.Windows;

public sealed class ComponentViewFactory(ComponentsConfig config, Container container) : IComponentViewFactory
{
    public IView<T> Build<T>(T model, Transform? parent) where T : class, IComponentViewModel
    {
        var view = container.Build<ViewBase<T>>(config.Components.Find(typeof(ViewBase<>), typeof(T)), parent?.Object);
        view.Object.SetActive(true);
        view.Bind(model);
        return view;
    }
}
