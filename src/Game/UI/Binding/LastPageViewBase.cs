namespace Arena.Game.UI.Binding;

/// <summary>
/// The last page after a battle. Whoever leaves it leaves it standing, also behind an offer that follows, and it goes when the navigator
/// shows the curtain in its place. The old arena would flash up in between.
/// </summary>
public abstract class LastPageViewBase<T> : ScreenViewBase<T> where T : class, IWindowViewModelBase
{
    private bool _isLeft;

    public override void Show(Action? completeAction)
    {
        if (_isLeft) Hide(null);
        base.Show(completeAction);
    }

    public override void Hide(Action? completeAction)
    {
        _isLeft = !_isLeft && Object.IsActive;
        if (_isLeft) completeAction?.Invoke();
        else base.Hide(completeAction);
    }

    protected override void Close()
    {
        if (!_isLeft) base.Close();
    }
}
