/*
 * Builds the offer of a single hero: his picture and name on the left, and on the right a column
 * of skill slots beside a preview, a strip with the worth of the skills and the price. Picture,
 * header and name start empty and are handed to PromoCharacterOfferView, together with the slots
 * that AddSlot makes.
 */
namespace Arena.Content.Interface.Windows;

/// <summary>The hero on the left; on the right his moves, one of them as a film, and the price.</summary>
public static class PromoCharacterOfferPopup
{
    public static readonly Template Template = new("PromoCharacterOfferPopup", Build);

    /// <summary>
    /// Three slots end at 492, above the worth strip at 528. A fourth would run from 510 to 630 and
    /// overlap it.
    /// </summary>
    private const int SlotCount = 3;

    private static void Build(SceneObject popup)
    {
        var (panel, close) = popup.AsOfferPopup(Color.FromHex(0x15859A), Inks.Mint);
        // Shining has to stay on this image, because the view's initializer requires a Shine on
        // the same object.
        var hero = panel.AddImage("hero", Place.LowerLeft(21, 24, 580, 725), null).Shining();
        var header = panel.AddTitle(Place.UpperLeft(45, -63, 1200, 126), "", alignment: Align.Left).InCapitals();
        var name = panel.AddWord("name", Place.LowerLeft(75, -39, 480, 108), "", Letters.Title, Inks.Paper, Letters.Printed)
            .InCapitals().Leaning(3).Saying("");
        var preview = panel.Put("preview", Place.UpperRight(66, 81, 600, 426)).AsSkillPreview();
        var worth = panel.Put("worth", Place.UpperRight(72, 528, 750, 60)).Showing(PanelSprites.Strip(Inks.Night, 4));
        worth.AddText("text", Place.Left(30, 480, 60), "", 27, Color.White, Align.Left).Saying(OfferTexts.PromoWorth);
        var amount = worth.Put("amount", Place.Right(120, 210, 48)).AsIconAndWord(ThingIcons.Coin, Inks.Lemon).Word;
        var price = panel.AddOfferPrice(bottom: 24);
        popup.Add(new PromoCharacterOfferView
        {
            HeaderText = header.Phrase(),
            HeroNameText = name.Phrase(),
            HeroImage = hero,
            Shine = hero.Object.Require<Shine>(),
            SkillPreviewView = preview,
            Slots = [.. Enumerable.Range(0, SlotCount).Select(index => AddSlot(panel, index))],
            SkillsPriceLabel = amount,
            Prices = price.Labels,
            BuyButton = price.Buy,
            CloseButton = close,
        });
    }

    private static PromoSkillSlot AddSlot(SceneObject panel, int index)
    {
        var slot = panel.Put($"skill{index}", Place.UpperRight(744, 96 + index * 138, 120, 120));
        var body = slot.Put("body", Place.Fill());
        // A dim tone gets a purple disc instead, and other tones keep their own: red stays red.
        var icon = body.Put("icon", Place.Center(120, 120)).AsSkillIcon(tone => DiscSprites.Disc(tone == Tone.Dim ? Tone.Purple : tone));
        // The arrow sits 87 right of the slot's middle, between the slot's edge at 60 and the
        // preview's at 138. It hangs on the slot, so it is not part of the pressable body.
        var arrow = slot.AddImage("arrow", Place.Center(33, 33, 87), Marks.Arrow, Inks.Sun).Object.Leaning(90);
        return new(slot.AsPressable(body), icon, arrow);
    }
}
