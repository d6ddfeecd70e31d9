using Arena.Content.Interface.Kit.Icons;
using Arena.Game.Foundation.Localization;
using Arena.Game.Services.Local;

namespace Arena.Content.Services;

/// <summary>The till of the test store.</summary>
public static class StoreDialog
{
    public static readonly Template Template = new("StoreDialog", Build);

    private static void Build(SceneObject root)
    {
        root.Put(Place.Fill()).AddVeil();
        var panel = root.Put("panel", Place.Center(840, 480)).Showing(PanelSprites.Window(Inks.Grape, 6));
        var product = panel.AddWord("product", Place.Upper(90, 700, 60), "", Letters.LargeButton, Color.White).Saying("");
        root.Add(new StoreDialogView
        {
            ProductName = product.Object.Require<LocalizedTextMeshController>(),
            PriceLabel = panel.AddWord("price", Place.Upper(170, 700, 80), "", Letters.ScreenName, Inks.Lemon),
            ConfirmButton = panel.Put("confirmButton", Place.Lower(45, 330, 99, 180)).AsButton(Tone.Green, icon: SignIcons.Check).Button,
            CancelButton = panel.Put("cancelButton", Place.Lower(45, 330, 99, -180)).AsButton(Tone.Purple, icon: SignIcons.Back).Button,
            CloseButton = panel.Put("closeButton", Place.UpperRight(-51, -27, 69, 66)).AsButton(Tone.Red, icon: SignIcons.Close).Button,
        });
    }
}
