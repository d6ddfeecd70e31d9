/*
 * Builds the screen that shows progress towards the next hero, and the clips that drive it. Show
 * makes the part that both main clips share: the groups pop in, then two fills start, each with a
 * sound. Open ends by reporting that it has finished, while Hire changes the material and brings
 * in the button. Build creates the objects that the clips address by name and hands the clips to
 * the view, whose methods the clips call at fixed times.
 */
using Arena.Engine.Interface.Clips;
using View = Arena.Game.UI.Windows.HeroUnlock.LevelRewardsHyperCasualHeroUnlockView;

namespace Arena.Content.Interface.Windows.Rewards;

/// <summary>The next hero before a burst: a dark silhouette that fills with colour from below.</summary>
public static class HeroUnlockScreen
{
    /// <summary>
    /// The times build on each other: the first fill runs from 0.45 to 1.0, the second from 1.2 to
    /// 1.75, and Filled is 1.8. The view gets the same FillDuration, so a longer fill moves all
    /// that follows and the fills do not overlap.
    /// </summary>
    private const float FillDuration = 0.55f;
    private const float FirstFill = 0.45f;
    private const float SecondFill = FirstFill + FillDuration + 0.2f;
    private const float Filled = SecondFill + FillDuration + 0.05f;
    /// <summary>
    /// These are positions in the list given to ClipSounds in Build, so the order there must match.
    /// </summary>
    private const int FillSound = 0, UnlockSound = 1;

    public static readonly Template Template = new("HeroUnlockScreen", Build);

    /// <summary>
    /// The extra 0.9 leaves the full picture standing from 1.8 to 2.7 before the view is told.
    /// </summary>
    private static readonly InterfaceClip Open = Show("open", Filled + 0.9f).Call(Filled + 0.9f, nameof(View.AnimationFinished));

    /// <summary>It never closes the screen: the player has to press the button.</summary>
    private static readonly InterfaceClip Hire = Show("hire", Filled)
        .Call(Filled, nameof(View.ChangeMaterial))
        .Call(Filled, nameof(View.PlayHireButtonAnimation))
        .Call(Filled, nameof(ClipSounds.PlaySound), UnlockSound);

    /// <summary>
    /// The player sits on the "hire" object and the clip works on its child "entrance", which it
    /// switches on within the first 0.01 seconds and pops in. The player is thus not on the object
    /// that it switches.
    /// </summary>
    private static readonly InterfaceClip HireButtonEntrance = new InterfaceClip("hire button", 0.3f)
        .Activity("entrance", Curve.Linear((0, 0), (0.01f, 1))).Pop("entrance", 0);

    /// <summary>
    /// Three stars are painted from the outside in, at 1, 0.825 and 0.655 of the half size, so each
    /// leaves a rim of the one before. The dots are cut to the innermost.
    /// </summary>
    private static readonly Sprite Burst = new("hero burst", new(1056, 966), (painter, size) =>
    {
        var middle = size / 2;
        painter.Body(Outline.Burst(middle, middle, 24, 0.12f, 5, 0.45f), Inks.Violet, 9, 3, 3, hasShadow: false);
        painter.Fill(Outline.Burst(middle, middle * 0.825f, 24, 0.13f, 6, 0.45f).Rounded(3), Inks.Coral);
        var core = Outline.Burst(middle, middle * 0.655f, 24, 0.14f, 7, 0.45f).Rounded(3);
        painter.Fill(core, Inks.Sun);
        painter.Within(core, () =>
            painter.Halftone(size * 0.15f, size * 0.85f, Color.FromHex(0xFFE98F), 21, new(0, size.Y * 0.17f),
                new(0, size.Y * 0.67f), small: 0));
    })
    { Margin = 48 };

