using Arena.Game.Services.Local;

namespace Arena.Content.Services;

/// <summary>The till of the test store. It is plain paper, so that it does not look like one more offer.</summary>
public static class StoreDialog
{
    public static readonly Template Template = new("StoreDialog", Build);

    private static void Build(SceneObject root)
    {
        var panel = root.AsPopup(900, 474, PanelSprites.Plate(Inks.Paper, 4, 0.01f), ServiceTexts.StoreTitle);
        panel.AddImage("icon", Place.UpperLeft(66, 111, 162, 162), ThingIcons.Shop);
        var product = panel.AddWord("product", Place.UpperLeft(264, 108, 585, 60), "", 42, Inks.Ink, null, Align.Left).Saying("");
        var note = panel.Put("note", Place.Upper(309, 786, 66)).Showing(PanelSprites.Face(0.1f), Inks.Sand);
        note.AddText("text", Place.Fill(24, 0, 24, 0), "", Letters.Large, Inks.Ink).Saying(ServiceTexts.StoreNote);
        var confirm = panel.Put("confirmButton", Place.Lower(-45, 360, 105, 180));
        confirm.Add<StrayClickGuard>();
        root.Add(new StoreDialogView
        {
            ProductName = product.Phrase(),
            PriceLabel = panel.AddWord("price", Place.UpperLeft(264, 174, 585, 102), "", Letters.Title,
                Inks.Lemon, Letters.Fiery, Align.Left),
            CancelButton = panel.Put("cancelButton", Place.Lower(-45, 330, 105, -195)).AsButton(Tone.Purple, "", fontSize: 42)
                .Saying(ServiceTexts.StoreCancel).Button,
            ConfirmButton = confirm.AsButton(Tone.Green, "", SignIcons.Check, 42).Saying(ServiceTexts.StoreConfirm)
                .Sounding(Sfx.UiPurchase).Button,
            CloseButton = panel.AddCloseButton(),
        });
    }
}
