using System.ComponentModel;

namespace Arena.Game.UI.Binding;

public interface IViewModel : INotifyPropertyChanged;

/// <summary>A window that can be asked for, shown and hidden.</summary>
public interface IWindowViewModelBase
{
    /// <summary>Has the view appear. Carries what to do when it is there.</summary>
    INotifyCommand<Action?> Show { get; }

    /// <summary>Asks for the window. Its mediator fills it and executes <see cref="Show"/>; without a mediator nothing appears.</summary>
    INotifyCommand<Action?> TryShow { get; }

    INotifyCommand<Action?> Hide { get; }
}

public interface IScreenViewModelBase : IViewModel, IWindowViewModelBase;

public interface IPopupViewModelBase : IViewModel, IWindowViewModelBase;

/// <summary>A part of a window.</summary>
public interface IComponentViewModel : IViewModel;

public abstract class ViewModelBase : IViewModel
{
    public event PropertyChangedEventHandler? PropertyChanged;

    protected virtual void OnPropertyChanged(string propertyName) => PropertyChanged?.Invoke(this, new(propertyName));
}

public abstract class WindowViewModelBase : ViewModelBase, IWindowViewModelBase
{
    protected WindowViewModelBase()
    {
        Show.AddListener(_ => IsShown = true);
        Hide.AddListener(_ => IsShown = false);
    }

    /// <summary>From a <see cref="Show"/> to the next <see cref="Hide"/>.</summary>
    public bool IsShown { get; private set; }

    [CommandBinding(nameof(WindowBase<>.Show))]
    public INotifyCommand<Action?> Show { get; } = new NotifyCommand<Action?>();

    public INotifyCommand<Action?> TryShow { get; } = new NotifyCommand<Action?>();

    [CommandBinding(nameof(WindowBase<>.Hide))]
    public INotifyCommand<Action?> Hide { get; } = new NotifyCommand<Action?>();
}

public class ScreenViewModelBase : WindowViewModelBase, IScreenViewModelBase;

public abstract class PopupViewModelBase : WindowViewModelBase, IPopupViewModelBase;

public class ComponentViewModelBase : ViewModelBase, IComponentViewModel;
