using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI.Windows.ComboMeter;

/// <summary>
/// Counts hits that follow each other quickly. When no more come the number runs out, and a word of praise ends the combo.
/// </summary>
public sealed class ComboMeterView : Component
{
    private const float FadeDuration = 0.15f;

    private LanguageController _languages = null!;
    private State _state;
    private int _currentComboValue;
    private Routine? _expirationRoutine;
    private Routine? _increaseRoutine;
    private Routine? _decreaseRoutine;

    private enum State
    {
        Inactive,
        Active,

        /// <summary>Praises the last combo and counts the next one in secret.</summary>
        Completed,
    }

    public ComboMeterSettings Settings { get; set; } = new();
    public required Label HitCountText { get; init; }
    public required Label HitsText { get; init; }
    public required Label QualityText { get; init; }
    public required CanvasGroup CanvasGroup { get; init; }

    /// <summary>Grows with the praise.</summary>
    public required Transform Root { get; init; }

    public void Construct(LanguageController languages) => _languages = languages;

    public void OnEnemyHit()
    {
        _currentComboValue++;
        if (_state == State.Completed) return;
        _state = State.Active;
        ShowCurrentValue();
    }

    public void OnPlayerDamageReceived()
    {
        if (Settings.IsComboBreakingEnabled) Begin();
    }

    public void OnLevelComplete()
    {
        StopRoutines();
        StartRoutine(SetCompleted());
    }

    protected override void OnEnabled() => Begin();

    /// <summary>Also puts right what a routine has left when it was broken off.</summary>
    private void Begin()
    {
        _state = State.Inactive;
        _currentComboValue = 0;
        StopRoutines();
        Root.LocalScale = Vector3.One;
        CanvasGroup.Alpha = 1;
        HitCountText.Text = HitsText.Text = QualityText.Text = "";
    }

    private void ShowCurrentValue()
    {
        StopRoutines();
        var hits = _currentComboValue;
        HitCountText.Text = hits.ToString();
        HitsText.Text = _languages.Translate(hits == 1 ? "Hit" : "Hits");
        HitCountText.Color = HitsText.Color = Settings.GetTextColor(hits);
        CanvasGroup.Alpha = 1;
        SetSizes(hits);
        _increaseRoutine = StartRoutine(Increase());
        _expirationRoutine = StartRoutine(ComboExpire());
    }

    private void StopRoutines()
    {
        _decreaseRoutine?.Stop();
        _increaseRoutine?.Stop();
        _expirationRoutine?.Stop();
        Scale(HitCountText, 1);
        Scale(HitsText, 1);
    }

    private void SetSizes(int hits)
    {
        HitCountText.FontSize = Settings.GetCountTextSize(hits);
        HitsText.FontSize = Settings.GetHitsTextSize(hits);
        QualityText.FontSize = Settings.GetQualityTextSize(hits);
    }

    private IEnumerator Increase()
    {
        var color = Settings.GetTextColor(_currentComboValue);
        for (var time = 0f; time < Settings.IncreaseDuration; time += World.Clock.DeltaTime)
        {
            var share = time / Settings.IncreaseDuration;
            Scale(HitCountText, Settings.IncreaseCurve.At(share));
            HitCountText.Color = Color.Lerp(color, Color.White, Math.Clamp(Settings.IncreaseColorCurve.At(share), 0, 1));
            yield return null;
        }

        Scale(HitCountText, 1);
        HitCountText.Color = color;
    }

    private IEnumerator ComboExpire()
    {
        yield return Wait.Seconds(Settings.DelayBeforeCompleteState - Settings.DecreaseDuration);
        _decreaseRoutine = StartRoutine(Decrease());
        yield return _decreaseRoutine;
        _state = State.Completed;
        yield return Praise();
        if (_currentComboValue <= 0)
        {
            Begin();
            yield break;
        }

        _state = State.Active;
        ShowCurrentValue();
    }

    private IEnumerator SetCompleted()
    {
        _state = State.Completed;
        yield return Praise();
        Begin();
    }

    /// <summary>The number becomes smaller and blinks.</summary>
    private IEnumerator Decrease()
    {
        var color = Settings.GetTextColor(_currentComboValue);
        var halfBlink = Settings.DecreaseDuration / Settings.BlinksCount / 2;
        for (var time = 0f; time < Settings.DecreaseDuration; time += World.Clock.DeltaTime)
        {
            var size = Settings.DecreaseCurve.At(time / Settings.DecreaseDuration);
            Scale(HitCountText, size);
            Scale(HitsText, size);
            var blink = halfBlink - MathF.Abs(time % (2 * halfBlink) - halfBlink);
            HitCountText.Color = Color.Lerp(color, Color.Black, Math.Clamp(blink * Settings.BlinkStrength, 0, 1));
            yield return null;
        }
    }

    /// <summary>The whole meter appears anew, now with the word for what was reached.</summary>
    private IEnumerator Praise()
    {
        var hits = _currentComboValue;
        _currentComboValue = 0;
        QualityText.Text = _languages.Translate(Settings.GetQuality(hits));
        QualityText.Color = HitCountText.Color = Settings.GetTextColor(hits);
        SetSizes(hits);
        Scale(HitCountText, 1);
        Scale(HitsText, 1);
        for (var time = 0f; time < Settings.CompleteDuration; time += World.Clock.DeltaTime)
        {
            var share = time / Settings.CompleteDuration;
            Root.LocalScale = new(Settings.CompleteCurve.At(share));
            CanvasGroup.Alpha = share;
            yield return null;
        }

        Root.LocalScale = Vector3.One;
        CanvasGroup.Alpha = 1;
        yield return Wait.Seconds(Settings.CompleteStateDuration - FadeDuration);
        if (_currentComboValue <= 0) yield return World.StartLerp(FadeDuration, share => CanvasGroup.Alpha = 1 - share);
        QualityText.Text = "";
    }

    /// <summary>Letters are stretched while they move: new ones for each frame would have to be painted.</summary>
    private static void Scale(Label label, float size) => label.Transform.LocalScale = new(size);
}
