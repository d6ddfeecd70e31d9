using Arena.Engine.Interface.Layout;

namespace Arena.Content.Interface.Windows;

/// <summary>The subscription with all that it holds. It says which of that everybody has anyway.</summary>
public static class PremiumOfferPopup
{
    public static readonly Template Template = new("PremiumOfferPopup", Build);

    private static void Build(SceneObject popup)
    {
        var panel = popup.AsOfferPopup(Color.FromHex(0x4A2E80), Inks.Orange, title: null);
        var team = AddTeam(panel);
        panel.AddTitle(Place.UpperRight(96, -63, 645, 126), OfferTexts.PremiumTitle);
        var links = popup.Put("links", Place.Center(OfferParts.Width, 54, 0, -438));
        links.Add<RowGroup>(row => (row.Spacing, row.Alignment) = (24, Align.Center));
        var restore = AddLink(links, "restoreButton", OfferTexts.PremiumRestore);

        // The store replays what the player owns by itself.
        restore.Object.SetActive(false);
        var join = panel.Put("subscribeButton", Place.LowerRight(96, 42, 585, 120))
            .AsButton(Tone.Green, "", fontSize: 54).Saying(OfferTexts.PremiumJoin);
        popup.Add(new PremiumSubscriptionOfferView
        {
            CharacterAnimation = team.Transform,
            WelcomeCashLine = AddRow(panel, 0)
                .AsAmountLine(ThingIcons.Pile(3, 2), OfferTexts.PremiumWelcome, OfferTexts.PremiumWelcomeAbout),
            DailyCashLine = AddRow(panel, 1).AsAmountLine(ThingIcons.Gift, OfferTexts.PremiumDaily, OfferTexts.PremiumForFree),
            BonusHeroUnlockLine = AddRow(panel, 2).AsAmountLine(ThingIcons.Shard, OfferTexts.PremiumParts, OfferTexts.PremiumForFree),
            SubscribeButton = join.Button,
            TryText = join.Label!.Phrase(),
            RestoreButton = restore,
            PrivacyPolicyButton = AddLink(links, "privacyButton", OfferTexts.PremiumPrivacy),
            TermOfUseButton = AddLink(links, "termsButton", OfferTexts.PremiumTerms),
            CloseButton = panel.AddCloseButton(),
        });
    }

    private static SceneObject AddRow(SceneObject panel, int row) => panel.AddOfferRow($"row{row}", row, top: 96, height: 120);

    private static Button AddLink(SceneObject links, string name, string phrase) =>
        links.Put(name, Place.Center(240, 54)).AsButton(Tone.Purple, "", fontSize: Letters.Normal).Saying(phrase).Button;

    /// <summary>In a tall window it grows up and to the left, beyond the panel, and never into the rows.</summary>
    private static SceneObject AddTeam(SceneObject panel)
    {
        var team = panel.Put("team", Place.LowerLeft(66, 24, 600, 720).About(Align.LowerRight));
        AddHero(team, Roster.Heroes[2], Place.Lower(75, 464, 580, -165));
        AddHero(team, Roster.Heroes[1], Place.Lower(75, 464, 580, 165));
        AddHero(team, Roster.Heroes[0], Place.Lower(0, 560, 700));
        return team;
    }

    private static void AddHero(SceneObject team, FigureSpec hero, Place place)
    {
        var figure = team.Put(hero.Name, place.About(Align.Lower)).Showing(FigureSprites.Glow(hero));
        figure.AddImage("figure", Place.Fill(), FigureSprites.Whole(hero));
        figure.Add(new RockingMotion(phase: team.ChildCount));
    }
}
