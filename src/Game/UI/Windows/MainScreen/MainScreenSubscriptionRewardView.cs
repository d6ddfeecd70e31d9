/*
 * Connects the gift card to its view model: bindings set visibility and readiness, and a click
 * executes Click. StartTimer starts a routine that runs Countdown.Tick with the model's
 * UpdateTimer and TimeLeft and writes the text to the label.
 */
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.MainScreen;

/// <summary>The daily gift's card: dimmed with a countdown, or ready to be collected.</summary>
public sealed class MainScreenSubscriptionRewardView : ComponentViewBase<MainScreenSubscriptionRewardViewModel>
{
    private const float WaitingAlpha = 0.4f;

    private Routine? _tick;

    public required Label Timer { get; init; }
    public required Button Button { get; init; }
    public required CanvasGroup CanvasGroup { get; init; }
    public required SceneObject CollectRoot { get; init; }
    public required SceneObject TimerRoot { get; init; }

    public bool IsActive
    {
        set => Object.SetActive(value);
    }

    public bool IsReady
    {
        set
        {
            // Just one of the two roots is on: collect when ready, the timer when not.
            CanvasGroup.Alpha = value ? 1 : WaitingAlpha;
            CollectRoot.SetActive(value);
            TimerRoot.SetActive(!value);
        }
    }

    protected override void OnBind()
    {
        OnClick(Button, Model.Click);
        Listen(Model.StartTimer, StartTimer);
    }

    private void StartTimer()
    {
        // A repeated StartTimer replaces the countdown, so two never write to the label together.
        _tick?.Stop();
        _tick = StartRoutine(Countdown.Tick(Model.UpdateTimer, Model.TimeLeft, text => Timer.Text = text));
    }
}
