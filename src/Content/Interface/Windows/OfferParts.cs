using Arena.Game.UI.Offers;
using Arena.Game.UI.Views.Styles;

namespace Arena.Content.Interface.Windows;

/// <summary>What the offers' popups have in common.</summary>
internal static class OfferParts
{
    private const float LineHeight = 147;

    /// <summary>
    /// A wide picture box with rays. The right half is for the contents and the price. It may appear unasked, where the player has just
    /// pressed something else.
    /// </summary>
    public static (SceneObject Panel, Button Close) AsOfferPopup(this SceneObject root, Color upper, Color lower, string? title = null)
    {
        var popup = root.AsPopup(
            ViewSizeType.Large, PanelSprites.Pane(upper, lower, 4, 0.03f, rays: 0.18f), title, BackgroundType.Colored);
        popup.Panel.Add<StrayClickGuard>();
        return popup;
    }

    /// <summary>One of the things that an offer holds, in the column on the right.</summary>
    public static SceneObject AddOfferRow(this SceneObject panel, string name, int row) =>
        panel.Put(name, Place.UpperRight(60 + row * 6, 102 + row * (LineHeight + 33), 645, LineHeight));

    /// <summary>The place of the icon in such a row.</summary>
    public static SceneObject AddIconSpot(this SceneObject row)
    {
        var size = row.Rectangle().Height * 0.68f;
        return row.Put("icon", Place.Left(row.Rectangle().Height * 0.15f, size, size));
    }

    /// <summary>The second row: what comes with the skill.</summary>
    public static AmountLine AddOfferedCash(this SceneObject panel)
    {
        var row = panel.AddOfferRow("cash", 1);
        var words = row.AsOfferLine();
        row.AddIconSpot().Showing(ThingIcons.Pile(2, 1));
        words.About.Saying(OfferTexts.CoinsAbout);
        return new(row, words.Name.Saying(OfferTexts.Coins).Phrase());
    }

    /// <summary>The film of a skill on the left, and its name in the first row. The view's parent holds all of it.</summary>
    public static SkillPreviewView AddOfferedSkill(this SceneObject panel)
    {
        panel = panel.Put("offeredSkill", Place.Fill());
        var film = panel.Put("film", Place.UpperLeft(66, 102, 645, 435)).Leaning(1.5f).AsFilm();
        var row = panel.AddOfferRow("skill", 0);
        var words = row.AsOfferLine();
        words.About.Saying(OfferTexts.LynxSkill);
        var name = words.Name.InCapitals().Saying("").Phrase();
        var about = panel.Put("about", Place.UpperLeft(90, 507, 600, 195));
        about.Showing(PanelSprites.Plate(Inks.Paper, 3, 0.02f, Print.FineLine));
        about.AddSkillAbout(Place.Fill(24, 9, 24, 105), name, Letters.Normal, Align.Center);
        var icon = row.AddIconSpot().AsSkillIcon(_ => DiscSprites.Disc(Tone.Purple));
        var buttons = about.AddSkillButtons(Place.Lower(30, 560, 66));
        return row.Add(new SkillPreviewView { Film = film, SkillIconView = icon, Name = name, CombosParent = buttons });
    }

    public static (Button Buy, PriceLabels Labels) AddOfferPrice(this SceneObject panel, float bottom = 57) =>
        panel.Put("price", Place.LowerRight(84, bottom, 630, 138)).AsOfferPrice();
}
