namespace Arena.Game.UI.Mediators;

/// <summary>Enables and disables strictly in turn.</summary>
public abstract class BaseViewMediator(IPopupProvider popupProvider, IScreenProvider screenProvider) : IViewMediator
{
    private bool _isEnabled;

    protected IPopupProvider PopupProvider => popupProvider;
    protected IScreenProvider ScreenProvider => screenProvider;

    public virtual void Enable()
    {
        if (_isEnabled) return;
        _isEnabled = true;
        OnEnable();
    }

    public virtual void Disable()
    {
        if (!_isEnabled) return;
        _isEnabled = false;
        OnDisable();
    }

    protected abstract void OnEnable();
    protected abstract void OnDisable();
}
