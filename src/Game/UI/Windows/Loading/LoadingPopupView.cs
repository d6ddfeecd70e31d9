/*
 * Draws the loading screen: the splash, the logos and a progress bar. The setters take their
 * values from the view model's bindings, while UpdateProgress starts MoveProgress, which moves the
 * bar and then executes LoadingStepComplete, so the sender knows when to send the next step. One
 * step runs at a time. CoverScreen sizes the splash when the popup is shown and when the canvas
 * changes size.
 */
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.Loading;

public sealed class LoadingPopupView : PopupViewBase<LoadingPopupViewModel>
{
    private const float SplashRatio = 16 / 9f;
    private const float StepDuration = 0.1f;

    private Routine? _progress;

    public required Rectangle LogoRoot { get; init; }
    public required Image Splash { get; init; }
    public required Image Logo { get; init; }
    public required Image AdditionalLogo { get; init; }
    public required Slider ProgressBar { get; init; }

    public Sprite? SplashImage
    {
        set => Splash.Sprite = value;
    }

    public Sprite? LogoImage
    {
        set => Logo.Sprite = value;
    }

    public Sprite? AdditionalLogoImage
    {
        set
        {
            AdditionalLogo.Object.SetActive(value is not null);
            AdditionalLogo.Sprite = value;
        }
    }

    public Vector2 LogoOffset
    {
        set => LogoRoot.AnchoredPosition += value;
    }

    public Vector2 AdditionalLogoOffset
    {
        // Adds to the position as LogoOffset does, so setting the same value twice moves the logo
        // twice.
        set => AdditionalLogo.Rectangle.AnchoredPosition += value;
    }

    public Vector2 AdditionalLogoSize
    {
        set => AdditionalLogo.Rectangle.SizeDelta = value;
    }

    public override void Show(Action? completeAction)
    {
        // Sized before it is switched on, so the first visible frame already fits.
        CoverScreen();
        Object.SetActive(true);
        completeAction?.Invoke();
    }

    public override void Hide(Action? completeAction)
    {
        Object.SetActive(false);
        completeAction?.Invoke();
    }

    protected override void OnBind() => Model.UpdateProgress.AddListener(OnUpdateProgress);

    protected override void OnDisposed() => ViewModel?.UpdateProgress.RemoveListener(OnUpdateProgress);

    protected override void OnCreated()
    {
        // The window may change its shape while the game loads.
        if (Object.GetInParents<InterfaceCanvas>() is { } canvas) canvas.Rectangle.SizeChanged += CoverScreen;
    }

    private void OnUpdateProgress(float value, float delayBefore, float delayAfter)
    {
        // A stopped step does not execute LoadingStepComplete; only the newest one reports back.
        _progress?.Stop();
        _progress = StartRoutine(MoveProgress(value, delayBefore, delayAfter));
    }

    private IEnumerator MoveProgress(float value, float delayBefore, float delayAfter)
    {
        yield return Wait.Seconds(delayBefore);
        // Read after the wait, so the move starts from where the bar stands then. From 0.5 to 0.9,
        // 0.05 s into the move gives 0.7.
        var from = ProgressBar.Value;
        for (var time = 0f; time < StepDuration; time += World.Clock.DeltaTime)
        {
            ProgressBar.Value = from + (value - from) * time / StepDuration;
            yield return null;
        }

        // The loop ends short of the target, so the exact value is set here.
        ProgressBar.Value = value;
        yield return Wait.Seconds(delayAfter);
        Model.LoadingStepComplete.Execute();
    }

    /// <summary>The splash keeps its shape, and is cropped on its longer side.</summary>
    private void CoverScreen()
    {
        if (Object.GetInParents<InterfaceCanvas>() is not { } canvas) return;
        var (size, splash) = (canvas.Size, Splash.Rectangle);
        // 2560 by 1080 is 2.37, so wide: full width and a height of 1440, more than the screen
        // has. 1080 by 1920 is tall: full height and a width of about 3413.
        var isWide = size.X / size.Y >= SplashRatio;
        (splash.AnchorMin, splash.AnchorMax) = isWide ? (Align.Left, Align.Right) : (Align.Lower, Align.Upper);
        splash.SizeDelta = isWide ? new(0, size.X / SplashRatio) : new(size.Y * SplashRatio, 0);
    }
}
