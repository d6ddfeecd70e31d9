namespace Arena.Game.UI.Windows.TutorialPopup;

public sealed class TutorialPopupViewModel : PopupViewModelBase
{
    public TutorialArrowViewModel Arrow { get; } = new();
}
