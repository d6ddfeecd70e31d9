/*
 * Lists a button for each language in the view model's collection. OnBind hands the collection to
 * the item views, and the collection binding names AddLanguage as the receiver of items.
 */
namespace Arena.Game.UI.Views.Widgets;

public sealed class SelectLanguagePanelViewModel : ComponentViewModelBase
{
    [CollectionBinding(nameof(SelectLanguagePanelView.AddLanguage))]
    public IReactiveCollection<SetLanguageButtonViewModel> LanguageButtons { get; } = new ReactiveCollection<SetLanguageButtonViewModel>();
}

public sealed class SelectLanguagePanelView : ComponentViewBase<SelectLanguagePanelViewModel>
{
    public required Transform ListParent { get; init; }

    /// <summary>
    /// Created on first use, because a field initializer cannot read ComponentFactory or
    /// ListParent.
    /// </summary>
    private ItemViews<SetLanguageButtonViewModel> Buttons => field ??= new(ComponentFactory, ListParent);

    public void AddLanguage(SetLanguageButtonViewModel item) => Buttons.Add(item);
    public void RemoveLanguage(SetLanguageButtonViewModel item) => Buttons.Remove(item);

    protected override void OnBind() => Buttons.Show(Model.LanguageButtons);
}
