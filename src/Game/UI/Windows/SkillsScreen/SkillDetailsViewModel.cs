/*
 * Carries the selected skill from SkillTreeViewMediator to SkillDetailsView, and commands between
 * the two. Properties with a DataBinding go to the view's setters; the others are read or listened
 * to in code. Show, Hide and PlayUnlockAnimation tell the view what to do, while TryUnlock and
 * UnlockAnimationFinished report back with the skill id.
 */
using Arena.Engine.Interface.Films;

namespace Arena.Game.UI.Windows.SkillsScreen;

public sealed class SkillDetailsViewModel : ComponentViewModelBase, ISkillPreviewModel
{
    public IReactiveProperty<string> SkillId { get; } = new ReactiveProperty<string>("");

    /// <summary>A phrase key.</summary>
    [DataBinding(nameof(SkillDetailsView.SkillName))]
    public IReactiveProperty<string> SkillName { get; } = new ReactiveProperty<string>("");

    [DataBinding(nameof(SkillDetailsView.Price))]
    public IReactiveProperty<int> Price { get; } = new ReactiveProperty<int>(0);

    /// <summary>Whether the player has the cash for it.</summary>
    [DataBinding(nameof(SkillDetailsView.CanPay))]
    public IReactiveProperty<bool> CanPay { get; } = new ReactiveProperty<bool>(true);

    [DataBinding(nameof(SkillDetailsView.SkillPreviewImage))]
    public IReactiveProperty<Sprite?> SkillPreviewImage { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(SkillDetailsView.SkillPreviewVideoClip))]
    public IReactiveProperty<VideoClip?> SkillPreviewVideoClip { get; } = new ReactiveProperty<VideoClip?>(null);

    [DataBinding(nameof(SkillDetailsView.SkillUpgradeState))]
    public IReactiveProperty<SkillIconViewModel.SkillUpgradeState> SkillState { get; } =
        new ReactiveProperty<SkillIconViewModel.SkillUpgradeState>(default);

    /// <summary>The selected node.</summary>
    public IReactiveProperty<SkillView?> SkillView { get; } = new ReactiveProperty<SkillView?>(null);

    /// <summary>
    /// The view binds to this one instance, so a new selection changes its values and not the
    /// object.
    /// </summary>
    public SkillIconViewModel SkillIconViewModel { get; } = new();
    public IReactiveProperty<List<SkillComboViewModel>?> ComboViewModels { get; } = new ReactiveProperty<List<SkillComboViewModel>?>(null);
    /// <summary>
    /// Only a request: the mediator may answer with the cash shop instead of the animation.
    /// </summary>
    public INotifyCommand<string> TryUnlock { get; } = new NotifyCommand<string>();
    public INotifyCommand<string> UnlockAnimationFinished { get; } = new NotifyCommand<string>();
    public IActionCommand PlayUnlockAnimation { get; } = new ActionCommand();
    /// <summary>
    /// Executed by the back button, and also when the mediator rebuilds the tree for a hero.
    /// </summary>
    public IActionCommand Hide { get; } = new ActionCommand();
    public IActionCommand Show { get; } = new ActionCommand();
}
