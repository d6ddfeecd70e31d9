/*
 * Gives IAnalytics one method for each event that needs no service or state, so callers don't have
 * to spell event names and keys themselves. The methods pack their arguments into a dictionary and
 * hand it to SendEvent, which adds the default parameters and sends it. Two differ: LevelPassed
 * drops most levels, and SpendResource splits a price into single movements. The ad events share
 * their type names, and those about watching an ad unit share their parameters too, through the
 * private helpers at the end.
 */
using Arena.Game.Services.Ads;
using Arena.Game.Services.Remote;
using Arena.Game.Services.Store;

namespace Arena.Game.Services.Reporting;

/// <summary>The events that consist of their arguments alone.</summary>
public static class AnalyticsEvents
{
    /// <summary>
    /// Each number becomes part of an event name, so adding one here creates a new event for the
    /// analytics service.
    /// </summary>
    private static readonly int[] Milestones = [10, 20, 30, 40, 50, 75, 100];

    /// <summary>
    /// These are called like members of IAnalytics. A method declared on the interface itself with
    /// the same name and fitting parameters would be chosen instead, without a warning.
    /// </summary>
    extension(IAnalytics analytics)
    {
        public void ActivateTutorialStep(string tutorialId, int stepIndex) =>
            analytics.SendEvent("ActivateTutorialStep", new() { ["TutorialId"] = tutorialId, ["StepIndex"] = stepIndex });

        public void AdInitializationStarted() => analytics.SendEvent("AdInitializationStarted");
        public void AdInitialized() => analytics.SendEvent("AdInitialized");

        // Waterfall index and latency come from the loaded ad's own waterfall. Raw keeps the whole
        // text of the info, for details that have no key of their own.
        public void AdLoaded(string adUnitId, bool isRewarded, AdInfo info, int adsStartedCount) => analytics.SendEvent("AdLoaded", new()
        {
            ["AdUnitId"] = adUnitId,
            ["Type"] = TypeOfAd(isRewarded),
            ["AdNetwork"] = info.NetworkName,
            ["WaterfallIndex"] = info.Waterfall.LoadedIndex,
            ["Duration"] = info.Waterfall.LatencyMillis,
            ["Raw"] = info.ToString(),
            ["AdsStartedCount"] = adsStartedCount,
        });

        // Uses the keys of AdLoaded wherever both have the value, so loads and failures can be
        // compared by ad unit, type, index and duration. Here the waterfall comes from the error.
        public void AdLoadFailed(string adUnitId, bool isRewarded, AdError error) => analytics.SendEvent("AdLoadFailed", new()
        {
            ["AdUnitId"] = adUnitId,
            ["Type"] = TypeOfAd(isRewarded),
            ["ErrorCode"] = error.Code.ToString(),
            ["WaterfallIndex"] = error.Waterfall.LoadedIndex,
            ["Duration"] = error.Waterfall.LatencyMillis,
            ["Raw"] = error.ToString(),
        });

        // No ad unit is given at this point, so AdParameters can't be used.
        public void AdWatchTriggered(string screen, bool isRewarded) =>
            analytics.SendEvent("AdWatchTriggered", new() { ["Type"] = TypeOfAd(isRewarded), ["Screen"] = screen });

        public void AdWatchStarted(string adUnitId, string screen, bool isRewarded) =>
            analytics.SendEvent("AdWatchStarted", AdParameters(adUnitId, screen, isRewarded));

        public void AdWatched(string adUnitId, string screen, bool isRewarded) =>
            analytics.SendEvent("AdWatched", AdParameters(adUnitId, screen, isRewarded));

        // Extends a copy of the shared parameters. The key "reason" is lower-case, and keys are
        // case-sensitive, so "Reason" would be a different parameter.
        public void AdWatchFailed(string adUnitId, string screen, bool isRewarded, string reason) =>
            analytics.SendEvent("AdWatchFailed", new(AdParameters(adUnitId, screen, isRewarded)) { ["reason"] = reason });

        public void AgreementScreenShown() => analytics.SendEvent("AgreementScreenShown");
        public void AgreementSigned() => analytics.SendEvent("AgreementSigned");
        public void AgreementCommitted() => analytics.SendEvent("AgreementCommitted");
        // The action is passed on as the caller spells it, without a check, so two spellings count
        // as two actions. The same goes for the other events with an Action.
        public void BossCasesScreen(string action) => analytics.SendEvent("BossCasesScreen", new() { ["Action"] = action });
        public void CasesScreen(string action) => analytics.SendEvent("CasesScreen", new() { ["Action"] = action });

        public void CharacterLevelUp(string characterName, int level) =>
            analytics.SendEvent("CharacterLevelUp", new() { ["CharacterName"] = characterName, ["Level"] = level });

