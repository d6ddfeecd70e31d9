using Arena.Engine.Interface.Clips;
using Arena.Engine.Interface.Pointer;
using Arena.Game.Foundation.Localization;
using Arena.Game.Tutorial;

namespace Arena.Content.Interface.Windows;

/// <summary>The selected skill on a sheet of paper. Its action rides on the lower edge.</summary>
public static class SkillDetailsPanel
{
    public const float Width = 516;

    private static readonly Place Action = Place.Lower(-54, 426, 114);

    private static readonly Curve Swelling = Curve.Smooth((0, 1), (0.1f, 1.3f), (0.4f, 1));

    private static readonly InterfaceClip LevelUp = new InterfaceClip("level up", 0.45f)
        .Scale("learned", Swelling).Scale("icon", Swelling)
        .Alpha("flash", Curve.Linear((0, 0.85f), (0.4f, 0)));

    public static SkillDetailsView AddTo(SceneObject parent)
    {
        var holder = parent.Put("details", Place.Fill());
        var panel = holder.Put("panel", Place.UpperRight(Screens.Margin, 156, Width, 804)).Entering(Align.Right);
        panel.Showing(PanelSprites.Plate(Inks.Paper, 6)).Add<PointerBlocker>();
        panel.Add(new TutorialTargetObjectView { TargetObjectTag = TutorialTargetObjectTag.SkillDetailsView, NotifyOnEnable = true });

        var nameLabel = panel.AddWord("name", Place.UpperLeft(132, 21, 306, 96), "", 34, Inks.Ink, alignment: Align.Left).InCapitals();
        nameLabel.Wraps = true;
        var name = nameLabel.Object.Add<LocalizedTextMeshController>();
        var film = panel.Put("preview", Place.Upper(270, Width - 54, 333)).AsFilm();
        var scrollHint = AddAbout(panel, name);

        // The button and the lock lie over this one.
        var learned = panel.Put("learned", Place.Lower(-36, 330, 72));
        var (tick, word) = learned.Showing(PanelSprites.Strip(Inks.Plum)).Put("content", Place.Fill(12))
            .AsIconAndWord(SignIcons.Check, Color.White);
        tick.Color = Inks.Green;
        word.Saying(MenuTexts.Learned);
        var locked = panel.Put("locked", Place.Lower(-45, 426, 90)).Showing(PanelSprites.Strip(Tone.Dim.Second));
        locked.AddImage("lock", Place.Left(21, 54, 54), ThingIcons.Lock);
        locked.AddText("why", Place.Fill(87, 6, 21, 6), "", Letters.Normal, Color.White).Saying(MenuTexts.LearnFirst).Wraps = true;
        var (unlock, price) = AddUnlockButton(panel.Put("unlockButton", Action));

        var view = holder.Add(new SkillDetailsView
        {
            Root = panel,
            SkillIconView = panel.Put("icon", Place.UpperLeft(24, 21, 93, 93).About(Align.Center)).AsSkillIcon(),
            ScrollHint = scrollHint,
            Name = name,
            Film = film,
            CombosParent = panel.AddSkillButtons(Place.Upper(630, Width - 36, 66)),
            LockedSkillView = locked,
            UnlockButton = unlock,
            PriceTag = price,
            BackButton = panel.Put("backButton", Place.UpperRight(-9, -21, 69, 66)).AsButton(Tone.Red, icon: SignIcons.Close).Button,
            LevelUpScreenAnimation = panel.Add<ClipPlayer>().Add(LevelUp),
        });
        panel.AddImage("flash", Place.Upper(270, Width - 54, 333), Sprite.Plain, Color.White.WithAlpha(0));
        panel.SetActive(false);
        return view;
    }

    /// <summary>A description that is too long for its place scrolls instead of shrinking. Returns the hint that says so.</summary>
    private static SceneObject AddAbout(SceneObject panel, LocalizedTextMeshController name)
    {
        const float width = Width - 54, height = 126;
        var window = panel.Put("aboutWindow", Place.Upper(123, width, height));
        var about = window.AddSkillAbout(Place.Upper(0, width, height), name, 30, Align.UpperLeft);
        about.ShrinksToFit = false;
        var scroll = window.Add(new ScrollArea { Content = about.Rectangle, IsHorizontal = false, IsVertical = true });
        var hint = panel.Put("scrollHint", Place.UpperRight(39, 250, 144, 42));
        var more = hint.Put("more", Place.Fill());
        more.AsButton(Tone.Purple, "", Marks.Arrow, fontSize: 22).Saying(MenuTexts.ReadOn)
            .Button.Clicked += () => scroll.VerticalPosition = 0;
        hint.Add(new ScrollHint(scroll, about, more));
        return hint;
    }

    private static (Button Button, PriceTag Price) AddUnlockButton(SceneObject owner)
    {
        var parts = owner.AsButton(Tone.Green);
        owner.AsTutorialTarget(TutorialTargetObjectTag.SkillLevelUpButton);
        parts.Content.AddWord("learn", Place.Left(24, 186, 60), "", 42, Color.White, Letters.Inked).Saying(MenuTexts.Learn);
        var price = parts.Content.Put("price", Place.Right(15, 198, 57)).AsIconAndWord(ThingIcons.Coin, Color.White, Letters.Inked).Word;
        return (parts.Button, parts.AsPriceTag(price));
    }
}
