using Arena.Game.UI.Views.Badges;

namespace Arena.Content.Interface.Windows.Lobby;

/// <summary>The cash counter. It leaves the upper right corner to the button of the screen below it.</summary>
public static class CashPopup
{
    public static readonly Template Template = new("CashPopup", Build);

    private static void Build(SceneObject popup)
    {
        var counter = popup.Put(Place.Fill()).Put("counter", Place.UpperRight(150, 39, 276, 60)).Entering(Align.Upper);
        counter.Showing(PanelSprites.Plate(Inks.Night, 5, 0.16f, Print.FineLine));
        var coin = counter.AddImage("coin", Place.Left(-27, 72, 72).About(Align.Center), ThingIcons.Coin);
        coin.Object.Add<ViewAnchor>(anchor => anchor.Resource = GameResourcesList.softCoins);
        var amount = counter.AddWord("amount", Place.Fill(51, 0, 72, 0), "", Letters.Head, Color.White).Running();
        counter.Add(new CounterChimes(amount));
        popup.Add(new CashPopupView
        {
            CashLabel = amount,
            CashShopButton = counter.Put("cashShopButton", Place.Right(6, 51, 48)).AsButton(Tone.Green, icon: SignIcons.Plus).Button,
        });
    }
}
