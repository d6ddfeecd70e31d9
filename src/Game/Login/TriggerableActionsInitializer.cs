/*
 * Registers three login actions with the queue, which sorts them by Priority and not by the order
 * of these lines: 10 for the policy, 1 for the daily rewards, 0 for the offer.
 */
namespace Arena.Game.Login;

public interface ITriggerableActionsInitializer : INeedInitialize;

public sealed class TriggerableActionsInitializer(ITriggerableActionsQueueController queue) : ITriggerableActionsInitializer
{
    public void Initialize()
    {
        queue.RegisterAction<ShowFamilyPolicyPopup>(TriggerableActionTriggerType.Login);
        queue.RegisterAction<ShowPremiumSubscriptionOffer>(TriggerableActionTriggerType.Login);
        queue.RegisterAction<ShowPremiumSubscriptionDailyRewardsPopup>(TriggerableActionTriggerType.Login);
    }
}
