namespace Arena.Game.UI.Windows.ComboMeter;

public sealed class ComboMeterSettings : AuthoredAsset
{
    /// <summary>Damage to the player resets the combo.</summary>
    public bool IsComboBreakingEnabled { get; set; } = true;

    /// <summary>Seconds without a hit until the combo is over. The last of them show it running out.</summary>
    public float DelayBeforeCompleteState { get; set; } = 4;

    public float CompleteStateDuration { get; set; } = 2;

    /// <summary>By rising values.</summary>
    public List<ValueColor> ValueColors { get; set; } = [];

    public LabelSettings CountLabelSettings { get; set; } = new(30, 30, 0);
    public LabelSettings HitsLabelSettings { get; set; } = new(30, 30, 0);
    public LabelSettings QualityLabelSettings { get; set; } = new(30, 30, 0);

    /// <summary>By rising values.</summary>
    public List<Quality> Qualities { get; set; } = [];

    /// <summary>Size of the number after a hit.</summary>
    public Curve IncreaseCurve { get; set; } = Curve.Constant(1);

    /// <summary>How white the number is after a hit.</summary>
    public Curve IncreaseColorCurve { get; set; } = Curve.Constant(0);

    public float IncreaseDuration { get; set; } = 0.2f;
    public Curve DecreaseCurve { get; set; } = Curve.Constant(1);
    public float DecreaseDuration { get; set; } = 1;
    public float BlinksCount { get; set; } = 10;
    public float BlinkStrength { get; set; } = 0.5f;

    /// <summary>Size of everything while the word of praise appears.</summary>
    public Curve CompleteCurve { get; set; } = Curve.Constant(1);

    public float CompleteDuration { get; set; } = 0.3f;

    public float GetCountTextSize(int hits) => CountLabelSettings.SizeFor(hits);
    public float GetHitsTextSize(int hits) => HitsLabelSettings.SizeFor(hits);
    public float GetQualityTextSize(int hits) => QualityLabelSettings.SizeFor(hits);

    /// <summary>The word for a combo; empty for one that is not worth any.</summary>
    public string GetQuality(int hits) => Qualities.FindLast(quality => quality.Value < hits)?.Key ?? "";

    public Color GetTextColor(int hits) => ValueColors.FindLast(color => color.Value < hits)?.Color ?? Color.White;
}

/// <summary>Holds for combos of more hits than the value.</summary>
public sealed record ValueColor(int Value, Color Color);

/// <summary>Holds for combos of more hits than the value. The key is that of a phrase, or the word itself.</summary>
public sealed record Quality(int Value, string Key);

/// <summary>Size of letters, growing with every hit.</summary>
public sealed record LabelSettings(float MinSize, float MaxSize, float IncrementPerHit)
{
    public float SizeFor(int hits) => Math.Clamp(MinSize + IncrementPerHit * hits, MinSize, MaxSize);
}