    /// <summary>
    /// The names "burst", "hero", "header", "progress" and "premium" are the ones Show animates, so
    /// renaming one here means renaming it there.
    /// </summary>
    private static void Build(SceneObject screen)
    {
        screen.Put(Place.Fill()).AddPage(PageSprites.NightRays);
        // PlaySound is called by the clips, so this component belongs on the same object as the
        // view and the ClipPlayer.
        screen.Add(new ClipSounds(Sfx.PowerCoin, Sfx.UiUnlock));
        screen.AddImage("burst", Place.Center(1056, 966, 0, 15), Burst);
        // The glow is added before the image so that it lies behind it. Neither has a sprite until
        // the view, which receives both, is given a hero.
        var hero = screen.PutGroup("hero", Place.Center(736, 920, 0, -24));
        var glow = hero.AddImage("glow", Place.Fill(), null);
        var image = hero.AddImage("image", Place.Fill(), null);

        var header = screen.PutGroup("header", Place.Center(450, 240, -684, 375));
        header.AddWord("next", Place.Upper(0, 450, 84), "", 66, Color.White, Letters.Inked, Align.Left)
            .Saying(RewardTexts.NextHero).Leaning(3);
        var name = header.AddWord("hero", Place.Lower(0, 450, 162), "", 135, Inks.Lemon, Letters.Fiery, Align.Left)
            .InCapitals().Saying("").Leaning(3);
        // The view is not given this label; HeroName holds its phrase instead.
        name.Object.Add(new HeroName(name.Phrase(), isNextToHire: true));

        var progress = screen.PutGroup("progress", Place.Center(390, 330, 732, 30));
        var percent = progress.AddWord("percent", Place.Upper(0, 390, 180), "", Letters.HeroWord, Color.White, Letters.Cool).Leaning(3);
        // Digits of equal width keep the number from jumping sideways as it counts up.
        percent.HasEqualDigits = true;
        progress.AddImage("part", Place.UpperLeft(18, 204, 72, 72), ThingIcons.Shard);
        progress.AddText("hint", Place.UpperLeft(102, 186, 276, 108), "", 27, Color.White, Align.Left)
            .Saying(RewardTexts.PartsHint).Wraps = true;
        var premium = screen.PutGroup("premium", Place.Center(345, 57, 732, -153));
        premium.AddWord("label", Place.Fill(), "", Letters.Head, Inks.Lemon, Letters.Inked).Saying(RewardTexts.PremiumBonus);

        var hire = screen.Put("hire", Place.Center(480, 129, 0, -423));
        screen.Add(new View
        {
            HeroImage = image,
            HeroGlowImage = glow,
            Shine = image.Object.Add<Shine>(shine => shine.IsEnabled = false),
            HireButton = hire.PutGroup("entrance", Place.Fill()).Put("hireButton", Place.Fill())
                .AsButton(Tone.CallToAction, "", fontSize: 66).Saying(RewardTexts.Hire).Favoured().Sounding(Sfx.PowerFull).Button,
            HireButtonAnimation = hire.Add<ClipPlayer>().Add(HireButtonEntrance),
            UnlockProgress = percent,
            Animation = screen.Add<ClipPlayer>(),
            HirePremiumAnimation = Hire,
            OpenPremiumAnimation = Open,
            ShinyMaterial = new(),
            ProgressMaterial = new(),
            UnlockProgressDuration = FillDuration,
            PremiumSubscriptionLabel = premium,
        });
    }

    /// <summary>The first fill adds the premium's share of the level's parts, the second one the rest.</summary>
    private static InterfaceClip Show(string name, float length) => new InterfaceClip(name, length)
        .Pop("burst", 0).Pop("hero", 0.06f, from: 0.8f).Pop("header", 0.1f, from: 1.5f).Pop("progress", 0.16f)
        .Pop("premium", FirstFill, from: 1.7f)
        .Call(FirstFill, nameof(View.UpdateUnlockProgress)).Call(FirstFill, nameof(ClipSounds.PlaySound), FillSound)
        .Call(SecondFill, nameof(View.GetBonus)).Call(SecondFill, nameof(ClipSounds.PlaySound), FillSound);
}
