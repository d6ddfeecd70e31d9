using Arena.Engine.Interface.Clips;

namespace Arena.Content.Interface.Windows.Rewards;

/// <summary>The wheel between the plain sum and the multiplied one. The multiplied choice is the larger.</summary>
public static class RouletteScreen
{
    /// <summary>Seconds for one turn of the arrow: a sector lasts long enough to be aimed at, and short enough to be missed.</summary>
    private const float TurnDuration = 1.76f;

    public static readonly Template Template = new("RouletteScreen", Build);

    private static readonly InterfaceClip FullShow = Show("full show", stagger: 0.12f);
    private static readonly InterfaceClip ShortShow = Show("short show", stagger: 0.03f);
    private static readonly InterfaceClip Turn = CreateTurn();

    private static void Build(SceneObject screen)
    {
        screen.Put(Place.Fill()).AddPage(PageSprites.VioletRays);
        screen.PutGroup("header", Place.Center(960, 126, 0, 441)).AddTitle(Place.Fill(), RewardTexts.LevelClear);
        var wheel = AddWheel(screen.PutGroup("wheel", Place.Center(610, 610, 0, 12)));
        var plain = AddSum(screen.PutGroup("plain", Place.Center(480, 180, -621, 36)), RewardTexts.LevelReward, Inks.OnViolet, 90);
        var bonus = AddSum(screen.PutGroup("bonus", Place.Center(560, 180, 630, 36)), RewardTexts.WithBonus, Inks.Sun, 117);
        (bonus.Color, bonus.Style, bonus.HasEqualDigits) = (Inks.Lemon, Letters.Fiery, true);

        var buttons = screen.PutGroup("buttons", Place.Center(960, 126, 0, -423));
        var take = buttons.Put("takeButton", Place.Left(0, 400, 102)).AsButton(Tone.Purple, "", fontSize: 39).Saying(RewardTexts.TakePlain);
        var multiply = buttons.Put("multiplyButton", Place.Right(9, 480, 126));
        var (watch, processing) = multiply.AsProcessingButton(Tone.CallToAction, RewardTexts.Multiply, 48);
        watch.Sounding(Sfx.UiWheelStop);
        var multiplier = multiply.Put("multiplier", Place.Right(-105, 156, 156, 21)).AsDiscount("");
        multiplier.FontSize = 66;
        screen.Add(new LevelRewardsHyperCasualRouletteView
        {
            BaseRewardLabel = plain,
            MultipliedRewardLabel = bonus,
            RewardMultiplierLabel = multiplier,
            GetBaseRewardButton = take.Button,
            GetMultipliedRewardButton = watch.Button,
            WatchAdProcessingButton = processing,
            ArrowView = wheel.Add<LevelRewardsHyperCasualRouletteArrowView>(),
            ArrowAnimation = wheel.Add<ClipPlayer>().Add(Turn),
            Animation = screen.Add<ClipPlayer>(),
            FullShowAnimation = FullShow,
            RouletteShowAnimation = ShortShow,
        });
    }

    private static SceneObject AddWheel(SceneObject wheel)
    {
        wheel.Showing(WheelSprites.Wheel).Add(new ClipSounds(Sfx.UiWheelTick));
        wheel.AddImage("light", Place.Fill(), WheelSprites.Light);
        for (var i = 0; i < WheelSprites.Multipliers.Length; i++)
        {
            var place = WheelSprites.Towards(i) * 216;
            wheel.AddWord($"sector{i}", Place.Center(120, 72, place.X, -place.Y), $"{WheelSprites.Multipliers[i]}x",
                54, Color.White, Letters.Inked);
        }

        wheel.AddImage("arrow", Place.Center(70, 156) with { Pivot = Align.Lower }, WheelSprites.Arrow);
        wheel.Put("hub", Place.Center(102, 102)).Showing(PanelSprites.Badge(Inks.Paper)).AddImage("coin", Place.Fill(12), ThingIcons.Coin);
        return wheel;
    }

    private static Label AddSum(SceneObject sum, string caption, Color captionColor, float height)
    {
        var width = sum.Rectangle().Width;
        sum.AddWord("caption", Place.Upper(0, width, 36), "", Letters.Large, captionColor).Saying(caption);
        return sum.Put("amount", Place.Center(width, height, 0, -24)).AsIconAndWord(ThingIcons.Coin, Color.White, Letters.Inked).Word;
    }

    private static InterfaceClip Show(string name, float stagger)
    {
        var length = stagger * 3 + 0.3f;
        return new InterfaceClip(name, length)
            .Pop("header", 0, from: 1.7f).Pop("wheel", stagger).Pop("plain", stagger * 2).Pop("bonus", stagger * 2.5f)
            .Pop("buttons", stagger * 3, from: 0.85f)
            .Call(length, nameof(LevelRewardsHyperCasualRouletteView.AnimationFinished));
    }

    /// <summary>Starts in the middle of the first sector.</summary>
    private static InterfaceClip CreateTurn()
    {
        const string enter = nameof(LevelRewardsHyperCasualRouletteArrowView.OnMultiplierChange);
        var sectors = WheelSprites.Multipliers;
        var turn = new InterfaceClip(LevelRewardsHyperCasualRouletteView.ArrowClipName, TurnDuration) { Loops = true }
            .Turn("arrow", Curve.Linear((0, 0), (TurnDuration, -360)))
            .Call(0, enter, sectors[0]);
        var light = new List<(float, float)>();
        for (var i = 1; i <= sectors.Length; i++)
        {
            var time = (i - 0.5f) / sectors.Length * TurnDuration;
            turn.Call(time, enter, sectors[i % sectors.Length]).Call(time, nameof(ClipSounds.PlaySound));
            light.AddRange((time - 1e-4f, (1 - i) * WheelSprites.SectorDegrees), (time, -i * WheelSprites.SectorDegrees));
        }

        return turn.Turn("light", Curve.Linear([.. light]));
    }
}
