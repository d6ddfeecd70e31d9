namespace Arena.Game.UI.Windows.Battle;

/// <summary>A flash over the whole screen.</summary>
public sealed class BlinkScreenEffect : Component
{
    private Routine? _blinkRoutine;

    public required Image BlinkBG { get; init; }
    public Color ShowColor { get; set; } = Color.White;
    public Color HideColor { get; set; } = Color.Clear;

    /// <summary>From the one colour to the other and back, over 0 to 1.</summary>
    public Curve Curve { get; set; } = Curve.Linear((0, 1), (1, 0));

    public float Duration { get; set; } = 0.3f;

    /// <summary>A new flash breaks off the one before. Otherwise it is left out.</summary>
    public bool StopActiveAction { get; set; }

    public bool ImageAlwaysActive { get; set; }

    public void Blink()
    {
        if (_blinkRoutine is { IsRunning: true })
        {
            if (!StopActiveAction) return;
            _blinkRoutine.Stop();
        }

        BlinkBG.IsEnabled = true;
        BlinkBG.Color = HideColor;
        _blinkRoutine = StartRoutine(World.StartLerp(Duration, BlinkLerp, BlinkFinish));
    }

    public void ResetScreen()
    {
        BlinkLerp(0);
        BlinkFinish();
    }

    public void BlinkLerp(float share) => BlinkBG.Color = Color.Lerp(HideColor, ShowColor, Math.Clamp(Curve.At(share), 0, 1));
    public void BlinkFinish() => BlinkBG.IsEnabled = ImageAlwaysActive;

    protected override void OnEnabled() => ResetScreen();
}
