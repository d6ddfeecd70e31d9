namespace Arena.Content.Interface.Windows;

/// <summary>The move on the left, contents and price on the right, the countdown on the lower edge.</summary>
public static class StarterPackPopup
{
    public static readonly Template Template = new("StarterPackPopup", Build);

    private static void Build(SceneObject popup)
    {
        var (panel, close) = popup.AsOfferPopup(Color.FromHex(0x6A2F8E), Inks.Coral, OfferTexts.StarterTitle);
        var skill = panel.AddOfferedSkill();
        var price = panel.AddOfferPrice();
        popup.Add(new StarterPackHyperCasualView
        {
            SkillPreviewView = skill,
            CashLine = panel.AddOfferedCash(),
            TimerLabel = panel.Put("countdown", Place.LowerLeft(255, -33, 270, 66)).AsCountdown(),
            Prices = price.Labels,
            BuyButton = price.Buy,
            CloseButton = close,
        });
    }
}
