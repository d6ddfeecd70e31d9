namespace Arena.Game.UI.Windows.SkillPurchase;

public sealed class LevelRewardsHyperCasualSkillsViewModel : LastPageViewModelBase
{
    [DataBinding(nameof(LevelRewardsHyperCasualSkillsView.LevelReward))]
    public IReactiveProperty<int> LevelReward { get; } = new ReactiveProperty<int>(0);

    [DataBinding(nameof(LevelRewardsHyperCasualSkillsView.ShowRewardMultiplier))]
    public IReactiveProperty<bool> ShowRewardMultiplier { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(LevelRewardsHyperCasualSkillsView.ShowSkills))]
    public IReactiveProperty<bool> ShowSkills { get; } = new ReactiveProperty<bool>(false);

    [CollectionBinding(nameof(LevelRewardsHyperCasualSkillsView.AddSkills))]
    public IReactiveCollection<LevelRewardsHyperCasualSkillViewModel> Skills { get; } =
        new ReactiveCollection<LevelRewardsHyperCasualSkillViewModel>();

    /// <summary>Where the level's cash starts its flight. Written by the view.</summary>
    public IReactiveProperty<Transform?> RewardTransform { get; } = new ReactiveProperty<Transform?>(null);

    /// <summary>The same for the bonus.</summary>
    public IReactiveProperty<Transform?> BonusRewardTransform { get; } = new ReactiveProperty<Transform?>(null);

    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    /// <summary>Executed by the view once for each showing.</summary>
    public IActionCommand CollectMissionReward { get; } = new ActionCommand();

    public IActionCommand ClearSkills { get; } = new ActionCommand();
    public IActionCommand WatchAd { get; } = new ActionCommand();
}
