namespace Arena.Content.Interface.Windows;

/// <summary>The move on the left, contents and price on the right, the countdown on the lower edge.</summary>
public static class StarterPackPopup
{
    public static readonly Template Template = new("StarterPackPopup", Build);

    private static void Build(SceneObject popup)
    {
        var (panel, close) = popup.AsOfferPopup(Color.FromHex(0x6A2F8E), Inks.Coral, OfferTexts.StarterTitle);
        var skill = panel.AddOfferedSkill();
        var coins = panel.AddImage("coins", Place.UpperLeft(150, 150, 480, 480), ThingIcons.Pile(5, 4, 3, 2, 1)).Object;
        var price = panel.AddOfferPrice();
        popup.Add(new StarterPackHyperCasualView
        {
            SkillPreviewView = skill,
            SkillPart = skill.Object.Parent!,
            CoinsInItsPlace = coins,
            CashLine = panel.AddOfferedCash(),
            TimerLabel = panel.Put("countdown", Place.LowerLeft(255, -33, 270, 66)).AsCountdown(),
            Prices = price.Labels,
            BuyButton = price.Buy,
            CloseButton = close,
        });
    }
}
