/*
 * Builds a popup from the shared offer layout, an offered skill, a price block and a cash line,
 * then hands those controls to OneTimeOfferView, whose cash line is created last, inside the
 * initializer.
 */
namespace Arena.Content.Interface.Windows;

/// <summary>The starter pack's layout in other colours, with cash in the second row.</summary>
public static class OneTimeOfferPopup
{
    public static readonly Template Template = new("OneTimeOfferPopup", Build);

    private static void Build(SceneObject popup)
    {
        var (panel, close) = popup.AsOfferPopup(Color.FromHex(0xB0406F), Inks.Orange, OfferTexts.OneTimeTitle);
        var skill = panel.AddOfferedSkill();
        var price = panel.AddOfferPrice();
        popup.Add(new OneTimeOfferView
        {
            SkillPreviewView = skill,
            CashLine = panel.AddOfferedCash(),
            Prices = price.Labels,
            BuyButton = price.Buy,
            CloseButton = close,
        });
    }
}
