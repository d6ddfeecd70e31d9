namespace Arena.Game.UI.Windows.PremiumDailyReward;

public sealed class PremiumSubscriptionDailyRewardItemViewModel : ComponentViewModelBase
{
    public ContentItemViewModel ContentItemViewModel { get; } = new();

    [DataBinding(nameof(PremiumSubscriptionDailyRewardItemView.IsReady))]
    public IReactiveProperty<bool> IsReady { get; } = new ReactiveProperty<bool>(false);
}
