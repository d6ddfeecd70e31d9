using Arena.Engine.Interface.Clips;

namespace Arena.Game.UI.Windows.Fade;

/// <summary>
/// Covers everything while scenes change. Whoever shows or hides it hears when the screen is covered, or free again.
/// </summary>
public sealed class FadePopupView : PopupViewBase<FadePopupViewModel>
{
    private string? _showParameter;
    private bool _isWanted;
    private Routine? _movement;

    /// <summary>Its first switch fades.</summary>
    public required StateAnimator Animator { get; init; }

    public InterfaceClip? ShowClip { get; set; }

    public override void Show(Action? completeAction) => SetShowState(true, completeAction);
    public override void Hide(Action? completeAction) => SetShowState(false, completeAction);

    protected override void OnBind() => _showParameter = Animator.Parameters.Count > 0 ? Animator.Parameters[0] : null;

    /// <summary>What is wanted counts, not what is reached: a cover that is still closing opens again.</summary>
    private void SetShowState(bool state, Action? finishAct)
    {
        if (state == _isWanted && _movement is not { IsRunning: true })
        {
            finishAct?.Invoke();
            return;
        }

        _isWanted = state;
        if (state) Object.SetActive(true);
        _movement?.Stop();
        if (_showParameter is not null) Animator.SetBool(_showParameter, state);
        if (ShowClip is { Length: > 0 } clip) _movement = StartRoutine(FinishLater(clip.Length, state, finishAct));
        else Finish(state, finishAct);
    }

    /// <summary>In real time: a game that is paused meanwhile must not stay covered.</summary>
    private IEnumerator FinishLater(float delay, bool state, Action? finishAct)
    {
        yield return Wait.RealSeconds(delay);
        Finish(state, finishAct);
    }

    private void Finish(bool state, Action? finishAct)
    {
        Object.SetActive(state);
        finishAct?.Invoke();
    }
}
