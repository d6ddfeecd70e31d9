namespace Arena.Game.UI.Windows.RewardCases;

public sealed class LevelRewardsHyperCasualCasesViewModel : LastPageViewModelBase
{
    [CollectionBinding(nameof(LevelRewardsHyperCasualCasesView.AddCases))]
    public IReactiveCollection<LevelRewardsHyperCasualCaseViewModel> Cases { get; } =
        new ReactiveCollection<LevelRewardsHyperCasualCaseViewModel>();

    [DataBinding(nameof(LevelRewardsHyperCasualCasesView.IsBoss))]
    public IReactiveProperty<bool> IsBoss { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(LevelRewardsHyperCasualCasesView.LevelReward))]
    public IReactiveProperty<int> LevelReward { get; } = new ReactiveProperty<int>(0);

    [DataBinding(nameof(LevelRewardsHyperCasualCasesView.BestCaseReward))]
    public IReactiveProperty<int> BestCaseReward { get; } = new ReactiveProperty<int>(0);

    /// <summary>Where the level's cash starts its flight. Written by the view.</summary>
    public IReactiveProperty<Transform?> RewardTransform { get; } = new ReactiveProperty<Transform?>(null);

    public IActionCommand ShowCloseButton { get; } = new ActionCommand();

    /// <summary>Executed by the view once for each showing.</summary>
    public IActionCommand CollectMissionReward { get; } = new ActionCommand();

    public IActionCommand ClearCases { get; } = new ActionCommand();
}
