using Arena.Engine.Interface.Layout;
using Arena.Game.Tutorial;

namespace Arena.Content.Interface.Windows;

/// <summary>The hero on the left, his tree and the strip of heroes in the middle, the selected skill on paper on the right.</summary>
public static class SkillsScreen
{
    private const float StandWidth = 390;

    /// <summary>The middle column, between the stand and the details, in a window of 16:9.</summary>
    private const float MiddleWidth = 912;
    private const float MiddleShift = -63;

    private const float TreeHeight = 640;
    private const float TreeShift = 50;

    public static readonly Template Template = new("SkillsScreen", Build);

    /// <summary>As wide as the window, and in the middle of one that is higher than usual.</summary>
    private static readonly Place Sheet = new(new(0, 0.5f), new(1, 0.5f), Align.Center, default, new(0, 1080));

    private static void Build(SceneObject screen)
    {
        screen.Put(Place.Fill()).AddPage(PageSprites.Violet);
        var back = screen.AddScreenHeader(MenuTexts.Skills, nameWidth: 330);
        back.Object.AsTutorialTarget(TutorialTargetObjectTag.HeroesScreenBackButton);
        var sheet = screen.Put("sheet", Sheet);
        screen.Add(new SkillsScreenView
        {
            BackButton = back,
            CharacterView = AddStand(sheet.Put("preview", Place.UpperLeft(Screens.Margin, 150, StandWidth, 882))),
            CharacterSetView = AddStrip(sheet.Put("strip", Place.Lower(60, MiddleWidth, 144, MiddleShift))),
            SkillTreeView = AddTree(sheet.Put("tree", Place.Fill())),
        });
        screen.Add(new TutorialTargetObjectView { TargetObjectTag = TutorialTargetObjectTag.HeroesScreen, NotifyOnEnable = true });
    }

    private static PreviewCharacterView AddStand(SceneObject preview)
    {
        preview.Entering(Align.Left).Showing(SkillsSprites.Stand);
        var hero = preview.Put("hero", Place.Fill(10.5f)).Add<RawImage>();
        var padlock = preview.AddImage("lock", Place.Center(120, 120), ThingIcons.Lock).Object;
        var name = preview.AddWord("name", Place.Lower(6, StandWidth - 48, 84), "", 66, Inks.Paper, Letters.Printed, Align.Left);
        return preview.Add(new PreviewCharacterView
        {
            SkinImage = hero,
            CharacterPreviewRect = hero.Rectangle,
            NameLabel = name.InCapitals().Leaning(3),
            MakeAvailableEvent = () => ShowAs(isOwned: true),
            MakeDisabledEvent = () => ShowAs(isOwned: false),
        });

        void ShowAs(bool isOwned)
        {
            hero.Color = isOwned ? Color.White : Inks.Night;
            padlock.SetActive(!isOwned);
        }
    }

    private static CharacterSelectView AddStrip(SceneObject strip)
    {
        strip.Entering(Align.Lower, 2).Add(new RowGroup { Spacing = 30, Alignment = Align.Center });
        var locked = strip.Put("locked", Place.Center(HeroButton.Size, HeroButton.Size));
        locked.Showing(PanelSprites.Pane(Inks.Night, Inks.Plum, 2, 0.06f)).AddImage("lock", Place.Center(66, 66), ThingIcons.Lock);
        return strip.Add(new CharacterSelectView { Parent = strip.Transform, LockedCharacterSlotButton = locked });
    }

    /// <summary>The scroll area reaches on under the details panel.</summary>
    private static SkillTreeView AddTree(SceneObject tree)
    {
        const float underDetails = SkillDetailsPanel.Width + Screens.Margin;
        var middle = tree.Put("middle", Place.Center(MiddleWidth, TreeHeight, MiddleShift, TreeShift)).Entering(Align.Upper, 1);
        var scroll = middle.Put("scroll", Place.Fill(0, 0, -underDetails, 0));
        var root = scroll.Put("root", Place.Left(0, MiddleWidth, TreeHeight));
        var count = middle.AddWord("count", Place.Upper(-24, 600, 54), "", 39, Inks.OnViolet);
        return tree.Add(new SkillTreeView
        {
            Root = root.Rectangle(),
            LinksRoot = root.Put("links", Place.Fill()).Rectangle(),
            ScrollView = scroll.Add(new ScrollArea { Content = root.Rectangle() }),
            LeftScrollArrow = middle.AddImage("left", Place.Left(0, 48, 48), SignIcons.Next).Object.Leaning(180).Rectangle(),
            RightScrollArrow = middle.AddImage("right", Place.Right(0, 48, 48), SignIcons.Next).Rectangle,
            SkillsCountLabel = count,
            SkillsCountFormat = MenuTexts.SkillsCount,
            SkillDetails = SkillDetailsPanel.AddTo(tree),
            Layout = new()
            {
                InitialHorizontalOffset = 33, HorizontalOffset1 = 150, HorizontalOffset2 = 150,
                HorizontalOffset3 = 150, VerticalLimit = 390,
            },
            SkillLink = new("link", link => link.Put(Place.Fill()).Showing(SkillsSprites.Link)),
            LinkWidth = 22,
            LinkOffset = new(SkillNode.Size / 2, 0),
            RightBorderOffset = SkillNode.Size + 24 + underDetails,
        });
    }
}
