namespace Arena.Game.UI.Windows.TutorialPopup;

/// <summary>A transparent layer that holds the arrow. It never takes the pointer.</summary>
public sealed class TutorialPopupView : PopupViewBase<TutorialPopupViewModel>
{
    public required TutorialArrowView ArrowView { get; init; }

    protected override void OnBind() => ArrowView.Bind(Model.Arrow);
}
