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
