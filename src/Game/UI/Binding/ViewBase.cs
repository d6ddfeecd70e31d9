using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Binding;

public interface IView<T> where T : class
{
    T? ViewModel { get; }

    void Bind(T viewModel);
}

/// <summary>
/// Shows a view model. Its public properties and methods are found by the names that the view model gives; whatever else there is
/// to connect belongs into <see cref="OnBind"/>.
/// </summary>
public abstract class ViewBase<T> : Component, IView<T>, IDisposable where T : class
{
    private IBindingContext? _context;

    public virtual T? ViewModel { get; private set; }

    /// <summary>The view model of a view that is bound.</summary>
    protected T Model => ViewModel ?? throw new InvalidOperationException($"{this} is not bound to a view model.");

    /// <summary>Subscriptions that end when the view is unbound.</summary>
    protected List<IDisposable> Disposables { get; } = [];

    protected IComponentViewFactory ComponentFactory { get; private set; } = null!;

    public void Construct(IComponentViewFactory componentFactory) => ComponentFactory = componentFactory;

    public virtual void Bind(T viewModel)
    {
        // What was shown before must not go on writing into the view.
        if (_context is not null) Dispose();
        ViewModel = viewModel;
        _context = BindUtility.BindView(this, viewModel);
        _context.Bind();
        OnBind();
    }

    /// <summary>May be bound again later.</summary>
    public virtual void Dispose()
    {
        Disposables.DisposeAll();
        _context?.Dispose();
        OnDisposed();
    }

    /// <summary>All values are shown, and commands work.</summary>
    protected virtual void OnBind()
    {
    }

    protected virtual void OnDisposed()
    {
    }

    /// <summary>Until the view is unbound. A template may leave out an optional button.</summary>
    protected void OnClick(Button? button, Action handler)
    {
        if (button is null) return;
        button.Clicked += handler;
        Disposables.Add(new Cleanup(() => button.Clicked -= handler));
    }

    protected void OnClick(Button? button, IActionCommand command) => OnClick(button, command.Execute);

    /// <summary>Until the view is unbound.</summary>
    protected void Listen(IActionCommand command, Action handler) => command.Subscribe(handler).AddTo(Disposables);

    /// <summary>Keeps a view below the parent for each model of a list, until the view is unbound. A template may leave the parent out.</summary>
    protected void ShowEach<TItem>(IReactiveProperty<List<TItem>?> models, Transform? parent) where TItem : class, IComponentViewModel
    {
        if (parent is null) return;
        var views = new ItemViews<TItem>(ComponentFactory, parent);
        Disposables.Add(new Cleanup(views.Clear));
        models.Subscribe(items => views.Show(items ?? [])).AddTo(Disposables);
    }

    /// <summary>Runs at the end of this frame, when everything is in its place, unless the view is switched off before.</summary>
    protected void WhenLaidOut(Action action)
    {
        StartRoutine(Later());

        IEnumerator Later()
        {
            yield return Wait.EndOfFrame;
            action();
        }
    }

    protected override void OnDestroyed() => Dispose();
}

public abstract class ComponentViewBase<T> : ViewBase<T> where T : class;

public abstract class ScreenViewBase<T> : WindowBase<T> where T : class, IWindowViewModelBase;

public abstract class PopupViewBase<T> : WindowBase<T> where T : class, IWindowViewModelBase;
