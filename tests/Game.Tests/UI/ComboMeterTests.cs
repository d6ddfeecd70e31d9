/*
 * Tests the meter that counts hits in a row, praises a long combo and fades out. The constructor
 * builds a small interface with short settings; the tests report hits, let seconds pass and read
 * the three labels joined by Shown. A combo ends when no hit comes for some seconds, when the
 * level is complete or, if enabled, when the player is hit. Hits that arrive during the praise
 * count for the next combo.
 */
using Arena.Engine.Interface;
using Arena.Engine.Storage;
using Arena.Game.Foundation.Localization;

namespace Arena.Game.Tests.UI;

public class ComboMeterTests
{
    private readonly World _world = new();
    private readonly ComboMeterView _meter;

    public ComboMeterTests()
    {
        var root = InterfaceCanvas.Create(_world).Object.Put("meter", Place.Fill());
        // The object stays inactive until the fields are filled and the container has injected the
        // language controller, so the meter doesn't start without them.
        root.SetActive(false);
        _meter = new ComboMeterView
        {
            Settings = new()
            {
                Qualities = [new(5, "GOOD"), new(10, "GREAT")],
                ValueColors = [new(5, Color.Black)],
                CompleteDuration = 1,
                CompleteCurve = Curve.Linear((0, 0), (1, 1)),
            },
            HitCountText = root.Put("count", Place.Fill()).Add<Label>(),
            HitsText = root.Put("hits", Place.Fill()).Add<Label>(),
            QualityText = root.Put("quality", Place.Fill()).Add<Label>(),
            CanvasGroup = root.Add<CanvasGroup>(),
            Root = root.Transform,
        };
        root.Add(_meter);
        var container = new Container();
        container.Instance(
            new LanguageController(new MemoryStore(), new() { Databases = [], LangFonts = new() }, new(LanguageCode.English)));
        container.Inject(_meter);
        root.SetActive(true);
    }

    /// <summary>
    /// Trim removes the blanks that empty labels leave, so a cleared meter gives an empty string.
    /// </summary>
    private string Shown => $"{_meter.HitCountText.Text} {_meter.HitsText.Text} {_meter.QualityText.Text}".Trim();

    /// <summary>
    /// The border itself is not enough: 5 hits earn nothing, 6 earn GOOD.
    /// </summary>
    [Theory]
    [InlineData(5, "")]
    [InlineData(6, "GOOD")]
    [InlineData(11, "GREAT")]
    public void Praise_is_earned_by_more_hits(int hits, string expected) => Assert.Equal(expected, _meter.Settings.GetQuality(hits));

    [Fact]
    public void ACombo_RunsOutAndIsPraised_AndTheNextOneIsCountedMeanwhile()
    {
        Hit(1);
        Assert.Equal("1 Hit", Shown);
        Hit(5);
        // Two seconds are too short to end the combo; after 4.5 it has run out and is praised.
        Step(2);
        Assert.Equal("6 Hits", Shown);
        Step(2.5f);
        Assert.Equal("6 Hits GOOD", Shown);
        // These hits are kept back until the praise is over and then appear as "2 Hits". Two are
        // too few for praise, so that combo later vanishes without any.
        Hit(2);
        Assert.Equal("6 Hits GOOD", Shown);
        Step(3);
        Assert.Equal("2 Hits", Shown);
        Step(8);
        Assert.Equal("", Shown);
    }

    /// <summary>Also the one that begins in the last moment of the praise.</summary>
    [Fact]
    public void Praise_fades_out_and_the_next_combo_can_be_seen()
    {
        Hit(7);
        // Ends the combo at once, so the praise starts here and is fading 2.95 seconds later.
        _meter.OnLevelComplete();
        Step(2.95f);
        Assert.InRange(_meter.CanvasGroup.Alpha, 0.1f, 0.9f);

        Step(1);
        Hit(7);
        // This combo has to run out by itself, which takes about 4 seconds more than above, and so
        // the same point of the fade is reached.
        Step(6.95f);
        Assert.InRange(_meter.CanvasGroup.Alpha, 0.1f, 0.9f);
        // The hit falls into the fade, which must not leave the new combo half transparent.
        Hit(1);
        Step(0.5f);
        Assert.Equal(("1 Hit", 1), (Shown, _meter.CanvasGroup.Alpha));
    }

    [Fact]
    public void A_meter_that_was_hidden_in_the_middle_starts_anew()
    {
        Hit(7);
        _meter.OnLevelComplete();
        Step(0.3f);
        // CompleteCurve rises evenly over one second, so the opacity is near 0.3 after 18 frames.
        Assert.InRange(_meter.CanvasGroup.Alpha, 0.2f, 0.5f);

        // Hiding cuts the praise off, so scale, opacity and texts have to be reset or the old
        // state would come back with the meter.
        _meter.Object.SetActive(false);
        _meter.Object.SetActive(true);
        Assert.Equal((Vector3.One, 1, ""), (_meter.Root.LocalScale, _meter.CanvasGroup.Alpha, Shown));
        Hit(1);
        Assert.Equal("1 Hit", Shown);
    }

    [Theory]
    [InlineData(true, "")]
    [InlineData(false, "3 Hits")]
    public void Whoever_is_hit_loses_his_combo(bool isBreaking, string expected)
    {
        _meter.Settings.IsComboBreakingEnabled = isBreaking;
        Hit(3);
        _meter.OnPlayerDamageReceived();
        Assert.Equal(expected, Shown);
    }

    private void Hit(int times)
    {
        for (var i = 0; i < times; i++) _meter.OnEnemyHit();
    }

    /// <summary>
    /// Sixty frames make a second. Rounding matters because a product such as 2.95 * 60 may fall
    /// just short of 177, and the cast alone would lose a frame.
    /// </summary>
    private void Step(float seconds) => _world.Loop.StepFrames((int)MathF.Round(seconds * 60));
}
