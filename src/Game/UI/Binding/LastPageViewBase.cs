namespace Arena.Game.UI.Binding;

/// <summary>
/// The last page after a battle. Whoever leaves it leaves it standing, also behind an offer that follows, until it is taken away behind
/// the closed curtain. The old arena would flash up in between.
/// </summary>
public abstract class LastPageViewBase<T> : ScreenViewBase<T> where T : LastPageViewModelBase
{
    public override void Hide(Action? completeAction)
    {
        if (Object.IsActive) completeAction?.Invoke();
    }

    public void TakeAway() => base.Hide(null);

    protected override void Close()
    {
        if (Model.IsShown) base.Close();
    }
}

public abstract class LastPageViewModelBase : ScreenViewModelBase
{
    /// <summary>For when nobody can see it any more.</summary>
    [CommandBinding(nameof(LastPageViewBase<>.TakeAway))]
    public IActionCommand TakeAway { get; } = new ActionCommand();
}
