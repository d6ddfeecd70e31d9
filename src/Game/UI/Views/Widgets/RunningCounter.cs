/*
 * Animates a label's number with an easing curve and a short pulse of scale. Setting Value takes
 * the number now shown as the start and resets the clock, and Update carries the run on until its
 * time is up. Finish jumps to the end.
 */
namespace Arena.Game.UI.Views.Widgets;

/// <summary>Runs the number in its object's label up or down to a new value. A value set while it is hidden shows at once.</summary>
public sealed class RunningCounter : Component, IUpdate
{
    private const float Duration = 0.6f;
    private const float PulseDuration = 0.2f;
    private const float PulseGrowth = 0.14f;

    private int _from;
    private int _shown;
    private float _time = Duration;

    public string Format { get; init; } = "{0}";

    public int Value
    {
        get;
        set
        {
            // Repeating the value does not restart a run. A new one starts from the number shown:
            // at 40 on the way to 100, setting 60 runs from 40 to 60.
            if (field == value && IsRunning) return;
            (field, _from, _time) = (value, _shown, 0);
            if (!IsRunning) Finish();
        }
    }

    public void Update(float deltaTime)
    {
        if (_time >= Duration) return;
        _time = Math.Min(Duration, _time + World.Clock.UnscaledDeltaTime);
        var number = (int)Math.Round(double.Lerp(_from, Value, Ease.OutCubic(_time / Duration)));
        if (number != _shown) Write(number);
        // Half a sine wave: 1.14 at 0.1 seconds, back to 1 at 0.2.
        Transform.LocalScale = new(_time < PulseDuration ? 1 + PulseGrowth * MathF.Sin(_time / PulseDuration * MathF.PI) : 1);
    }

    protected override void OnCreated() => Finish();

    protected override void OnDisabled() => Finish();

    private void Finish()
    {
        _time = Duration;
        Transform.LocalScale = Vector3.One;
        Write(Value);
    }

    private void Write(int number)
    {
        _shown = number;
        Object.Require<Label>().Text = string.Format(Format, number);
    }
}
