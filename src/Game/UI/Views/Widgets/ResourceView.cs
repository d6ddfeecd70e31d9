/*
 * Shows a resource's icon with an amount written as a gain. The view model's values reach the
 * view's setters by binding, and the view gives its transform back when bound.
 */
namespace Arena.Game.UI.Views.Widgets;

public sealed class ResourceViewModel : ComponentViewModelBase
{
    [DataBinding(nameof(ResourceView.IconSprite))]
    public IReactiveProperty<Sprite?> IconSprite { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(ResourceView.Amount))]
    public IReactiveProperty<int> Amount { get; } = new ReactiveProperty<int>(0);

    /// <summary>Where the resource is to be seen. Written by the view.</summary>
    public IReactiveProperty<Transform?> ViewTransform { get; } = new ReactiveProperty<Transform?>(null);
}

public sealed class ResourceView : ComponentViewBase<ResourceViewModel>
{
    /// <summary>
    /// By default 50 reads as +50. The format is applied when Amount is set, so a changed format
    /// shows with the next amount.
    /// </summary>
    public string AmountFormat { get; set; } = "+{0}";
    public required Image Icon { get; init; }
    public required Label AmountLabel { get; init; }

    public Sprite? IconSprite
    {
        set => Icon.Sprite = value;
    }

    public int Amount
    {
        set => AmountLabel.Text = string.Format(AmountFormat, value);
    }

    protected override void OnBind() => Model.ViewTransform.Value = Transform;
}
