/*
 * Links the gift card with MainScreenViewMediator, which writes the three properties, executes
 * StartTimer and handles Click and UpdateTimer.
 */
namespace Arena.Game.UI.Windows.MainScreen;

public sealed class MainScreenSubscriptionRewardViewModel : ComponentViewModelBase
{
    /// <summary>
    /// Has no binding to a view member: the view passes the property itself to Countdown.Tick, so
    /// values set after the start can still be read.
    /// </summary>
    public IReactiveProperty<TimeSpan> TimeLeft { get; } = new ReactiveProperty<TimeSpan>(TimeSpan.Zero);

    [DataBinding(nameof(MainScreenSubscriptionRewardView.IsActive))]
    public IReactiveProperty<bool> IsActive { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(MainScreenSubscriptionRewardView.IsReady))]
    public IReactiveProperty<bool> IsReady { get; } = new ReactiveProperty<bool>(false);

    public IActionCommand StartTimer { get; } = new ActionCommand();
    public IActionCommand Click { get; } = new ActionCommand();

    /// <summary>Executed by the view once a second, before it reads the time left.</summary>
    public IActionCommand UpdateTimer { get; } = new ActionCommand();
}
