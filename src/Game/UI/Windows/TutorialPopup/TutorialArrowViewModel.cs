using Arena.Game.Tutorial;

namespace Arena.Game.UI.Windows.TutorialPopup;

public sealed class TutorialArrowViewModel : ComponentViewModelBase
{
    [DataBinding(nameof(TutorialArrowView.IsVisible))]
    public IReactiveProperty<bool> IsVisible { get; } = new ReactiveProperty<bool>(false);

    [CommandBinding(nameof(TutorialArrowView.SnapToObject))]
    public INotifyCommand<SceneObject, TutorialArrowPosition> SnapToObject { get; } =
        new NotifyCommand<SceneObject, TutorialArrowPosition>();
}