        public void ChestOpened(string type, string cost) => analytics.SendEvent("ChestOpened", new() { ["Type"] = type, ["Cost"] = cost });

        // A null sequence does not drop the key; CloudAnalyticService sends it as empty text.
        // Other nullable arguments here behave alike.
        public void DailyRewardGot(string? sequenceId, int rewardIndex) =>
            analytics.SendEvent("DailyRewardGot", new() { ["SequenceId"] = sequenceId, ["RewardIndex"] = rewardIndex });

        // The value arrives as the text "True" or "False".
        public void DebugPanelVisibilityChanged(bool isVisible) =>
            analytics.SendEvent("DebugPanelVisibilityChanged", new() { ["IsVisible"] = isVisible });

        /// <summary>Only a few round levels are reported.</summary>
        public void LevelPassed(int level)
        {
            // Level 50 sends "LevelPassed50"; 51, or anything above 100, sends nothing.
            if (Milestones.Contains(level)) analytics.SendEvent($"LevelPassed{level}");
        }

        public void Offer(string? type, string action) => analytics.SendEvent("Offer", new() { ["Action"] = action, ["Type"] = type });
        public void OpenSkillDetails(string? skillName) => analytics.SendEvent("OpenSkillDetails", new() { ["SkillName"] = skillName });

        // The reason is sent under its enum name, such as "UserCancelled", so renaming a member of
        // PurchaseFailureReason changes the reported data.
        public void PurchaseFailed(string productId, PurchaseFailureReason reason) =>
            analytics.SendEvent("PurchaseFailed", new() { ["IAPKey"] = productId, ["FailureReason"] = reason.ToString() });

        // The duration is sent in whole milliseconds: a fetch of 1.5 seconds gives 1500.
        public void RemoteConfigFetchCompleted(DataLoadResult result) => analytics.SendEvent("RemoteConfigFetchCompleted", new()
        {
            ["IsSuccess"] = result.IsSuccess,
            ["FailureReason"] = result.FailureReason,
            ["Duration"] = (int)Math.Round(result.Duration.TotalMilliseconds),
        });

        public void RespawnScreen(string action) => analytics.SendEvent("RespawnScreen", new() { ["Action"] = action });
        public void RouletteScreenShown() => analytics.SendEvent("RouletteScreenShown");

        public void RouletteButtonPressed(int multiplier) =>
            analytics.SendEvent("RouletteButtonPressed", new() { ["Multiplier"] = multiplier });

        public void RouletteUsed(int multiplier) => analytics.SendEvent("RouletteUsed", new() { ["Multiplier"] = multiplier });
        public void RouletteSkipped() => analytics.SendEvent("RouletteSkipped");

        // The count is whatever total the caller passes; nothing is added up here.
        public void SkillPurchase(string? skillName, int totalCount) =>
            analytics.SendEvent("SkillPurchase", new() { ["SkillName"] = skillName, ["Count"] = totalCount });

        public void SpendResource(ResourcePrice price, string movementType)
        {
            // Calls the method of IAnalytics for a single resource. A price of two resources
            // therefore gives two ResourceMovement events with negated amounts, and an empty price
            // gives none.
            foreach (var resource in price.Resources) analytics.SpendResource(resource, movementType);
        }

        public void StartReviveAds() => analytics.SendEvent("StartReviveAds");
        public void Subscription(string action) => analytics.SendEvent("Subscription", new() { ["Action"] = action });
        public void SubscriptionPurchase(string period) => analytics.SendEvent("SubscriptionPurchase", new() { ["Period"] = period });
        public void SubscriptionScreenShown() => analytics.SendEvent("SubscriptionScreenShown");
        public void SubscriptionButtonPressed() => analytics.SendEvent("SubscriptionButtonPressed");
        public void SubscriptionScreenClosed() => analytics.SendEvent("SubscriptionScreenClosed");

        public void TrySkill(string action, string? skillName) =>
            analytics.SendEvent("TrySkill", new() { ["Action"] = action, ["SkillName"] = skillName });
    }

    /// <summary>
    /// These texts are reported values, shared by the ad events, so a change here splits the data
    /// of all of them.
    /// </summary>
    private static string TypeOfAd(bool isRewarded) => isRewarded ? "Rewarded" : "Interstitial";

    /// <summary>
    /// Builds a new dictionary on each call, which matters because SendEvent writes the defaults
    /// into the one it is given.
    /// </summary>
    private static Dictionary<string, object?> AdParameters(string adUnitId, string screen, bool isRewarded) =>
        new() { ["AdUnitId"] = adUnitId, ["Type"] = TypeOfAd(isRewarded), ["Screen"] = screen };
}
