using Arena.Engine.Interface.Layout;

namespace Arena.Content.Interface.Windows.Rewards;

/// <summary>Skill cards on the left, earnings and bonus on the right. With fewer cards, the rest moves to the middle.</summary>
public static class SkillPurchaseScreen
{
    private const float CardWidth = 480;
    private const float HeapSize = 600;
    private const float SideWidth = 576;

    private const float FilmHeight = 378;

    /// <summary>Two films play at once, so they are drawn a little smaller than they are shown.</summary>
    private const float FilmScale = 0.8f;

    public static readonly Template Template = new("SkillPurchaseScreen", BuildScreen);
    public static readonly Template Card = new("SkillCard", BuildCard);

    private static void BuildScreen(SceneObject screen)
    {
        screen.Put(Place.Fill()).AddPage(PageSprites.Sunset);
        var titlePlace = Place.Center(900, 126, 0, 444);
        var newSkills = screen.AddTitle(titlePlace, RewardTexts.NewSkills, 84).Object.Popping(from: 1.7f);
        var payday = screen.AddTitle(titlePlace, RewardTexts.Payday, 84).Object.Popping(from: 1.7f);
        var row = screen.Put("row", Place.Center(1860, 780, 0, -60));
        row.Add<RowGroup>(group => (group.Alignment, group.Spacing) = (Align.Center, 78));
        var cards = row.Put("cards", Place.Center(0, 780));
        cards.Add<RowGroup>(group => (group.Alignment, group.Spacing) = (Align.Upper, 72));
        cards.Add<ContentFitter>(fitter => fitter.Horizontal = Fit.Preferred);

        var heap = AddHeap(row);
        var side = row.Put("side", Place.Center(SideWidth, 780));
        side.Add<ColumnGroup>(column => (column.Alignment, column.Spacing) = (Align.Center, 54));
        var (first, second) = (AddEarnings(side, "reward"), AddEarnings(side, "secondReward"));
        var bonus = side.PutGroup("bonus", Place.Center(SideWidth, 330)).Popping(0.18f);
        var (arrow, watch, processing) = AddBonus(bonus);
        var close = screen.Put("closeButton", Place.UpperRight(Screens.Margin, 30, 78, 78))
            .AsButton(Tone.Red, icon: SignIcons.Close).Button;
        var skip = AddContinue(side, "skipButton");
        skip.Clicked += close.Click;
        screen.Add(new LevelRewardsHyperCasualSkillsView
        {
            CloseButton = close,
            ContinueButton = AddContinue(side, "continueButton"),
            WatchAdButton = watch,
            WatchAdProcessingButton = processing,
            ContentParent = cards.Transform,
            MissionRewardRoot = first.Panel,
            MissionReward = first.Amount,
            SecondMissionRewardRoot = second.Panel,
            SecondMissionReward = second.Amount,
            Arrow = arrow,
            BonusCashRoot = bonus,
            SkillRenderTextures = [NewFilm(), NewFilm()],
            WithSkills = [newSkills, cards, skip.Object],
            WithoutSkills = [payday, heap],
        });
    }

    private static PictureTarget NewFilm() => new((int)(CardWidth * FilmScale), (int)(FilmHeight * FilmScale));

    /// <summary>Stands where the cards would, when the hero has nothing left to learn.</summary>
    private static SceneObject AddHeap(SceneObject row)
    {
        var heap = row.PutGroup("heap", Place.Center(HeapSize, HeapSize)).Popping(0.04f, from: 0.8f)
            .AsCard(Inks.Violet, Inks.Coral, 1.5f);
        heap.AddImage("coins", Place.Center(480, 480), ThingIcons.Pile(5, 4, 3, 2, 1));
        return heap;
    }

    private static (SceneObject Panel, RunningCounter Amount) AddEarnings(SceneObject side, string name)
    {
        var panel = side.PutGroup(name, Place.Center(SideWidth, 210)).Popping(0.12f).Showing(PanelSprites.Plate(Inks.Paper, 5));
        panel.AddWord("caption", Place.Upper(24, 510, 42), "", Letters.Large, Inks.OnPaper).Saying(RewardTexts.LevelReward);
        return (panel, panel.Put("amount", Place.Lower(27, 540, 102)).AsIconAndWord(ThingIcons.Coin, Inks.Ink).Word.Running("+{0}"));
    }

    private static (SceneObject Arrow, Button Watch, ProcessingButtonView Processing) AddBonus(SceneObject bonus)
    {
        var panel = bonus.Put("panel", Place.Fill(0, 0, 0, 54)).Showing(PanelSprites.Plate(Inks.Night, 7));
        panel.AddText("question", Place.Upper(27, 510, 48), "", 33, Color.White).Saying(RewardTexts.ShortOfCoins);
        panel.Put("factor", Place.Upper(87, 360, 81)).AsIconAndWord(ThingIcons.Coin, Inks.Sun).Word.Text =
            $"x{LevelRewardsHyperCasualSkillsVewMediator.CashMultiplier}";
        var arrow = panel.AddImage("arrow", Place.Upper(177, 27, 24), Marks.Arrow).Object;
        var (watch, processing) = bonus.Put("watchButton", Place.Lower(0, 390, 108))
            .AsProcessingButton(Tone.CallToAction, RewardTexts.Watch, 48);
        return (arrow, watch.Button, processing);
    }

    private static Button AddContinue(SceneObject side, string name) => side.PutGroup(name, Place.Center(324, 99)).Popping(0.24f)
        .AsButton(Tone.Purple, "", fontSize: 39).Saying(RewardTexts.Continue).Button;

    /// <summary>Below the film come the name, what the skill does, what to press for it, and the price on the lower edge.</summary>
    private static void BuildCard(SceneObject root)
    {
        const float filmHeight = FilmHeight + 96, aboutHeight = 300;
        var card = root.Put(Place.Center(CardWidth, filmHeight + aboutHeight)).PutGroup("card", Place.Fill()).Popping(0.04f, from: 0.8f);
        var paper = card.Put("paper", Place.Lower(24, CardWidth - 24, aboutHeight + 24)).Showing(PanelSprites.Plate(Inks.Sand, 3));
        var (film, icon, name) = card.Put("skill", Place.Upper(0, CardWidth, filmHeight)).AsSkillCard();
        name.Object.Require<Label>().InCapitals();
        paper.AddSkillAbout(Place.Fill(18, 55, 18, 150), name, Letters.Normal, Align.Center);
        var buttons = paper.AddSkillButtons(Place.Lower(84, CardWidth - 60, 66));
        var unlock = card.Put("unlockButton", Place.Lower(-36, 330, 102)).AsPriceButton();
        var learned = card.PutGroup("learned", Place.Lower(-12, 270, 66)).Popping(from: 1.7f).Sounding(Sfx.UiPurchase);
        learned.AsTag("", Inks.Plum, Color.White).Saying(MenuTexts.Learned);
        learned.AddImage("check", Place.UpperRight(-30, -27, 66, 66), SignIcons.Check, Inks.Green);
        learned.SetActive(false);
        root.Add(new LevelRewardsHyperCasualSkillView
        {
            SkillIconView = icon,
            Name = name,
            Film = film,
            CombosParent = buttons,
            UnlockButton = unlock.Button,
            PriceTag = unlock.AsPriceTag(unlock.Label!),
            PurchaseRoot = unlock.Button.Object,
            PurchasedRoot = learned,
        });
    }
}
