using Arena.Engine.Interface.Pointer;

namespace Arena.Content.Interface.Windows;

/// <summary>The first thing that a new player sees. It says what is true of this game, with or without a publisher's links.</summary>
public static class FamilyPolicyPopup
{
    public static readonly Template Template = new("FamilyPolicyPopup", Build);

    private const float TextLeft = 540;
    private const float TextWidth = 720;

    private static void Build(SceneObject popup)
    {
        var panel = popup.AsPopup(1320, 660, PanelSprites.Plate(Inks.Paper, 4, 0.01f));
        var card = panel.Put("hero", Place.Left(45, 435, 564, -6)).AsCard(Inks.Teal, Inks.Mint, lean: 2);
        card.AddImage("figure", Place.Lower(18, 416, 520), FigureSprites.Whole(Roster.Heroes[0]));
        panel.AddTitle(Place.UpperLeft(TextLeft - 15, -63, TextWidth, 126), OfferTexts.PolicyTitle, alignment: Align.Left);
        panel.AddWord("head", Place.UpperLeft(TextLeft, 87, TextWidth, 54), "", Letters.Head, Inks.Ink, null, Align.Left)
            .Saying(OfferTexts.PolicyHead);
        AddFact(panel, 156, 126, SignIcons.Home, OfferTexts.PolicyData);
        AddFact(panel, 288, 90, ThingIcons.Shop, OfferTexts.PolicyMoney);
        var agree = panel.Put("agree", Place.UpperLeft(TextLeft, 447, TextWidth, 96)).Showing(PanelSprites.Face(0.06f), Inks.Sand);
        var (box, mark) = agree.Put("checkBox", Place.Left(24, 60, 60)).AsCheckBox();

        // The words belong to the box, so a click on them ticks it too.
        var words = box.Object.AddText("words", Place.Left(60, TextWidth - 96, 96), "", 33, Inks.Ink, Align.Left)
            .Saying(OfferTexts.PolicyAgree);
        words.Rectangle.AnchoredPosition += new Vector2(24, 0);
        words.Object.Add<PointerBlocker>();
        var play = panel.Put("playButton", Place.LowerRight(195, -57, 450, 126))
            .AsButton(Tone.CallToAction, "", SignIcons.Play, 51).Saying(OfferTexts.PolicyPlay);
        popup.Add(new FamilyPolicyView
        {
            CheckBox = box,
            Checkmark = mark,
            PlayButton = play.Button,
            PlayButtonTemplate = play.Style,
            MainText = AddLink(panel, "privacy", 0, OfferTexts.PrivacyLink),
            AdditionalText = AddLink(panel, "terms", 1, OfferTexts.TermsLink),
        });
    }

    private static void AddFact(SceneObject panel, float top, float height, Sprite icon, string phrase)
    {
        var row = panel.Put(phrase, Place.UpperLeft(TextLeft, top, TextWidth, height));
        row.AddImage("icon", Place.Left(12, 72, 72), icon);
        row.AddText("text", Place.Fill(108, 0, 0, 0), "", Letters.Large, Color.FromHex(0x54426B), Align.Left).Saying(phrase).Wraps = true;
    }

    private static Label AddLink(SceneObject panel, string name, int column, string phrase)
    {
        var place = Place.UpperLeft(TextLeft + column * TextWidth / 2, 390, TextWidth / 2, 42);
        var link = panel.AddText(name, place, "", 27, Tone.Blue.Second).Saying(phrase);
        link.Object.Add<OpenHyperlink>();
        return link;
    }
}
