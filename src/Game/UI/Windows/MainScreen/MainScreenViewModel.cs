/*
 * Gathers the lobby's commands and the view models of its two cards. Both cards are created with
 * it and never replaced, so the view and the mediator work on the same instances.
 */
namespace Arena.Game.UI.Windows.MainScreen;

public sealed class MainScreenViewModel : ScreenViewModelBase
{
    public MainScreenOfferViewModel OfferButton { get; } = new();
    public MainScreenSubscriptionRewardViewModel SubscriptionRewardViewModel { get; } = new();
    public IActionCommand OpenSkills { get; } = new ActionCommand();
    public IActionCommand OpenCashShop { get; } = new ActionCommand();
    public IActionCommand OpenSettings { get; } = new ActionCommand();
    public IActionCommand OpenDailyReward { get; } = new ActionCommand();

    /// <summary>The lobby state listens to this one.</summary>
    public IActionCommand PlayCampaign { get; } = new ActionCommand();
}
