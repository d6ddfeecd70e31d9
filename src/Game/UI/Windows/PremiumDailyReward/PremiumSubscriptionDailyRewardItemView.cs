/*
 * Shows one item of the subscription's daily reward: OnBind passes the content to a nested
 * ContentItemView, and IsReady dims the whole item to 0.4 when false.
 */
namespace Arena.Game.UI.Windows.PremiumDailyReward;

public sealed class PremiumSubscriptionDailyRewardItemView : ComponentViewBase<PremiumSubscriptionDailyRewardItemViewModel>
{
    private const float ClaimedRewardAlpha = 0.4f;

    public required ContentItemView ContentItemView { get; init; }
    public required CanvasGroup CanvasGroup { get; init; }

    public bool IsReady
    {
        set => CanvasGroup.Alpha = value ? 1 : ClaimedRewardAlpha;
    }

    protected override void OnBind() => ContentItemView.Bind(Model.ContentItemViewModel);
}
