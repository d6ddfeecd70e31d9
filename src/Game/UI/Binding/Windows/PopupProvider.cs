namespace Arena.Game.UI.Binding.Windows;

public sealed class PopupProvider(IPopupViewFactory viewFactory, IWindowModelsFactory factory) : IPopupProvider
{
    private readonly List<IPopupViewModelBase> _shown = [];

    public T Show<T>(Action? completeAction, bool asSingle) where T : class, IPopupViewModelBase
    {
        var model = Get<T>(asSingle);
        model.TryShow.Execute(completeAction);
        return model;
    }

    public T Get<T>(bool asSingle) where T : class, IPopupViewModelBase
    {
        var model = factory.Build<T>(asSingle) ?? throw new ViewModelNotFoundException(typeof(T));
        if (asSingle && _shown.Contains(model)) return model;
        viewFactory.Build<T>().Bind(model);
        if (asSingle) _shown.Add(model);
        return model;
    }
}
