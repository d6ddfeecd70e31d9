namespace Arena.Game.UI.Views.Widgets;

public sealed class SelectLanguagePanelViewModel : ComponentViewModelBase
{
    [DataBinding("Language")]
    public IReactiveCollection<SetLanguageButtonViewModel> LanguageButtons { get; } = new ReactiveCollection<SetLanguageButtonViewModel>();
}

public sealed class SelectLanguagePanelView : ComponentViewBase<SelectLanguagePanelViewModel>
{
    private readonly List<IView<SetLanguageButtonViewModel>> _buttons = [];

    public Transform ListParent { get; set; } = null!;

    public void AddLanguage(SetLanguageButtonViewModel item)
    {
        if (!_buttons.Exists(button => button.ViewModel == item)) _buttons.Add(ComponentFactory.Build(item, ListParent));
    }

    public void RemoveLanguage(SetLanguageButtonViewModel item)
    {
        var index = _buttons.FindIndex(button => button.ViewModel == item);
        if (index < 0) return;
        ((Component)_buttons[index]).Object.Destroy();
        _buttons.RemoveAt(index);
    }

    protected override void OnBind()
    {
        foreach (var button in ViewModel!.LanguageButtons) AddLanguage(button);
    }
}
