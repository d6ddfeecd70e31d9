namespace Arena.Game.UI.Windows.PremiumOffer;

public sealed class PremiumSubscriptionOfferViewModel : PopupViewModelBase
{
    [DataBinding(nameof(PremiumSubscriptionOfferView.HeroUnlockMultiplier))]
    public IReactiveProperty<int> HeroUnlockMultiplier { get; } = new ReactiveProperty<int>(0);

    [DataBinding(nameof(PremiumSubscriptionOfferView.DailyCashAmount))]
    public IReactiveProperty<int> DailyCashAmount { get; } = new ReactiveProperty<int>(0);

    /// <summary>The cash that comes with the purchase itself.</summary>
    [DataBinding(nameof(PremiumSubscriptionOfferView.WelcomeCashAmount))]
    public IReactiveProperty<int> WelcomeCashAmount { get; } = new ReactiveProperty<int>(0);

    [DataBinding(nameof(PremiumSubscriptionOfferView.SubscriptionPrice))]
    public IReactiveProperty<string> SubscriptionPrice { get; } = new ReactiveProperty<string>("");

    [DataBinding(nameof(PremiumSubscriptionOfferView.PrivacyPolicyUrl))]
    public IReactiveProperty<string> PrivacyPolicyUrl { get; } = new ReactiveProperty<string>("");

    [DataBinding(nameof(PremiumSubscriptionOfferView.TermOfUseUrl))]
    public IReactiveProperty<string> TermOfUseUrl { get; } = new ReactiveProperty<string>("");

    public IActionCommand Close { get; } = new ActionCommand();
    public IActionCommand Subscribe { get; } = new ActionCommand();
    public IActionCommand RestoreTransactions { get; } = new ActionCommand();
}
