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
