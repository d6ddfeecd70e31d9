using Arena.Engine.Interface.Films;

namespace Arena.Game.UI.Windows.SkillPurchase;

public sealed class LevelRewardsHyperCasualSkillViewModel : ComponentViewModelBase, ISkillPreviewModel
{
    public IReactiveProperty<string> SkillId { get; } = new ReactiveProperty<string>("");

    /// <summary>A phrase key.</summary>
    [DataBinding(nameof(LevelRewardsHyperCasualSkillView.SkillName))]
    public IReactiveProperty<string> SkillName { get; } = new ReactiveProperty<string>("");

    [DataBinding(nameof(LevelRewardsHyperCasualSkillView.Price))]
    public IReactiveProperty<int> Price { get; } = new ReactiveProperty<int>(0);

    /// <summary>Whether the player has the cash for it.</summary>
    [DataBinding(nameof(LevelRewardsHyperCasualSkillView.CanPay))]
    public IReactiveProperty<bool> CanPay { get; } = new ReactiveProperty<bool>(true);

    [DataBinding(nameof(LevelRewardsHyperCasualSkillView.SkillPreviewImage))]
    public IReactiveProperty<Sprite?> SkillPreviewImage { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(LevelRewardsHyperCasualSkillView.SkillPreviewVideoClip))]
    public IReactiveProperty<VideoClip?> SkillPreviewVideoClip { get; } = new ReactiveProperty<VideoClip?>(null);

    [DataBinding(nameof(LevelRewardsHyperCasualSkillView.IsUnlocked))]
    public IReactiveProperty<bool> IsUnlocked { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(LevelRewardsHyperCasualSkillView.RenderTexture))]
    public IReactiveProperty<PictureTarget?> RenderTexture { get; } = new ReactiveProperty<PictureTarget?>(null);

    public SkillIconViewModel SkillIconViewModel { get; } = new();
    public IReactiveProperty<List<SkillComboViewModel>?> ComboViewModels { get; } = new ReactiveProperty<List<SkillComboViewModel>?>(null);

    /// <summary>Carries the skill id.</summary>
    public INotifyCommand<string> Click { get; } = new NotifyCommand<string>();
}
