/*
 * Builds the screen on which cases are opened, and the template of a single case. BuildScreen lays
 * out two alternative headers, the level's reward, an empty row for the cases and a footer, and
 * hands them to the screen's view. BuildCase stacks a closed and a collected state on one card and
 * gives both to the case's view. CaseVariety then colours and tilts the card by its place in the
 * row, and GrumblingBoss fills in the face and words beside the boss header.
 */
using Arena.Engine.Interface.Layout;
using Arena.Game.Foundation.Localization;

namespace Arena.Content.Interface.Windows.Rewards;

/// <summary>A row of tilted cards with a case on each. Yellow opens for free, purple with the film sign for an advertisement.</summary>
public static class CasesScreen
{
    public static readonly Template Template = new("CasesScreen", BuildScreen);
    public static readonly Template Case = new("RewardCase", BuildCase);

    private static void BuildScreen(SceneObject screen)
    {
        screen.Put(Place.Fill()).AddPage(PageSprites.Night);
        // Both headers use this place, so they would cover each other if they were active
        // together.
        var titlePlace = Place.Center(960, 126, 0, 444);
        var generic = screen.AddWord("header", titlePlace, "", 84, Inks.Paper, Letters.Printed).Saying(RewardTexts.PickACase).Leaning(2);
        var boss = screen.Put("boss", Place.Fill());
        boss.AddTitle(titlePlace, RewardTexts.BossLoot, 84).Object.Popping(from: 1.7f);
        // Being a child of the boss header, the grumbler is enabled only along with it, and that
        // is when he picks his face and words.
        AddGrumblingBoss(boss.PutGroup("grumble", Place.Center(660, 192, -558, -378)).Popping(0.5f));
        var reward = screen.Put("reward", Place.Center(720, 54, 0, 333));
        reward.AddWord("caption", Place.Left(0, 390, 54), "", Letters.Large, Inks.OnViolet, alignment: Align.Right)
            .Saying(RewardTexts.LevelReward);
        reward.AddImage("coin", Place.Left(408, 54, 54), ThingIcons.Coin);
        // Five cases of 312 with four gaps of 54 take 1776 of the 1860. A sixth would need 2142.
        var cases = screen.Put("cases", Place.Center(1860, 420, 0, 30));
        cases.Add<RowGroup>(row => (row.Alignment, row.Spacing) = (Align.Center, 54));

        var footer = screen.Put("footer", Place.Center(1200, 126, 0, -378));
        footer.Add<RowGroup>(row => (row.Alignment, row.Spacing) = (Align.Center, 54));
        var best = footer.Put("best", Place.Center(420, 126)).Showing(PanelSprites.Plate(Inks.Night, 4, 0.1f));
        best.AddImage("coins", Place.Left(21, 114, 96), ThingIcons.Pile(2, 1));
        best.AddWord("caption", Place.Fill(153, 15, 18, 75), "", 27, Inks.Sun, alignment: Align.Left).Saying(RewardTexts.BestPrize);
        var close = footer.PutGroup("closeButton", Place.Center(324, 105)).Popping();
        screen.Add(new LevelRewardsHyperCasualCasesView
        {
            GenericHeader = generic.Object.Popping(from: 1.7f),
            BossHeader = boss,
            MissionRewardValue = reward.AddWord("amount", Place.Left(474, 200, 54), "", 42, Color.White, alignment: Align.Left),
            Content = cases.Transform,
            BestRewardView = best,
            BestRewardValue = best.AddWord("amount", Place.Fill(153, 51, 18, 12), "", 51, Color.White, alignment: Align.Left),
            CloseButton = close.AsButton(Tone.Purple, "", fontSize: 39).Saying(RewardTexts.Continue).Button,
        });
    }

    private static void AddGrumblingBoss(SceneObject owner)
    {
        // The plate starts at 168, under the face, which is 192 wide. The text's own inset of 48
        // moves it to 216, clear of the face.
        var words = owner.Put("words", Place.Fill(168, 36, 0, 36)).Showing(PanelSprites.Plate(Inks.Paper, 3, 0.04f))
            .AddText("text", Place.Fill(48, 9, 21, 9), "", Letters.Large, Inks.Ink, Align.Left).Saying("");
        words.Wraps = true;
        var face = owner.AddImage("face", Place.Left(0, 192, 192), null);
        // The phrase set above is empty. GrumblingBoss puts the real one in through this
        // controller whenever it is enabled.
        owner.Add(new GrumblingBoss(face, words.Object.Require<LocalizedTextMeshController>()));
    }

