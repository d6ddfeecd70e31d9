namespace Arena.Content.Interface.Windows;

/// <summary>Counts the hits of a combo at the right edge, and praises it in the end.</summary>
public static class ComboMeter
{
    public static readonly Template Template = new("ComboMeterPopup", Build);

    private static ComboMeterSettings Settings { get; } = new()
    {
        AssetName = "combo meter",
        DelayBeforeCompleteState = 4,

        // New hits don't show meanwhile.
        CompleteStateDuration = 0.6f,
        ValueColors = [new(0, Inks.Lemon), new(14, Color.FromHex(0xFFC24A)), new(29, Color.FromHex(0xFF9DC4))],
        CountLabelSettings = new(90, 132, 2.5f),
        HitsLabelSettings = new(39, 39, 0),
        QualityLabelSettings = new(51, 66, 0.8f),
        Qualities =
        [
            new(4, InterfaceTexts.ComboNice), new(9, InterfaceTexts.ComboGreat), new(17, InterfaceTexts.ComboSuperb),
            new(29, InterfaceTexts.ComboUnreal),
        ],
        IncreaseCurve = Curve.Smooth((0, 1.35f), (0.6f, 0.97f), (1, 1)),
        IncreaseColorCurve = Curve.Linear((0, 1), (0.6f, 0)),
        IncreaseDuration = 0.16f,
        DecreaseCurve = Curve.Linear((0, 1), (1, 0.72f)),
        DecreaseDuration = 0.8f,
        BlinksCount = 4,
        BlinkStrength = 5,
        CompleteCurve = Curve.Smooth((0, 0.7f), (0.6f, 1.08f), (1, 1)),
        CompleteDuration = 0.25f,
    };

    private static void Build(SceneObject popup)
    {
        var meter = popup.Put(Place.Fill()).Put("meter", Place.UpperRight(36, 150, 420, 240));
        var root = meter.Put("root", Place.Fill());
        var view = new ComboMeterView
        {
            Settings = Settings,
            Root = root.Transform,
            CanvasGroup = root.Add<CanvasGroup>(),
            HitCountText = root.AddWord("hitCountText", Place.UpperRight(162, 0, 258, 150), "", 126, Inks.Lemon, Letters.Fiery, Align.Right)
                .Leaning(5),
            HitsText = root.AddWord("hitsText", Place.UpperRight(-9, 78, 162, 60), "", 39, Color.White, Letters.Inked, Align.Left)
                .InCapitals(),
            QualityText = root.AddWord("qualityText", Place.UpperRight(-9, 147, 390, 78), "", 54, Color.White, Letters.Struck).Leaning(5),
        };
        meter.Add(view);
        popup.Add(new ComboMeterPopupView { ComboMeterView = view });
    }
}
