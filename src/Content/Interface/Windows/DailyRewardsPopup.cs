using Arena.Engine.Interface.Layout;

namespace Arena.Content.Interface.Windows;

/// <summary>A row of rewards over a line that runs through their marks. The next one has the button.</summary>
public static class DailyRewardsPopup
{
    public static readonly Template Template = new("DailyRewardsPopup", Build);
    public static readonly Template Item = new("DailyRewardItem", BuildItem);

    private static void Build(SceneObject popup)
    {
        var panel = popup.AsPopup(1650, 570, PanelSprites.Pane(Inks.Grape, Inks.Dusk, 5, 0.02f, 0.1f), OfferTexts.DailyTitle);
        panel.AddWord("about", Place.Upper(81, 1400, 48), "", Letters.Large, Color.White, Letters.Inked).Saying(OfferTexts.DailyAbout);
        var line = panel.Put("line", Place.Fill()).Add<Polyline>(created => (created.Width, created.Color) = (15, Inks.Ink));
        var rewards = panel.Put("rewards", Place.Upper(165, 1560, 312));
        rewards.Add<RowGroup>(row => (row.Spacing, row.Alignment) = (36, Align.Center));
        popup.Add(new DailyRewardsView
        {
            RewardsRoot = rewards.Transform,
            Line = line,
            Timer = panel.Put("countdown", Place.Lower(-33, 270, 66)).AsCountdown(),
            CloseButton = panel.AddCloseButton(),
        });
    }

    private static void BuildItem(SceneObject item)
    {
        var content = item.Put(Place.Center(180, 312)).Put("content", Place.Upper(0, 180, 180));
        var current = item.Put("current", Place.Fill());
        var claim = current.Put("claimButton", Place.Center(264, 84, 0, -108))
            .AsProcessingButton(Tone.CallToAction, OfferTexts.DailyTake, 30);
        item.Add(new DailyRewardsItemView
        {
            ContentItemView = content.AsContentItem(),
            CanvasGroup = content.Add<CanvasGroup>(),
            CurrentMarker = current,
            ClaimButton = claim.Parts.Button,
            WatchAdProcessingButton = claim.View,
            CompletedMarker = AddMarker(item, "completed", Inks.Green, SignIcons.Check),
            LockedMarker = AddMarker(item, "locked", Inks.Grey, ThingIcons.Lock),
        });
    }

    private static SceneObject AddMarker(SceneObject item, string name, Color color, Sprite icon)
    {
        var marker = item.Put(name, Place.Center(72, 72, 0, -108)).Showing(PanelSprites.Badge(color));
        marker.AddImage("icon", Place.Fill(12), icon);
        return marker;
    }
}
