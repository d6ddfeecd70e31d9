namespace Arena.Game.UI.Windows.SkillPurchase;

public sealed class LevelRewardsHyperCasualSkillViewModel : SkillPreviewViewModel
{
    [DataBinding(nameof(LevelRewardsHyperCasualSkillView.Price))]
    public IReactiveProperty<int> Price { get; } = new ReactiveProperty<int>(0);

    /// <summary>Whether the player has the cash for it.</summary>
    [DataBinding(nameof(LevelRewardsHyperCasualSkillView.CanPay))]
    public IReactiveProperty<bool> CanPay { get; } = new ReactiveProperty<bool>(true);

    [DataBinding(nameof(LevelRewardsHyperCasualSkillView.IsUnlocked))]
    public IReactiveProperty<bool> IsUnlocked { get; } = new ReactiveProperty<bool>(false);

    /// <summary>Carries the skill id.</summary>
    public INotifyCommand<string> Click { get; } = new NotifyCommand<string>();
}