    private static void BuildCase(SceneObject root)
    {
        // The row places the root, while CaseVariety shifts and leans the card inside it. Moving
        // the root itself would clash with the row's layout.
        var card = root.Put(Place.Center(312, 393)).PutGroup("card", Place.Fill());
        // The plain and the boss crate share one place, and so do the free and the paid button.
        // The view gets them as separate objects to choose between.
        var (cratePlace, buttonPlace) = (Place.Center(198, 198, 0, 12), Place.Lower(-42, 240, 84));

        var closed = card.Put("closed", Place.Fill());
        var press = closed.Put("openButton", Place.Fill());
        var face = press.Put("face", Place.Fill()).AsCard(Inks.Violet, Inks.Dusk);
        var crate = face.AddImage("crate", cratePlace, null);
        // Added after the plain crate, this pane fills the face and hides it. CaseVariety looks at
        // whether it is active to choose the open boss crate.
        var bossLook = face.Put("boss", Place.Fill())
            .Showing(PanelSprites.Pane(Inks.Coral, Inks.Sun, PrintNoise.Seed(face.Name), rays: 0.3f));
        bossLook.AddImage("crate", cratePlace, CrateSprites.Boss);
        var open = press.AsPressable(face);
        var free = closed.Put("free", buttonPlace).AsButton(Tone.CallToAction, "", fontSize: 37).Saying(RewardTexts.Open).Button;
        var (paid, processing) = closed.Put("paid", buttonPlace).AsProcessingButton(Tone.Purple, RewardTexts.Open, 37);
        // Both buttons pass their click to the button that covers the card, so a press on either
        // counts as a press on the card and the view has one way to open a case.
        free.Clicked += open.Click;
        paid.Button.Clicked += open.Click;

        var collected = card.Put("collected", Place.Fill()).AsCard(Tone.Dim.Main, Color.FromHex(0x6B5794));
        collected.SetActive(false);
        collected.Put("taken", Place.Lower(-24, 156, 48)).AsTag("", Inks.Plum, Inks.OnViolet).Saying(RewardTexts.Taken);
        // The best look has to come before the open crate and the reward, or its gold ground would
        // cover them. It does cover the "taken" tag added above.
        var best = AddBestLook(collected);
        var openCrate = collected.Sounding(Sfx.UiPurchase).AddImage("crate", Place.Center(186, 186, 0, -36), null);
        openCrate.Object.Popping(from: 0.75f);
        var (icon, amount) = collected.PutGroup("reward", Place.Upper(27, 270, 66)).Popping(0.1f, from: 1.7f)
            .AsIconAndWord(null, Color.White, Letters.Inked);

        // Both crate images are still without a sprite here; CaseVariety sets them by tone when it
        // is created.
        root.Add(new CaseVariety(card, crate, openCrate, bossLook));
        root.Add(new LevelRewardsHyperCasualCaseView
        {
            OpenButton = open,
            WatchAdProcessingButton = processing,
            CountableRewardIcon = icon,
            RewardCountLabel = amount,
            GenericCaseIcon = crate.Object,
            BossCaseIcon = bossLook,
            CollectedRoot = collected,
            NotCollectedRoot = closed,
            AdsRoot = paid.Button.Object,
            FreeRoot = free.Object,
            BestRoot = best,
        });
    }

    /// <summary>The greatest prize of a row bursts out of its card, in more gold than the case could ever hold.</summary>
    private static SceneObject AddBestLook(SceneObject collected)
    {
        var best = collected.Put("best", Place.Fill()).Sounding(Sfx.UiUnlock);
        best.SetActive(false);
        // The star is 510 wide and high and the card 312 by 393, so its points show 99 beyond the
        // sides. The ground added next hides its middle. The pop acts on the outer object and the
        // turning on the image inside.
        best.Put("glory", Place.Center(510, 510)).Popping(0.1f, from: 0.5f)
            .AddImage("burst", Place.Fill(), PanelSprites.Star(Inks.Lemon, 18, 0.24f)).Object.Add<Rotor>();
        best.AddImage("ground", Place.Fill(), PanelSprites.Pane(Inks.Sun, Inks.Orange, 5, rays: 0.55f));
        best.AddImage("treasure", Place.Center(285, 285, 0, 27), ThingIcons.Pile(6, 5, 4, 3, 2)).Object.Popping(0.15f, from: 0.3f);
        // This caption reaches from -36 to 27 at the lower edge and is wider than the "taken" tag,
        // which lies from -24 to 24, so it hides the tag completely.
        best.PutGroup("caption", Place.Lower(-36, 276, 63)).Popping(0.4f, from: 1.7f)
            .AsTag("", Inks.Plum, Inks.Sun).Saying(RewardTexts.BestPrize);
        return best;
    }
}
