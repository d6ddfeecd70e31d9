/*
 * Builds the advertisement as a tree of objects and leaves its changing content empty. Build lays
 * out the page, the close button and the footer and hands them to AdCardView, which gets
 * everything it works with from here. AddPoster does the same for the picture in the middle and
 * hands its images, texts and skill icons to AdPoster, which fills them whenever it is enabled.
 */
using Arena.Engine.Interface.Pointer;
using Arena.Game.Services.Local;

namespace Arena.Content.Services;

/// <summary>A poster for one of the game's own heroes, over the whole window.</summary>
public static class AdCard
{
    public static readonly Template Template = new("AdCard", Build);

    /// <summary>
    /// AdPoster takes as many skills from the end of the tree as there are icons, so this number
    /// also decides which skills are shown.
    /// </summary>
    private const int SkillCount = 4;

    private static void Build(SceneObject root)
    {
        root.Put(Place.Fill()).Add<PointerBlocker>();
        var card = root.Put("card", Place.Fill());
        var page = card.AddPage(PageSprites.VioletRays);
        AddPoster(page);
        card.Put("label", Place.UpperLeft(Screens.Margin, 36, 345, 60)).AsCaption(ServiceTexts.Advertisement);
        var footer = card.Put("footer", Place.Lower(42, 900, 114));
        // The page itself is the card's button, so a press on the poster counts and not just one
        // on a small label. In the footer, bar and note both end at its full width of 900: 60 +
        // 840 and 105 + 795.
        root.Add(new AdCardView
        {
            Card = card,
            CardButton = page.AsPressable(body: null),
            CloseButton = card.Put("closeButton", Place.UpperRight(Screens.Margin, 30, 84, 78))
                .AsButton(Tone.Red, icon: SignIcons.Close).Button,
            ProgressBar = footer.Put("bar", Place.LowerLeft(60, 15, 840, 30)).AsBar(Inks.Sun, Inks.Orange).Value,
            SecondsLabel = footer.Put("seconds", Place.LowerLeft(0, -12, 84, 84)).AsBadge("", Inks.Coral),
            RewardNote = footer.AddWord("note", Place.UpperLeft(105, 9, 795, 48), "", Letters.Large, Color.White, Letters.Inked)
                .Saying(ServiceTexts.AdRewardNote).Object,
        });
    }

    private static void AddPoster(SceneObject page)
    {
        var poster = page.Put("poster", Place.Center(1500, 690, 0, 21)).AsCard(Inks.Teal, Inks.Mint, lean: 1);
        var figure = poster.Put("figure", Place.LowerLeft(30, 15, 640, 800)).Entering(Align.Left);
        var words = poster.Put("words", Place.Right(66, 750, 600)).Entering(Align.Right, 2);
        words.AddWord("meet", Place.Upper(6, 720, 60), "", Letters.LargeButton, Color.White, Letters.Inked).Saying(ServiceTexts.AdMeet);
        var name = words.AddTitle(Place.Upper(66, 740, 168), "", Letters.HeroWord).InCapitals();
        var slogan = words.Put("slogan", Place.Upper(264, 690, 132)).Showing(PanelSprites.Plate(Inks.Paper, 3, 0.02f))
            .AddText("text", Place.Fill(30, 12, 30, 12), "", Letters.Head, Inks.Ink).Saying("");
        slogan.Wraps = true;
        page.Add(new AdPoster
        {
            Glow = figure.AddImage("glow", Place.Fill(), null),
            Figure = figure.AddImage("hero", Place.Fill(), null).Shining(),
            HeroName = name.Phrase(),
            Slogan = slogan.Phrase(),
            Skills = [.. Enumerable.Range(0, SkillCount).Select(i => AddSkill(poster, i))],
        });
    }

    /// <summary>
    /// Icons run from left to right: their distance from the right edge is 642, 468, 294 and 120,
    /// which leaves gaps of 48 between them. A fifth would land at -54, outside the poster, so more
    /// icons need another spacing.
    /// </summary>
    private static SkillIconView AddSkill(SceneObject poster, int index) =>
        poster.Put($"skill{index}", Place.LowerRight(642 - index * 174, 57, 126, 126)).Entering(Align.Lower, 4 + 2 * index)
            .AsSkillIcon(_ => DiscSprites.Disc(Tone.Purple));
}
