namespace Arena.Game.UI.Windows.BattleInput;

public sealed class InputPopupViewModel : PopupViewModelBase
{
    /// <summary>Where the stick points.</summary>
    public IReactiveProperty<Vector2> Direction { get; } = new ReactiveProperty<Vector2>(Vector2.Zero);

    /// <summary>What was dragged over the pad in the last frame.</summary>
    public IReactiveProperty<Vector2> Rotation { get; } = new ReactiveProperty<Vector2>(Vector2.Zero);

    [CollectionBinding(nameof(InputPopupView.AddSkill))]
    public IReactiveCollection<SkillInputViewModel> Skills { get; } = new ReactiveCollection<SkillInputViewModel>();

    /// <summary>Takes every button away.</summary>
    [CommandBinding(nameof(InputPopupView.Clear))]
    public IActionCommand Clear { get; } = new ActionCommand();
}
