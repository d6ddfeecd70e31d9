/*
 * Shows and hides the debug sheet and keeps the trigger button, the error count and the frame
 * rates up to date. The buttons only set IsVisible on the panel, and the panel's setter calls Show
 * here, so the panel remains the one place that holds the state. KeepFresh repeats the refresh
 * every quarter of a second, for values that change without an event. Construct has to run before
 * Show or any refresh, as both use its fields.
 */
using Arena.Engine.Interface.Controls;
using Arena.Game.UI;

namespace Arena.Game.Services.Cheats;

/// <summary>The debug panel with the frame rate, and the button in the corner that opens it.</summary>
public sealed class DebugPanelView : Component
{
    private static readonly Wait RefreshPause = Wait.RealSeconds(0.25f);

    private DebugPanel _panel = null!;
    private IFrameRateMonitor _frameRate = null!;
    private GameCursor _cursor = null!;
    private IDisposable? _freeCursor;

    public required SceneObject Sheet { get; init; }
    public required Button CloseButton { get; init; }
    public required Label FrameRateLabel { get; init; }
    public required Button Trigger { get; init; }

    /// <summary>On the trigger. Its parent is shown while there are errors to tell of.</summary>
    public required Label ErrorCount { get; init; }

    public void Construct(DebugPanel panel, IFrameRateMonitor frameRate, GameCursor cursor) =>
        (_panel, _frameRate, _cursor) = (panel, frameRate, cursor);

    public void Show(bool isVisible)
    {
        // Gives back an earlier release first, so that repeated calls hold at most one. Hiding
        // takes no new one.
        _freeCursor?.Dispose();
        _freeCursor = isVisible ? _cursor.Release() : null;
        Sheet.SetActive(isVisible);
        // Stays active when the sheet is hidden: the trigger still has to be updated then, and the
        // refresh routine runs on this component.
        Object.SetActive(true);
        Refresh();
    }

    protected override void OnCreated()
    {
        CloseButton.Clicked += () => _panel.IsVisible = false;
        Trigger.Clicked += () => _panel.IsVisible = true;
    }

    protected override void OnEnabled() => StartRoutine(KeepFresh());

    private IEnumerator KeepFresh()
    {
        while (true)
        {
            yield return RefreshPause;
            Refresh();
        }
    }

    private void Refresh()
    {
        Trigger.Object.SetActive(_panel is { IsTriggerEnabled: true, IsVisible: false });
        ErrorCount.Object.Parent!.SetActive(_panel is { IsErrorNotificationEnabled: true, ErrorCount: > 0 });
        if (ErrorCount.IsRunning) ErrorCount.Text = $"{_panel.ErrorCount}";
        // The text is built only while the panel is open, which spares the formatting during play.
        if (_panel.IsVisible)
            FrameRateLabel.Text =
                $"{_frameRate.Current:0} fps    average {_frameRate.Average:0}    {_frameRate.Min:0} to {_frameRate.Max:0}";
    }
}
