using Arena.Engine.Interface.Clips;
using Arena.Engine.Interface.Layout;
using Arena.Game.Services;
using Arena.Game.Tutorial;
using Arena.Game.UI.Views.Badges;

namespace Arena.Content.Interface.Windows.Lobby;

/// <summary>The lobby: the hero stands in the middle, so the buttons keep to the edges.</summary>
public static class MainScreen
{
    private const float CardWidth = 264;

    public static readonly Template Template = new("MainScreen", Build);

    private static readonly InterfaceClip Wiggle = new InterfaceClip("wiggle", 2.2f) { Loops = true }
        .Turn("", Curve.Smooth((0, 0), (0.1f, 14), (0.22f, -12), (0.34f, 8), (0.46f, 0)));

    private static readonly Sprite OfferPicture = PanelSprites.Pane(
        Inks.Violet, Inks.Coral, 4, rays: 0.25f, pictureName: "starter pack",
        picture: (painter, size) => painter.DrawPhoto(new(-size.X * 0.08f, size.Y * 0.06f), new(size.X * 1.1f))) with
    { Photo = FigurePhotos.Striking(LynxCostume.Figure, Move.HighKick) };

    private static void Build(SceneObject screen)
    {
        screen.Put(Place.Fill())
            .Add(new TutorialTargetObjectView { TargetObjectTag = TutorialTargetObjectTag.MainScreen, NotifyOnEnable = true });
        var left = screen.Put("left", Place.Left(48, 300, 387, -30)).Entering(Align.Left, 1);
        var right = screen.Put("right", Place.UpperRight(54, 225, CardWidth, 600)).Entering(Align.Right, 2);
        right.Add<ColumnGroup>(column => column.Spacing = 84);
        var name = screen.Put("hero", Place.LowerLeft(48, 42, 540, 132)).Entering(Align.Left, 3)
            .AddWord("name", Place.Fill(), "", 108, Inks.Paper, Letters.Printed, Align.Left).InCapitals().Leaning(3).Saying("");
        name.Object.Add(new HeroName(name.Phrase(), isNextToHire: false));
        var skills = AddSkillsButton(left.Put("skillsBtn", Place.Upper(0, 300, 105)));
        screen.Add(new MainScreenView
        {
            SkillsBtn = skills,
            SingleCharacterPanels = [skills.Object],
            CashShopBtn = left.Put("cashShopBtn", Place.Upper(141, 300, 105))
                .AsButton(Tone.Green, "", ThingIcons.Shop, 40).Saying(LobbyTexts.Shop).Button,
            DailyRewardBtn = left.Put("dailyRewardBtn", Place.Upper(282, 300, 105))
                .AsButton(Tone.Purple, "", ThingIcons.Cup, 40).Saying(LobbyTexts.Rewards).Button,
            SettingsBtn = screen.Put("settingsBtn", Place.UpperRight(Screens.Margin, 30, 78, 78)).Entering(Align.Upper)
                .AsButton(Tone.Purple, icon: SignIcons.Gear).Button,
            PlayCampaignBtn = screen.Put("playCampaignBtn", Place.Lower(39, 480, 129)).Entering(Align.Lower)
                .AsButton(Tone.CallToAction, "", MoveIcons.Fist, 69).Saying(LobbyTexts.Fight).Button,
            MainScreenOfferView = AddOffer(right.Put("offer", Place.Center(CardWidth, 225))),
            SubscriptionRewardBtn = AddGift(right.Put("gift", Place.Center(CardWidth, 180))),
        });
    }

    private static Button AddSkillsButton(SceneObject owner)
    {
        var button = owner.AsButton(Tone.Blue, "", ThingIcons.SkillTree, 40).Saying(LobbyTexts.Skills).Button;
        owner.AsTutorialTarget(TutorialTargetObjectTag.HeroesButton);
        AddBadge(owner, VisualNotificationsList.AvailableCharacterSkillsUpgrades, VisualNotificationStyle.Count);
        return button;
    }

    private static MainScreenOfferView AddOffer(SceneObject offer)
    {
        var card = offer.Put("card", Place.Fill()).Showing(OfferPicture);
        card.AddImage("coins", Place.UpperRight(-33, 27, 96, 96), ThingIcons.Pile(2, 1)).Object.Leaning(-8);
        AddCaption(card, LobbyTexts.StarterPack);
        var timer = card.Put("timer", Place.Lower(-21, 189, 42)).AsCountdown();
        return offer.Add(new MainScreenOfferView { TimerLabel = timer, OpenOfferButton = offer.AsPressable(card) });
    }

    /// <summary>The picture dims over a dark card, so that the arena does not show through the words.</summary>
    private static MainScreenSubscriptionRewardView AddGift(SceneObject gift)
    {
        var card = gift.Put("card", Place.Fill()).AsCard(Inks.Night, Inks.Night);
        var picture = card.PutGroup("picture", Place.Fill());
        picture.Put("card", Place.Fill()).AsCard(Inks.Teal, Inks.Mint);
        picture.AddImage("icon", Place.Center(126, 126, 0, 3), ThingIcons.Gift);
        AddCaption(card, LobbyTexts.ClubGift);
        var timer = card.Put("timer", Place.Lower(-21, 189, 42));
        var button = gift.AsPressable(card);
        var collect = gift.Put("collect", Place.Lower(-33, 180, 60));
        collect.AsButton(Tone.Green, "", fontSize: 28).Saying(LobbyTexts.Take).Button.Clicked += button.Click;
        AddBadge(gift, VisualNotificationsList.SubscriptionDailyRewardUpdate, VisualNotificationStyle.Info);
        return gift.Add(new MainScreenSubscriptionRewardView
        {
            Timer = timer.AsCountdown(),
            Button = button,
            CanvasGroup = picture.Require<CanvasGroup>(),
            CollectRoot = collect,
            TimerRoot = timer,
        });
    }

    private static void AddCaption(SceneObject card, string phrase) =>
        card.Put("caption", Place.UpperLeft(-12, -24, 222, 42)).AsCaption(phrase);

    private static void AddBadge(SceneObject owner, string counter, VisualNotificationStyle style)
    {
        var badge = owner.Put("badge", Place.UpperRight(-18, -21, 48, 48).About(Align.Center));
        badge.Add(new AnimatedVisualNotificationView
        {
            Selectors = [counter],
            Style = style,
            CountLabel = badge.AsBadge("", Inks.Coral),
            InfoIcon = badge.AddWord("info", Place.Fill(), "!", 33, Color.White).Object,
            Animation = badge.Add<ClipPlayer>().Add(Wiggle),
        });
    }
}
