using Arena.Engine.Interface.Controls;
using Arena.Engine.Interface.Text;
using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI.Views.Widgets;

public sealed class SetLanguageButtonViewModel : ComponentViewModelBase
{
    [DataBinding("LanguageLabel")]
    public IReactiveProperty<string> LanguageLabel { get; } = new ReactiveProperty<string>("");

    [DataBinding("LabelFont")]
    public IReactiveProperty<FontAsset?> LabelFont { get; } = new ReactiveProperty<FontAsset?>(null);

    [DataBinding("Language")]
    public IReactiveProperty<LanguageCode> Language { get; } = new ReactiveProperty<LanguageCode>(LanguageCode.English);

    [DataBinding("IsSelected")]
    public IReactiveProperty<bool> IsSelected { get; } = new ReactiveProperty<bool>(false);

    public INotifyCommand<LanguageCode> Select { get; } = new NotifyCommand<LanguageCode>();
}

public sealed class SetLanguageButtonView : ComponentViewBase<SetLanguageButtonViewModel>
{
    public Label Label { get; set; } = null!;
    public Button SelectButton { get; set; } = null!;
    public SceneObject SelectedMark { get; set; } = null!;

    public LanguageCode Language { get; set; }

    public string LanguageLabel
    {
        set => Label.Text = value;
    }

    public FontAsset? LabelFont
    {
        set
        {
            if (value is not null) Label.Font = value;
        }
    }

    public bool IsSelected
    {
        set => SelectedMark.SetActive(value);
    }

    protected override void OnStart() => SelectButton.Clicked += () => ViewModel!.Select.Execute(Language);
}
