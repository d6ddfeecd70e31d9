/*
 * Builds the daily gift window and, as a second template, the item that shows one reward. Build
 * leaves the rewards row empty and passes it on as RewardsRoot, while BuildItem makes a square
 * that fits the row's height.
 */
using Arena.Engine.Interface.Layout;

namespace Arena.Content.Interface.Windows;

/// <summary>One gift in the middle, and below it the button that takes it or the time until the next.</summary>
public static class PremiumDailyRewardPopup
{
    public static readonly Template Template = new("PremiumDailyRewardPopup", Build);
    public static readonly Template Item = new("PremiumRewardItem", BuildItem);

    private static void Build(SceneObject popup)
    {
        var panel = popup.AsPopup(810, 600, PanelSprites.Pane(Inks.Teal, Inks.Mint, 6, 0.02f, 0.18f), OfferTexts.GiftTitle);
        var rewards = panel.Put("rewards", Place.Upper(105, 700, 270));
        rewards.Add<RowGroup>(row => (row.Spacing, row.Alignment) = (24, Align.Center));
        panel.Put("about", Place.Lower(114, 690, 60)).Showing(PanelSprites.Strip(Inks.Paper, 4))
            .AddText("text", Place.Fill(24, 0, 24, 0), "", 27, Inks.Ink).Saying(OfferTexts.GiftAbout);
        // The timer is centred 6 above the panel's lower edge and the collect button 9 above it,
        // so they overlap. Only one of them should be active at a time.
        var timer = panel.Put("timerButton", Place.Lower(-42, 390, 96));
        popup.Add(new PremiumSubscriptionDailyRewardView
        {
            RewardsRoot = rewards.Transform,
            Timer = timer.AsCountdown(),
            TimerButton = timer,
            CollectButton = panel.Put("collectButton", Place.Lower(-54, 450, 126)).AsButton(Tone.CallToAction, "", ThingIcons.Gift, 51)
                .Saying(OfferTexts.GiftTake).Button,
            CloseButton = panel.AddCloseButton(),
        });
    }

    /// <summary>
    /// The side of 270 equals the height of the rewards row. Two items with the gap of 24 take 564
    /// of its 700, while three would need 858.
    /// </summary>
    private static void BuildItem(SceneObject item) => item.Put(Place.Center(270, 270)).Add(new PremiumSubscriptionDailyRewardItemView
    {
        CanvasGroup = item.Add<CanvasGroup>(),
        ContentItemView = item.Put("content", Place.Center(270, 270)).Leaning(-3).AsContentItem(),
    });
}
