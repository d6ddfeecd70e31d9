using Arena.Game.Tutorial;

namespace Arena.Game.UI.Windows.TutorialPopup;

public sealed class TutorialArrowViewModel : ComponentViewModelBase
{
    [DataBinding("IsVisible")]
    public IReactiveProperty<bool> IsVisible { get; } = new ReactiveProperty<bool>(false);

    [CommandBinding("SnapToObject")]
    public INotifyCommand<SceneObject, TutorialArrowPosition> SnapToObject { get; } =
        new NotifyCommand<SceneObject, TutorialArrowPosition>();
}
