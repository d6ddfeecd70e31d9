namespace Arena.Game.UI.Binding.Windows;

/// <summary>Hands out view models of screens. The view is made when somebody asks for the first time.</summary>
public interface IScreenProvider
{
    /// <summary>Asks the screen to appear, too.</summary>
    T Show<T>(Action? completeAction) where T : class, IScreenViewModelBase;
    T Get<T>() where T : class, IScreenViewModelBase;
}

public interface IPopupProvider
{
    T Show<T>(Action? completeAction, bool asSingle) where T : class, IPopupViewModelBase;

    /// <summary>One that is not single gets a further view on every call.</summary>
    T Get<T>(bool asSingle) where T : class, IPopupViewModelBase;
}

public interface IWindowProvider
{
    T GetScreen<T>() where T : class, IScreenViewModelBase;
    T GetPopup<T>(bool asSingle) where T : class, IPopupViewModelBase;
}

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

public sealed class WindowProvider(IPopupProvider popupProvider, IScreenProvider screenProvider) : IWindowProvider
{
    public T GetScreen<T>() where T : class, IScreenViewModelBase => screenProvider.Get<T>();
    public T GetPopup<T>(bool asSingle) where T : class, IPopupViewModelBase => popupProvider.Get<T>(asSingle);
}
