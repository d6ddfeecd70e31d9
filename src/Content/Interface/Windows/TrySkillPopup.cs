using Arena.Game.UI.Views.Styles;

namespace Arena.Content.Interface.Windows;

/// <summary>A skill on loan for the coming fight: its film on the left, what it does and the choice on the right.</summary>
public static class TrySkillPopup
{
    private const float TextWidth = 528;

    public static readonly Template Template = new("TrySkillPopup", Build);

    private static void Build(SceneObject popup)
    {
        var ground = PanelSprites.Pane(Color.FromHex(0x0F5E78), Inks.Teal, 4, 0.02f, rays: 0.1f);
        var (panel, close) = popup.AsPopup(ViewSizeType.Large, ground, MenuTexts.TrySkill);
        var (film, icon, name) = panel.Put("card", Place.UpperLeft(66, 105, 732, 600)).Leaning(1.2f).AsSkillCard();

        var note = panel.Put("note", Place.UpperRight(66, 105, TextWidth, 348)).Showing(PanelSprites.Plate(Inks.Paper, 4, 0.02f));
        note.AddWord("head", Place.Upper(21, TextWidth - 60, 54), "", Letters.Head, Inks.Ink).Saying(MenuTexts.ForOneFight);
        note.AddSkillAbout(Place.Fill(30, 81, 30, 126), name, 31, Align.Center);

        var watch = panel.Put("watchButton", Place.UpperRight(66, 480, TextWidth, 114))
            .AsProcessingButton(Tone.CallToAction, MenuTexts.TryIt);
        var back = panel.Put("backButton", Place.UpperRight(126, 627, TextWidth - 120, 78))
            .AsButton(Tone.Purple, "").Saying(MenuTexts.NoThanks);
        popup.Add(new TrySkillView
        {
            Film = film,
            SkillIconView = icon,
            NameLabel = name,
            CombosParent = note.AddSkillButtons(Place.Lower(48, TextWidth - 60, 66)),
            WatchButton = watch.Parts.Button,
            WatchAdProcessingButton = watch.View,
            BackButton = back.Button,
            CloseButton = close,
        });
    }
}
