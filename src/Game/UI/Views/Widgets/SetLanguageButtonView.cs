/*
 * Offers one language as a button with its name, font and a mark when selected. The view model's
 * values reach the view by binding, and a click sends the language back through the Select
 * command. The view changes no selection itself; the mark follows IsSelected.
 */
using Arena.Engine.Interface.Controls;
using Arena.Engine.Interface.Text;
using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI.Views.Widgets;

public sealed class SetLanguageButtonViewModel : ComponentViewModelBase
{
    [DataBinding(nameof(SetLanguageButtonView.LanguageLabel))]
    public IReactiveProperty<string> LanguageLabel { get; } = new ReactiveProperty<string>("");

    [DataBinding(nameof(SetLanguageButtonView.LabelFont))]
    public IReactiveProperty<FontAsset?> LabelFont { get; } = new ReactiveProperty<FontAsset?>(null);

    [DataBinding(nameof(SetLanguageButtonView.Language))]
    public IReactiveProperty<LanguageCode> Language { get; } = new ReactiveProperty<LanguageCode>(LanguageCode.English);

    [DataBinding(nameof(SetLanguageButtonView.IsSelected))]
    public IReactiveProperty<bool> IsSelected { get; } = new ReactiveProperty<bool>(false);

    public INotifyCommand<LanguageCode> Select { get; } = new NotifyCommand<LanguageCode>();
}

public sealed class SetLanguageButtonView : ComponentViewBase<SetLanguageButtonViewModel>
{
    public required Label Label { get; init; }
    public required Button SelectButton { get; init; }
    public required SceneObject SelectedMark { get; init; }

    /// <summary>
    /// Kept here because the click handler reads it at the moment of the click, so a language bound
    /// later is the one sent.
    /// </summary>
    public LanguageCode Language { get; set; }

    public string LanguageLabel
    {
        set => Label.Text = value;
    }

    public FontAsset? LabelFont
    {
        set
        {
            // Null keeps the font that the label already has.
            if (value is not null) Label.Font = value;
        }
    }

    public bool IsSelected
    {
        set => SelectedMark.SetActive(value);
    }

    protected override void OnStart() => SelectButton.Clicked += () => Model.Select.Execute(Language);
}
