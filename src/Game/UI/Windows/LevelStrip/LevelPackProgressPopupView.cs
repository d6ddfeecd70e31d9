/*
 * Sets the animator's flag at once, then waits for the show or hide duration before it reports
 * completion. Both waits run in the same routine container, which is what lets one replace the
 * other.
 */
using Arena.Engine.Interface.Clips;

namespace Arena.Game.UI.Windows.LevelStrip;

/// <summary>Slides the level strip in and out. A hide replaces a show that is still running, and the other way round.</summary>
public sealed class LevelPackProgressPopupView : PopupViewBase<LevelPackProgressPopupViewModel>
{
    public required StateAnimator Animator { get; init; }
    public string ShowProperty { get; init; } = "show";
    public required float ShowDuration { get; init; }
    public required float HideDuration { get; init; }
    public required LevelPackProgressView PackProgressView { get; init; }

    private CoroutineContainer ShowRoutine => field ??= new(World);

    public override void Show(Action? completeAction)
    {
        Object.SetActive(true);
        Animator.SetBool(ShowProperty, true);
        ShowRoutine.Start(CoroutineExtention.WaitAndStart(ShowDuration, () => completeAction?.Invoke()));
    }

    public override void Hide(Action? completeAction)
    {
        Animator.SetBool(ShowProperty, false);
        // InstantHide is read when the hide begins, so it has to be set before. The wait is then
        // 0, but the same callback still runs and clears the flag.
        ShowRoutine.Start(CoroutineExtention.WaitAndStart(Model.InstantHide.Value ? 0 : HideDuration, () =>
        {
            Model.InstantHide.Value = false;
            // Waits for the delay, since an earlier base hide would come before the exit animation
            // has had its time.
            base.Hide(completeAction);
        }));
    }

    protected override void OnBind() => PackProgressView.Bind(Model.Progress);
}
