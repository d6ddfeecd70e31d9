namespace Arena.Content.Interface.Windows;

/// <summary>A note that sticks out of the left edge, below what the battle shows of the hero and above the lobby's buttons.</summary>
public static class SaveWarningPopup
{
    public static readonly Template Template = new("SaveWarningPopup", Build);

    private static void Build(SceneObject popup)
    {
        popup.Add<ExitFade>();
        var note = popup.Put(Place.Fill()).Put("note", Place.UpperLeft(-18, 183, 432, 87)).Entering(Align.Left);
        note.Showing(PanelSprites.Plate(Inks.Paper, 4, 0.05f, Print.FineLine));
        note.AddImage("sign", Place.Left(33, 54, 54), SignIcons.Warning, Inks.Coral);
        note.AddWord("title", Place.UpperLeft(96, 9, 318, 36), "", 27, Inks.Ink, alignment: Align.Left).Saying(InterfaceTexts.NotSaved);
        note.AddText("text", Place.UpperLeft(96, 45, 318, 30), "", Letters.Smallest, Inks.OnPaper, Align.Left)
            .Saying(InterfaceTexts.DiskFull);
        popup.Add<SaveWarningView>();
    }
}
