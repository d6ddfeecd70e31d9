namespace Arena.Game.UI.Mediators;

/// <summary>Enables and disables strictly in turn.</summary>
public abstract class BaseViewMediator : IViewMediator
{
    protected bool IsEnabled { get; private set; }
    protected IPopupProvider PopupProvider { get; private set; } = null!;
    protected IScreenProvider ScreenProvider { get; private set; } = null!;

    public void Construct(IPopupProvider popupProvider, IScreenProvider screenProvider) =>
        (PopupProvider, ScreenProvider) = (popupProvider, screenProvider);

    public virtual void Enable()
    {
        if (IsEnabled) return;
        IsEnabled = true;
        OnEnable();
    }

    public virtual void Disable()
    {
        if (!IsEnabled) return;
        IsEnabled = false;
        OnDisable();
    }

    protected abstract void OnEnable();
    protected abstract void OnDisable();
}
