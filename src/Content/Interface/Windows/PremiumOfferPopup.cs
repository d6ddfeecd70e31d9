/*
 * Builds the subscription offer: three heroes on the left, and on the right the title, two perk
 * rows, a purse with the welcome cash and the subscribe button. AddPerk and AddPurse each return
 * an AmountLine, a row paired with the phrase of its label, for the view to hold. The links hang
 * on the popup below the panel and not on the panel itself. PremiumSubscriptionOfferView is added
 * last, and its initializer still creates the perks and two of the links.
 */
using Arena.Engine.Interface.Layout;
using Arena.Game.UI.Offers;

namespace Arena.Content.Interface.Windows;

/// <summary>Welcomes the player to the club, whose two perks everybody has, and offers what a subscription adds to them.</summary>
public static class PremiumOfferPopup
{
    public static readonly Template Template = new("PremiumOfferPopup", Build);

    private static void Build(SceneObject popup)
    {
        var (panel, close) = popup.AsOfferPopup(Color.FromHex(0x4A2E80), Inks.Orange);
        var team = AddTeam(panel);
        panel.AddTitle(Place.UpperRight(96, -63, 645, 126), OfferTexts.PremiumTitle);
        // The row takes its links in the order of creation: restore, privacy, terms. Three links
        // of 240 with gaps of 24 need 768 of the 1200.
        var links = popup.Put("links", Place.Center(1200, 54, 0, -456));
        links.Add<RowGroup>(row => (row.Spacing, row.Alignment) = (24, Align.Center));
        var restore = AddLink(links, "restoreButton", OfferTexts.PremiumRestore);

        // The store replays what the player owns by itself.
        restore.Object.SetActive(false);
        panel.AddWord("free", Place.UpperRight(60, 81, 645, 48), "", Letters.Large, Color.White, Letters.Inked)
            .Saying(OfferTexts.PremiumForFree);
        var purse = AddPurse(panel.Put("purse", Place.UpperRight(66, 390, 645, 261)));
        var join = panel.Put("subscribeButton", Place.LowerRight(96, 45, 585, 114))
            .AsButton(Tone.Green, "", fontSize: 54).Saying(OfferTexts.PremiumJoin);
        // TryText is the label of the subscribe button itself, not a text of its own, so a new
        // phrase there replaces PremiumJoin.
        popup.Add(new PremiumSubscriptionOfferView
        {
            CharacterAnimation = team.Transform,
            WelcomeCashLine = purse,
            DailyCashLine = AddPerk(panel, 0, ThingIcons.Gift, OfferTexts.PremiumDaily),
            BonusHeroUnlockLine = AddPerk(panel, 1, ThingIcons.Shard, OfferTexts.PremiumParts),
            SubscribeButton = join.Button,
            TryText = join.Label!.Phrase(),
            RestoreButton = restore,
            PrivacyPolicyButton = AddLink(links, "privacyButton", OfferTexts.PremiumPrivacy),
            TermOfUseButton = AddLink(links, "termsButton", OfferTexts.PremiumTerms),
            CloseButton = close,
        });
    }

    /// <summary>
    /// The index sets the height of the row: 0 runs from 141 to 219 and 1 from 240 to 318. A third
    /// would end at 417 and run into the purse, which starts at 390.
    /// </summary>
    private static AmountLine AddPerk(SceneObject panel, int index, Sprite icon, string phrase)
    {
        var row = panel.Put($"perk{index}", Place.UpperRight(66, 141 + index * 99, 645, 78))
            .Showing(PanelSprites.Plate(Inks.Paper, 3 + index));
        row.AddImage("icon", Place.Left(18, 60, 60), icon);
        row.AddImage("tick", Place.Right(21, 51, 51), SignIcons.Check, Inks.Green);
        // The insets keep the words clear of the icon, which ends 78 from the left, and of the
        // tick, which ends 72 from the right.
        return new(row, row.AddWord("name", Place.Fill(96, 0, 87, 0), "", 33, Inks.Ink, null, Align.Left).Saying(phrase).Phrase());
    }

    /// <summary>
    /// Expects a purse 645 wide, as the caller places it. Both texts then begin at 645 - 24 - 414 =
    /// 207, just past the coins, which end at 198.
    /// </summary>
    private static AmountLine AddPurse(SceneObject purse)
    {
        purse.AsCard(Tone.Red.Second, Inks.Coral);
        purse.Put("caption", Place.UpperLeft(-15, -27, 375, 51)).AsCaption(OfferTexts.PremiumPatron);
        purse.AddImage("coins", Place.Left(18, 180, 180, 12), ThingIcons.Pile(4, 3, 2));
        var amount = purse.AddWord("amount", Place.UpperRight(24, 39, 414, 78), "", 63, Inks.Lemon, Letters.Fiery, Align.Left);
        purse.AddText("about", Place.UpperRight(24, 120, 414, 72), "", Letters.Normal, Color.White, Align.UpperLeft)
            .Saying(OfferTexts.PremiumWelcomeAbout).Wraps = true;
        return new(purse, amount.Saying(OfferTexts.Coins).Phrase());
    }

    private static Button AddLink(SceneObject links, string name, string phrase) =>
        links.Put(name, Place.Center(240, 54)).AsButton(Tone.Purple, "", fontSize: Letters.Normal).Saying(phrase).Button;

    /// <summary>In a tall window it grows beyond the upper edge of the panel, and never into the rows.</summary>
    private static SceneObject AddTeam(SceneObject panel)
    {
        var team = panel.Put("team", Place.LowerLeft(66, 42, 600, 720).About(new(0.6f, 0)));
        // Needs at least three heroes in the roster. The first is added last so that he stands in
        // front; the other two are smaller, 75 higher and 165 to either side.
        AddHero(team, Roster.Heroes[2], Place.Lower(75, 464, 580, -165));
        AddHero(team, Roster.Heroes[1], Place.Lower(75, 464, 580, 165));
        AddHero(team, Roster.Heroes[0], Place.Lower(0, 560, 700));
        return team;
    }

    private static void AddHero(SceneObject team, FigureSpec hero, Place place)
    {
        var figure = team.Put(hero.Name, place.About(Align.Lower)).Showing(FigureSprites.Glow(hero));
        figure.AddImage("figure", Place.Fill(), FigureSprites.Whole(hero));
        // The count is read after the figure has been put into the team, so the phases are 1, 2
        // and 3 and the heroes do not rock in step.
        figure.Add(new RockingMotion(phase: team.ChildCount));
    }
}
