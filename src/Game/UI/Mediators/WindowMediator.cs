namespace Arena.Game.UI.Mediators;

/// <summary>
/// The base of every window's mediator. It owns the shared view model, is enabled by its TryShow and disabled by its Hide.
/// A TryShow while the window is shown disables it first, so the window is filled again and nothing is subscribed twice.
/// </summary>
public abstract class WindowMediator<TModel> : ScreenViewMediator where TModel : class, IWindowViewModelBase
{
    private bool _isInitialized;

    protected TModel ViewModel => field ??= BuildViewModel();

    /// <summary>Subscriptions that end when the window is hidden.</summary>
    protected List<IDisposable> WhileShown { get; } = [];

    /// <summary>Subscriptions that end with the mediator.</summary>
    protected List<IDisposable> Lifetime { get; } = [];

    /// <summary>Only the first call counts, so a mediator may also be <see cref="IInitializable"/> to start before the others.</summary>
    public sealed override void Initialize()
    {
        if (_isInitialized) return;
        _isInitialized = true;
        ViewModel.TryShow.Subscribe(_ => Enable()).AddTo(Lifetime);
        ViewModel.Hide.Subscribe(_ => Disable()).AddTo(Lifetime);
        OnInitialize();
    }

    public sealed override void Enable()
    {
        Disable();
        base.Enable();
    }

    public sealed override void Disable()
    {
        WhileShown.DisposeAll();
        base.Disable();
    }

    public sealed override void Dispose()
    {
        WhileShown.DisposeAll();
        Lifetime.DisposeAll();
    }

    /// <summary>A panel's mediator takes its view model from its screen's instead.</summary>
    protected virtual TModel BuildViewModel() => WindowModelsFactory.Build<TModel>(asSingle: true);

    protected virtual void OnInitialize()
    {
    }

    /// <summary>An override calls <see cref="Show"/> itself, or <see cref="Hide"/> when it has nothing to show.</summary>
    protected override void OnEnable() => Show();

    protected override void OnDisable()
    {
    }

    protected void Show() => ViewModel.Show.Execute(null);
    protected void Hide() => ViewModel.Hide.Execute(null);

    /// <summary>Handles a command while the window is shown. A second press, or one on a window that is leaving, is dropped.</summary>
    protected void On(IActionCommand command, Action handler) => command.Subscribe(() =>
    {
        if (IsEnabled) handler();
    }).AddTo(Lifetime);

    protected void On<T>(INotifyCommand<T> command, Action<T> handler) => command.Subscribe(argument =>
    {
        if (IsEnabled) handler(argument);
    }).AddTo(Lifetime);
}
