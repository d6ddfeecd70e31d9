using Arena.Engine.Composition;
using Arena.Engine.Scenes;

namespace Arena.Game.UI.Binding.Windows;

public interface IScreenViewFactory
{
    ScreenViewBase<T> Build<T>() where T : class, IScreenViewModelBase;
}

public interface IPopupViewFactory
{
    PopupViewBase<T> Build<T>() where T : class, IPopupViewModelBase;
}

public interface IComponentViewFactory
{
    /// <summary>Switched on and bound when this returns.</summary>
    IView<T> Build<T>(T model, Transform? parent) where T : class, IComponentViewModel;
}

/// <summary>Windows start switched off.</summary>
public sealed class ScreenViewFactory(Container container, [Key(WindowParents.Screens)] Transform parent, ScreensConfig config) : IScreenViewFactory
{
    public ScreenViewBase<T> Build<T>() where T : class, IScreenViewModelBase =>
        container.Build<ScreenViewBase<T>>(config.Screens.Find(typeof(ScreenViewBase<>), typeof(T)), parent.Object);
}

public sealed class PopupViewFactory(Container container, [Key(WindowParents.Popups)] Transform parent, PopupsConfig config) : IPopupViewFactory
{
    public PopupViewBase<T> Build<T>() where T : class, IPopupViewModelBase
    {
        var view = container.Build<PopupViewBase<T>>(config.Popups.Find(typeof(PopupViewBase<>), typeof(T)), parent.Object);
        Sort();
        return view;
    }

    /// <summary>Popups lie above each other as they are listed, whichever was opened first.</summary>
    private void Sort()
    {
        var place = 0;
        foreach (var popup in config.Popups)
            if (parent.Object.FindChild(popup.Template.Name) is { } found)
                found.SiblingIndex = place++;
    }
}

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
