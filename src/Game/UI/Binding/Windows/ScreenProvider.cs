namespace Arena.Game.UI.Binding.Windows;

public sealed class ScreenProvider(IScreenViewFactory viewFactory, IWindowModelsFactory factory) : IScreenProvider
{
    private readonly List<IScreenViewModelBase> _shown = [];

    public T Show<T>(Action? completeAction) where T : class, IScreenViewModelBase
    {
        var model = Get<T>();
        model.TryShow.Execute(completeAction);
        return model;
    }

    public T Get<T>() where T : class, IScreenViewModelBase
    {
        var model = factory.Build<T>(asSingle: true) ?? throw new ViewModelNotFoundException(typeof(T));
        if (_shown.Contains(model)) return model;
        viewFactory.Build<T>().Bind(model);
        _shown.Add(model);
        return model;
    }
}
