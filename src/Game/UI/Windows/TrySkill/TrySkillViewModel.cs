using Arena.Engine.Interface.Films;

namespace Arena.Game.UI.Windows.TrySkill;

public sealed class TrySkillViewModel : PopupViewModelBase, ISkillPreviewModel
{
    [DataBinding(nameof(TrySkillView.SkillPreviewImage))]
    public IReactiveProperty<Sprite?> SkillPreviewImage { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(TrySkillView.SkillPreviewVideoClip))]
    public IReactiveProperty<VideoClip?> SkillPreviewVideoClip { get; } = new ReactiveProperty<VideoClip?>(null);

    /// <summary>A phrase key.</summary>
    [DataBinding(nameof(TrySkillView.SkillName))]
    public IReactiveProperty<string> SkillName { get; } = new ReactiveProperty<string>("");

    public IReactiveProperty<string> SkillId { get; } = new ReactiveProperty<string>("");
    public SkillIconViewModel SkillIconViewModel { get; } = new();
    public IReactiveProperty<List<SkillComboViewModel>?> ComboViewModels { get; } = new ReactiveProperty<List<SkillComboViewModel>?>(null);
    public ProcessingButtonViewModel WatchAdButton { get; } = new();
    public IActionCommand WatchAd { get; } = new ActionCommand();
}
