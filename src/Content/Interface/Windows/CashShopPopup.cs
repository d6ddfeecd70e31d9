using Arena.Engine.Interface.Layout;

namespace Arena.Content.Interface.Windows;

/// <summary>A page with a row of cards, which scrolls when there are more than five.</summary>
public static class CashShopPopup
{
    public static readonly Template Template = new("CashShopPopup", Build);
    public static readonly Template Product = new("ShopProduct", BuildProduct);

    private const float ListWidth = 1920;
    private const float ListHeight = 780;

    private static void Build(SceneObject popup)
    {
        popup.Put(Place.Fill()).AddPage(PageSprites.Lagoon);
        var back = popup.AddScreenHeader(OfferTexts.ShopTitle);
        var area = popup.Put("list", Place.Center(ListWidth, ListHeight, 0, 15)).Entering(Align.Right, 1);
        var list = area.Put("content", Place.Left(0, ListWidth, ListHeight));
        list.Add<RowGroup>(row => (row.Spacing, row.Alignment, row.Padding) = (36, Align.Left, new(48, 0, 48, 0)));
        list.Add<ContentFitter>(fitter => fitter.Horizontal = Fit.Preferred);
        area.Add<ScrollArea>(scroll => scroll.Content = list.Rectangle());
        var note = popup.Put("note", Place.Center(810, 84, 0, -438)).Showing(PanelSprites.Strip(Inks.Night, 4)).Entering(Align.Lower, 2);
        note.AddImage("icon", Place.Left(30, 54, 54), SignIcons.Information);
        note.AddText("text", Place.Fill(96, 0, 30, 0), "", Letters.Large, Color.White).Saying(OfferTexts.ShopNote);
        popup.Add(new CashShopPopupView { ListParent = list.Transform, BackButton = back });
    }

    private static void BuildProduct(SceneObject card)
    {
        var ground = card.Put(Place.Center(336, 588)).AddImage("ground", Place.Fill(), null);
        var icon = card.AddImage("pile", Place.Center(288, 288, 0, 66), null);
        var (coin, count) = card.Put("count", Place.Lower(99, 318, 66)).AsIconAndWord(null, Color.White, Letters.Inked);
        var biggest = card.Put("biggest", Place.UpperLeft(-12, -24, 270, 54));
        biggest.AsCaption(OfferTexts.ShopBiggest);
        card.Add(new ShopCardLook(ground, biggest));
        var buy = card.Put("buyButton", Place.Lower(-33, 294, 105)).AsButton(Tone.Green, "", fontSize: 48);
        card.Add(new ShopProductView
        {
            CostLabel = buy.Label!,
            BuyButton = buy.Button,
            ContentView = icon.Object.Add(
                new ShopProductContentView { ContentPreviewImage = coin, ProductIconImage = icon, CountLabel = count }),
        });
    }
}
